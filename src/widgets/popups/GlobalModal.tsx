/*
 * Shows the message that the store holds for the whole app, as a card in a window of its own.
 * `currentMessage` picks it, and `goTo` decides between two forms: a message the user can close,
 * or an order with a button that opens an address. Closing doesn't hide the card here but
 * dispatches `refresh()`, so the card goes when the store no longer holds a message or `active`
 * turns false.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { placeOf } from '../../api/serviceAddress';
import { translate } from '../../i18n';
import { openAddress } from '../../platform/links';
import { services } from '../../runtime/services';
import { refresh } from '../../store/actions';
import { failureWords, reasonWords, titleWords } from '../../store/failureWords';
import { root } from '../../store/root';
import type { ForceUpdateMessage, RootState } from '../../store/types';
import {
  CloseButton,
  COLORS,
  type Layer,
  Responsive,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
  Window,
} from '../../ui';
import { generateShadow } from '../../ui/components/generateShadow';
import { letters } from '../../ui/components/letters';

const { rh, rw } = Responsive;

/**
 * The side of the close button, and also the least height of the header and the margin on both
 * sides of the title. Thus a long title wraps before it reaches the button, and stays centred
 * although there is a button on one side only.
 */
const CLOSE = rw(40);

const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  card: {
    ...generateShadow(3),
    width: '80%',
    paddingHorizontal: rw(16),
    paddingTop: rh(12),
    paddingBottom: rh(24),
    borderRadius: rw(16),
    backgroundColor: COLORS.primary.white,
  },
  header: { minHeight: CLOSE, justifyContent: 'center', marginBottom: rh(4) },
  close: {
    position: 'absolute',
    top: 0,
    start: -rw(4),
    width: CLOSE,
    height: CLOSE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...letters('Bold', 18, COLORS.text.t900), marginHorizontal: CLOSE, textAlign: 'center' },
  body: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: rh(20), paddingVertical: rw(10), paddingHorizontal: rw(28) },
  buttonText: { fontSize: letters('Bold', 16, '').fontSize },
});

/**
 * Returns an object that is already in the state and builds no new one, so `useSelector` draws
 * again only when the message itself changes. With both messages set, the first wins.
 */
const currentMessage = ({ appState }: RootState): ForceUpdateMessage | null | undefined =>
  appState.force_update_message ?? appState.global_message;

const onClose = () => void root.dispatch(refresh());

function onGoto({ goToParams }: ForceUpdateMessage): void {
  // A message without an address gives '', which then has to pass `placeOf` like other addresses.
  // If that finds no place, the press does nothing. A failure to open is logged, and the card
  // stays in both cases.
  const url = goToParams?.url ?? '';
  if (placeOf(url)) openAddress(url).catch(services.SentryManager.logError);
}

interface GlobalModalProps {
  active?: boolean;
  layer?: Layer;
}

/**
 * The app-wide message: an error, or the demand to update the app. That demand wins over every other message, and the
 * user can't close it.
 */
export function GlobalModal({ active = false, layer = 'message' }: GlobalModalProps) {
  // Read before the early return, because React needs the same hooks in each render.
  const message = useSelector(currentMessage);
  if (!active || !message) return null;
  const { body, buttonTitle, goTo } = message;
  const title = titleWords(message.title ?? '');
  // Takes away both ways out, the close button and the back key, and adds the button instead. It
  // looks at `goTo` alone, so it holds for either of the two messages.
  const isOrder = goTo === 'url';
  return (
    <Window
      layer={layer}
      label={title}
      backdrop="rgba(211, 211, 211, .7)"
      style={styles.window}
      onBackKey={isOrder ? undefined : onClose}
    >
      <TrivonaView style={styles.card}>
        <TrivonaView style={styles.header}>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {title}
          </TrivonaText>
          {!isOrder && (
            <CloseButton
              size={rw(20)}
              color={COLORS.text.t500}
              hitSlop={8}
              style={styles.close}
              onPress={onClose}
            />
          )}
        </TrivonaView>
        <TrivonaText style={styles.body}>{reasonWords(body ?? '')}</TrivonaText>
        {isOrder && (
          <TrivonaTouchableOpacity
            buttonType="secondary"
            buttonEffect="default"
            buttonText={buttonTitle ? failureWords(buttonTitle) : translate('global.message.confirm')}
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={() => onGoto(message)}
          />
        )}
      </TrivonaView>
    </Window>
  );
}
