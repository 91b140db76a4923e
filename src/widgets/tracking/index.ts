/** The widgets of goal tracking. They only draw: values, texts and presses come from the screen around them. */
export { inject, type SharedInputs } from './inject';
export { Widget } from './Widget';
