/*
 * Bundles what only a mouse needs; loading it also starts the wheel listener.
 */
import { scrollFromBeside } from './wheelBeside.web';

export { followMouse, letMousePull } from './mouseDrag.web';

document.addEventListener('wheel', scrollFromBeside, { passive: true });
