/*
 * Shows one class as a card, with a badge and a timer over the cover, the name and length below,
 * and a footer for joining or registering. A press on the cover or the texts sets local state,
 * which mounts the details in a window over the screen. The footer lies outside the pressable
 * part, so its button doesn't open the details. Footer and details both end in the two handlers of
 * the caller, but from the details the window is closed first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { counted, Dict, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { letters, Responsive, TrivonaText, TrivonaView, typography, Window } from '../../ui';
import { generateShadow } from '../../ui/components/generateShadow';
import { TouchableRipple } from '../../widgets/basics/TouchableRipple';
import { LoadingImage } from '../../widgets/placeholders/LoadingImage';
import { LockBadge } from '../../widgets/quickWorkouts';
import { ClassFooter } from './ClassFooter';
import { MetaDataPopup } from './MetaDataPopup';
import type { PlannedClass } from './schedule';
import { Timer } from './Timer';
import { useClassState } from './useClassState';

const { rh, rw } = Responsive;
const { alignStart } = typography();

/**
 * The card can grow to the height that its parent gives it, and `marginTop: 'auto'` on the footer
 * then takes up the spare height. Footers thus stay at the lower edge even if the texts are short.
 */
const styles = StyleSheet.create({
  card: {
    ...generateShadow(2),
    flexGrow: 1,
    marginHorizontal: rw(5),
    marginVertical: rh(6),
    borderRadius: rw(8),
    backgroundColor: '#fff',
  },
  cover: {
    height: rh(200),
    overflow: 'hidden',
    borderTopStartRadius: rw(8),
    borderTopEndRadius: rw(8),
    backgroundColor: '#eee',
  },
  fill: { width: '100%', height: '100%' },
  badge: { position: 'absolute', top: rw(12), start: rw(12) },
  free: {
    ...letters('Bold', 12, '#fff'),
    paddingHorizontal: rw(12),
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: '#00803a',
  },
  timer: { position: 'absolute', bottom: rh(10), start: rw(12) },
  texts: { paddingHorizontal: rw(12), paddingTop: rh(10) },
  name: { ...letters('Bold', 16, '#383838'), ...alignStart },
  length: { ...letters('Regular', 13, '#6f6f6f'), ...alignStart },
  footer: { padding: rw(12), marginTop: 'auto' },
});

/**
 * Both handlers get the pressed class itself. `ClassFooter` calls them only for members or free
 * classes, so they needn't check that again.
 */
export interface ClassActions {
  onPressJoinNow: (item: PlannedClass) => void;
  onPressRegister: (item: PlannedClass) => void;
}

/** For users who aren't members: whether the class is open to them. */
function Access({ isFree }: { isFree?: boolean }) {
  // Has to come first: members see neither badge, not even on a free class.
  if (State.isPremiumUser()) return null;
  if (isFree)
    return (
      <TrivonaText style={[styles.badge, styles.free]}>{translate('LiveClasses.MetaData.free')}</TrivonaText>
    );
  // A class without `isFree` ends here too, so it counts as locked unless it is marked as free.
  return <LockBadge style={styles.badge} />;
}

/** The overview of a class. A press opens its details. */
export function ClassCard({ item, onPressJoinNow, onPressRegister }: ClassActions & { item: PlannedClass }) {
  const { isLive } = useClassState(item);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const open = () => {
    setOpen(true);
    // Sent at each opening, also when the same class is opened again.
    services.FacebookManager.event('Checkclass', { key: item.key });
  };
  // Wraps a handler for use within the details. Without the closing, what the handler opens, such
  // as the tips before joining, would be shown while the details are still there.
  const closeAnd = (act: (pressed: PlannedClass) => void) => (pressed: PlannedClass) => {
    close();
    act(pressed);
  };
  // A missing length is shown as 0 minutes. The type is added after a bar only if there is one, so
  // that no bar is left at the end.
  const length = counted(item.length ?? 0, 'minute');
  return (
    <TrivonaView style={styles.card}>
      <TouchableRipple scale={0.2} onPress={open}>
        <TrivonaView style={styles.cover}>
          {Boolean(item.banner) && <LoadingImage source={Dict.Image(item.banner)} imageStyle={styles.fill} />}
          <Access isFree={item.isFree} />
          <TrivonaView style={styles.timer}>
            <Timer item={item} isLive={isLive} />
          </TrivonaView>
        </TrivonaView>
        <TrivonaView style={styles.texts}>
          <TrivonaText style={styles.name}>{item.name}</TrivonaText>
          <TrivonaText style={styles.length}>{item.type ? `${length} | ${item.type}` : length}</TrivonaText>
        </TrivonaView>
      </TouchableRipple>
      <TrivonaView style={styles.footer}>
        <ClassFooter cardView item={item} onPressJoinNow={onPressJoinNow} onPressRegister={onPressRegister} />
      </TrivonaView>
      {isOpen && (
        <Window isUnderBars motion="slide" label={item.name} onBackKey={close}>
          <MetaDataPopup
            item={item}
            hideModal={close}
            onPressJoinNow={closeAnd(onPressJoinNow)}
            onPressRegister={closeAnd(onPressRegister)}
          />
        </Window>
      )}
    </TrivonaView>
  );
}
