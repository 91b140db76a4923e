import { StyleSheet, View, type ViewProps } from 'react-native';

const styles = StyleSheet.create({
  fading: {
    animationKeyframes: { '50%': { opacity: 0.45 } },
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as object,
});

/** The browser fades it without the page's own code. */
export const Fading = ({ style, ...others }: ViewProps) => (
  <View {...others} style={[style, styles.fading]} />
);
