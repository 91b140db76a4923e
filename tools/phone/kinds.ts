// What kind of thing a view is, by the name that React Native gives it.
import type { View } from './types';

type Named = Pick<View, 'name'>;

export const isText = ({ name }: Named) => name === 'RCTText';
export const isField = ({ name }: Named) => /TextInput/.test(name);
export const isSwitch = ({ name }: Named) => /Switch$/.test(name);
export const isSpinner = ({ name }: Named) => /ProgressBar|ActivityIndicator/.test(name);
export const isDrawing = ({ name }: Named) => /^RNSVGSvgView/.test(name);
export const isScroller = ({ name }: Named) => /ScrollView$/.test(name);
const isPage = ({ name }: Named) => name === 'RNSScreen';

/** Views whose insides the layout engine doesn't see. */
export const isLeaf = (view: Named) =>
  isText(view) ||
  isField(view) ||
  isSwitch(view) ||
  isSpinner(view) ||
  isDrawing(view) ||
  /Image|ExpoVideo/.test(view.name);

/** The header is drawn by the navigation library's native side only when the app asks for it, which it never does. */
export const isHidden = ({ name, props }: View) =>
  props.display === 'none' ||
  name === 'RNSScreenStackHeaderConfig' ||
  (name === 'RCTModalHostView' && props.visible === false);

/** Of several pages that lie on one another, a phone shows the last. */
export function shownOf(views: View[]): View[] {
  const page = views.findLast((view) => isPage(view) && view.props.activityState !== 0);
  return views.filter((view) => !isHidden(view) && (!isPage(view) || view === page));
}

/** From back to front. */
export const inDrawingOrder = (views: View[]) =>
  // Sorting keeps the order of equals.
  shownOf(views).sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));

/** What a picture shows. Phones get its address in one of two fields, alone or in a list. */
export function addressOf({ props }: View): string | undefined {
  const [source] = [props.source ?? props.src].flat();
  const { uri } = (source ?? {}) as { uri?: string };
  return uri;
}
