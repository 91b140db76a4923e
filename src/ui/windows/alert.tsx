/*
 * Shows messages and questions as windows of the topmost kind. It puts them straight into the list
 * of open windows, without a `Window` component, so it can be called from code that draws nothing.
 * Each call opens a window of its own, and a chosen button closes that one before its callback
 * runs.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../i18n';
import { type AlertButton, provide } from '../../runtime/services';
import { COLORS } from '../colors';
import { letters } from '../components/letters';
import { rh, rw } from '../Responsive';
import { TrivonaText } from '../wrappers/TrivonaText';
import { TrivonaTouchableOpacity } from '../wrappers/TrivonaTouchableOpacity';
import { closeWindow, putWindow } from './openWindows';

/**
 * Two buttons of 40% share a row and grow to fill it. A third finds no room and takes the next
 * row.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: rw(330),
    padding: rw(20),
    gap: rh(10),
    borderRadius: rw(16),
    backgroundColor: '#fff',
  },
  words: { gap: rh(10) },
  title: { ...letters('Bold', 17, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(10), marginTop: rh(10) },
  button: { flexGrow: 1, flexBasis: '40%', paddingVertical: rh(12), paddingHorizontal: rw(8) },
});

let count = 0;

/** Replaces React Native's own alert, which does nothing in a browser: a message or a question over everything else. */
export function alert(title: string, text?: string, buttons: AlertButton[] = []): void {
  // A new id for each call keeps alerts apart that are open at the same time.
  const id = `alert${++count}`;
  const choices = buttons.length ? buttons : [{ text: translate('popup.confirmation.ok') }];
  const choose = ({ onPress }: AlertButton) => {
    // Closing comes first, so that an error in the callback can't leave the alert open.
    closeWindow(id);
    onPress?.();
  };
  // What the back key chooses: a single button whatever its style, otherwise the one marked
  // "cancel". Without either, the key does nothing, but the window still takes it, so the question
  // has to be answered.
  const wayOut = choices.length === 1 ? choices[0] : choices.find(({ style }) => style === 'cancel');
  putWindow({
    id,
    layer: 'alert',
    backdrop: 'rgba(0, 0, 0, .5)',
    label: [title, text].filter(Boolean).join('\n'),
    style: styles.window,
    onBackKey: wayOut && (() => choose(wayOut)),
    content: (
      <View style={styles.card}>
        {/* One stop for a phone's screen reader, which says it as the window opens. */}
        <View accessible style={styles.words}>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {title}
          </TrivonaText>
          {Boolean(text) && <TrivonaText style={styles.text}>{text}</TrivonaText>}
        </View>
        <View style={styles.buttons}>
          {choices.map((button) => (
            <TrivonaTouchableOpacity
              key={button.text}
              buttonType={button.style === 'cancel' ? 'gray' : 'primary'}
              buttonEffect="default"
              buttonText={button.text}
              style={styles.button}
              onPress={() => choose(button)}
            />
          ))}
        </View>
      </View>
    ),
  });
}

provide({ alert });
