/*
 * Draws a card that opens and closes when its header is pressed. The header holds the day's
 * message, a chevron for the state and, while `useDetailsHint` says so, a bubble with a hint.
 * Whether the card is open is kept here alone: the screen hears of presses through `onPress`, but
 * isn't told the state and can't set it.
 */
import { type ReactNode, use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { services } from '../../../runtime/services';
import { animateOpening, CardContainer, Glyph, Responsive, ThemeContext, TrivonaView } from '../../../ui';
import { Pressing } from '../../../ui/components/Pressing';
import { Separator } from '../../basics';
import { DayMessage } from '../DayMessage';
import { HintBubble } from './HintBubble';
import { useDetailsHint } from './useDetailsHint';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  header: { paddingVertical: rh(10), paddingHorizontal: rw(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  message: { flex: 1 },
  chevron: { fontSize: rw(24), color: '#848484' },
});

interface ProgressOverviewWidgetProps {
  /** Called after each press on the header. */
  onPress?: () => void;
  /** Shown while the card is open. */
  children?: ReactNode;
}

/** A card that can be opened. Its header shows today's message. */
export function ProgressOverviewWidget({ onPress, children }: ProgressOverviewWidgetProps) {
  const { common } = use(ThemeContext);
  // The card starts closed, and is closed again whenever it is mounted anew.
  const [isOpen, setOpen] = useState(false);
  const hint = useDetailsHint();

  function press(): void {
    animateOpening();
    setOpen(!isOpen);
    // Any press on the header ends the hint, whether it opens or closes the card.
    hint.finish();
    onPress?.();
    services.FacebookManager.event('Expandwidget', { widgettype: 'homeexpanded' });
  }

  // The children are mounted only while the card is open, so closing it discards their state and
  // opening it runs their effects again. The bubble lies inside the pressable header, so a press
  // on it toggles the card as well.
  return (
    <CardContainer withShadow>
      <Pressing aria-expanded={isOpen} style={styles.header} onPress={press}>
        <TrivonaView style={styles.row}>
          <TrivonaView style={styles.message}>
            <DayMessage />
          </TrivonaView>
          <TrivonaView style={common.reverse}>
            <Glyph name={isOpen ? 'chevron-down' : 'chevron-left'} style={styles.chevron} />
          </TrivonaView>
        </TrivonaView>
        {hint.isShown && <HintBubble />}
      </Pressing>
      {isOpen && (
        <>
          <Separator />
          {children}
        </>
      )}
    </CardContainer>
  );
}
