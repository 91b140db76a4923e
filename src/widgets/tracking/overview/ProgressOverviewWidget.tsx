import { type ReactNode, use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { services } from '../../../runtime/services';
import type { RootState } from '../../../store/types';
import { animateOpening, CardContainer, Glyph, Responsive, ThemeContext, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { Pressing } from '../../../ui/components/Pressing';
import { Separator } from '../../basics';
import { getGlobalSmartMessage } from '../messages';
import { ProgressComment } from '../ProgressComment';
import { HintBubble } from './HintBubble';
import { useDetailsHint } from './useDetailsHint';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  header: { paddingVertical: rh(10), paddingHorizontal: rw(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  message: { flex: 1 },
  chevron: { fontSize: rw(24), color: '#848484' },
});

/** What the day deserves to hear. */
function DayMessage() {
  // It speaks to what was done today, or to a day of rest.
  useSelector(({ subsState }: RootState) => subsState);
  const { icon, message } = getGlobalSmartMessage();
  const pictures: Record<string, number> = IMAGES.smartMessages;
  return <ProgressComment title={message} icon={icon ? pictures[icon] : undefined} />;
}

interface ProgressOverviewWidgetProps {
  /** After each press on the header. */
  onPress?: () => void;
  /** Shown while the card is open. */
  children?: ReactNode;
}

/** A card that opens: its header speaks to the user's day. */
export function ProgressOverviewWidget({ onPress, children }: ProgressOverviewWidgetProps) {
  const { common } = use(ThemeContext);
  const [isOpen, setOpen] = useState(false);
  const hint = useDetailsHint();

  function press(): void {
    animateOpening();
    setOpen(!isOpen);
    hint.finish();
    onPress?.();
    services.FacebookManager.event('Expandwidget', { widgettype: 'homeexpanded' });
  }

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
