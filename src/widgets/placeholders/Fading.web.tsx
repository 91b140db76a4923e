import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({
  fading: {
    animationKeyframes: { '50%': { opacity: 0.45 } },
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as object,
});

/** A CSS animation, which needs no JavaScript while it runs. */
export const Fading = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[style, styles.fading]} />
);
