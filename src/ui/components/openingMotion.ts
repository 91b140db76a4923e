import { LayoutAnimation } from 'react-native';

const { Types, Properties } = LayoutAnimation;
const MOTION = {
  duration: 200,
  create: { type: Types.linear, property: Properties.scaleXY },
  update: { type: Types.easeInEaseOut },
};

/** Animates the next change of the layout: new content grows into its place, and the rest makes room. */
export const animateOpening = (): void => LayoutAnimation.configureNext(MOTION);
