import { View, type ViewProps } from 'react-native';
import { direction } from '../platform/direction';
import { FRAME } from '../platform/window.web';
import { COLORS } from './colors';
import { addPageStyle } from './pageStyle.web';
import './touchRoom.web';

const { width, height } = FRAME;

// `overflow:clip`, since the browser itself can still scroll what is `hidden`, and would move the whole app out of
// sight.
addPageStyle(`
html{overscroll-behavior:none}
[data-frame]{flex:1;width:100%;overflow:hidden;overflow:clip;isolation:isolate}
@media(min-width:${width + 1}px){
  body{background:${COLORS.gray.g200}}
  [data-frame]{flex:none;width:${width}px;height:100%;max-height:${height}px;margin:auto}
}
@media(min-width:${width + 1}px) and (min-height:${height + 1}px){
  [data-frame]{border-radius:24px;box-shadow:0 12px 48px rgba(16,24,40,.16)}
}
:focus-visible{outline:2px solid ${COLORS.blue.b500};outline-offset:2px}
input:not([type=checkbox]),textarea:focus{outline:none}
[dir=auto]:placeholder-shown{direction:inherit}
`);

// Safari zooms in on a text field with a small font, and doesn't zoom out again.
if (/iP(hone|ad|od)/.test(navigator.userAgent)) {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport) viewport.content += ',maximum-scale=1';
}

const CHOICES = '[role=radio],[role=checkbox],[role=tab]';

// In react-native-web the space bar only presses buttons.
document.addEventListener('keydown', (event) => {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement) || !target.matches(CHOICES)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
});

/**
 * The area that the app fills: on a wide page, a frame of a phone's size. react-native-web takes the sides of `start`
 * and `end` from `dir`.
 */
export const Frame = (props: ViewProps) => (
  <View {...props} {...{ dir: direction.isRightToLeft() ? 'rtl' : 'ltr', dataSet: { frame: '' } }} />
);
