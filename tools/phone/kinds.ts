// What kind of view something is, by React Native's name for it.
import type { View } from './types';

type Named = Pick<View, 'name'>;

export const isText = ({ name }: Named) => name === 'RCTText';
export const isField = ({ name }: Named) => /TextInput/.test(name);
export const isSwitch = ({ name }: Named) => /Switch$/.test(name);
export const isSpinner = ({ name }: Named) => /ProgressBar|ActivityIndicator/.test(name);
export const isDrawing = ({ name }: Named) => /^RNSVGSvgView/.test(name);
export const isScroller = ({ name }: Named) => /ScrollView$/.test(name);
const isPage = ({ name }: Named) => name === 'RNSScreen';

/** Views whose children the layout engine doesn't place. */
export const isLeaf = (view: Named) =>
  isText(view) ||
  isField(view) ||
  isSwitch(view) ||
  isSpinner(view) ||
  isDrawing(view) ||
  /Image|ExpoVideo/.test(view.name);

/** Includes the native header of the navigation library, which the app never shows. */
export const isHidden = ({ name, props }: View) =>
  props.display === 'none' ||
  name === 'RNSScreenStackHeaderConfig' ||
  (name === 'RCTModalHostView' && props.visible === false);

/** Of several pages on top of each other, only the last one shows. */
export function shownOf(views: View[]): View[] {
  const page = views.findLast((view) => isPage(view) && view.props.activityState !== 0);
  return views.filter((view) => !isHidden(view) && (!isPage(view) || view === page));
}

/** From back to front. */
export const inDrawingOrder = (views: View[]) =>
  // `sort` keeps the order of views with the same `zIndex`.
  shownOf(views).sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0));

/** The address of a picture. Phones get it in one of two fields, alone or in a list. */
export function addressOf({ props }: View): string | undefined {
  const [source] = [props.source ?? props.src].flat();
  const { uri } = (source ?? {}) as { uri?: string };
  return uri;
}
