import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';
import { letters, Responsive, TrivonaText } from '../../../ui';
import { Bubble } from '../../../widgets/tooltips/Bubble';
import { isTourDone } from './tour/isTourDone';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  box: { maxWidth: rw(260), paddingVertical: rh(8), paddingHorizontal: rw(16), borderRadius: 8 },
  text: { ...letters('Bold', 14, 'white'), textAlign: 'center' },
});

const flag = () => userKey('seenNextWeekTooltip', State.getUser().id);

/** Whether the user knows the way to next week's meals; once told, for good. */
export function useNextWeekHint() {
  // Nobody is told before the phone has said that he wasn't.
  const [isSeen, setSeen] = useState(true);
  useEffect(() => {
    getDataFromLocalStorage<boolean>(flag()).then(
      (seen) => setSeen(seen === true),
      () => undefined,
    );
  }, []);
  const noteSeen = () => {
    if (isSeen) return;
    setSeen(true);
    setDataToLocalStorage(flag(), true).catch(() => undefined);
  };
  return { isSeen, noteSeen };
}

interface NextWeekHintProps {
  hint: ReturnType<typeof useNextWeekHint>;
  /** The way there. */
  children: ReactNode;
}

/** Tells once, after the tour, where next week's meals are. */
export function NextWeekHint({ hint: { isSeen, noteSeen }, children }: NextWeekHintProps) {
  const text = translate('nextWeek.tooltip.text', true);
  return (
    <Bubble
      isVisible={!isSeen && isTourDone()}
      isTargetOpen
      label={text}
      placement="bottom"
      color="#111827"
      insets={{ left: 16, right: 16 }}
      boxStyle={styles.box}
      onClose={noteSeen}
      onPressBubble={noteSeen}
      onPressBackground={noteSeen}
      content={<TrivonaText style={styles.text}>{text}</TrivonaText>}
    >
      {children}
    </Bubble>
  );
}
