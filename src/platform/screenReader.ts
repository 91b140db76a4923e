import { AccessibilityInfo, Platform, type Text, type View } from 'react-native';

/**
 * Milliseconds. After a press and on a new page, iPhones first say what has the focus then, and drop what was announced
 * before that.
 */
const PAUSE = 800;

interface News {
  text: string;
  isUpdate: boolean;
}

let isOn = false;
let waiting: readonly News[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

const learn = (now: boolean) => {
  isOn = now;
};
AccessibilityInfo.isScreenReaderEnabled().then(learn, () => undefined);
AccessibilityInfo.addEventListener('screenReaderChanged', learn);

function sayAll(): void {
  // Several parts of a page may have the same news, such as a lost connection.
  const texts = new Set(waiting.map(({ text }) => text));
  const queue = !waiting.some(({ isUpdate }) => isUpdate);
  waiting = [];
  if (texts.size) AccessibilityInfo.announceForAccessibilityWithOptions([...texts].join('\n'), { queue });
}

/** VoiceOver or TalkBack. */
export const screenReader = {
  isOn: () => isOn,

  /**
   * Says a text that the user hasn't asked for, after a moment. The returned function takes it back until then. An update
   * interrupts what is being said, because that is outdated.
   */
  announce(text: string, isUpdate = false): (() => void) | undefined {
    if (!screenReader.isOn()) return undefined;
    const news = { text, isUpdate };
    waiting = [...waiting, news];
    clearTimeout(timer);
    timer = setTimeout(sayAll, PAUSE);
    return () => {
      waiting = waiting.filter((one) => one !== news);
    };
  },

  /**
   * Leads the user to a window that has opened: `start` is its title or else all of it. Android can't do that, and only
   * says its name.
   */
  enter(start: View | Text | null, name?: string): void {
    if (!screenReader.isOn() || !start) return;
    if (Platform.OS === 'ios') AccessibilityInfo.sendAccessibilityEvent(start, 'focus');
    else if (name) screenReader.announce(name);
  },
};
