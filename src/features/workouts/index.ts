// For other features. The screens load by themselves, each from its own file.
export { Reminder } from './done/Reminder';
export { useWorkoutNotifier } from './done/useWorkoutNotifier';
