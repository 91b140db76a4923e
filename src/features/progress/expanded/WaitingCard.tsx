import { StyleSheet } from 'react-native';
import { CardContainer, Responsive } from '../../../ui';
import { Line } from '../../../widgets/placeholders/blocks';
import { Fading } from '../../../widgets/placeholders/Fading';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({ content: { gap: rh(20), padding: rw(16) } });

/** Shown while figures are loading. */
export const WaitingCard = ({ lines }: { lines: number }) => (
  <CardContainer>
    <Fading style={styles.content}>
      {Array.from({ length: lines }, (_, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they have nothing but their place
        <Line key={line} width={line % 2 ? 90 : 50} height={rh(16)} />
      ))}
    </Fading>
  </CardContainer>
);
