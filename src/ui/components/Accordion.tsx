import { type ReactNode, type Ref, useEffect, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import { AppColors } from '../AppColors';
import { COLORS } from '../colors';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { Glyph, type GlyphName } from './Glyph';
import { letters } from './letters';
import { animateOpening } from './openingMotion';
import { openLink } from './openLink';

const OPENING_MS = 50;

const styles = StyleSheet.create({
  section: { borderWidth: 1, borderColor: 'transparent', borderRadius: rw(8), backgroundColor: 'white' },
  open: { borderColor: '#f3f5f7' },
  held: { opacity: 0.5 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minHeight: rh(48),
    paddingHorizontal: rw(12),
    paddingVertical: rh(8),
  },
  titleSide: { flex: 1 },
  title: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'left' },
  endTitle: { ...letters('SemiBold', 13, '#FF7E00'), maxWidth: '50%', textAlign: 'right' },
  glyph: { fontSize: rw(20), color: AppColors.semiBlack },
  subTitle: {
    ...letters('Regular', 13, AppColors.dimGray),
    textAlign: 'left',
    marginHorizontal: rw(12),
    paddingBottom: rh(8),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray.g100,
  },
  body: { paddingHorizontal: rw(12), paddingVertical: rh(8), gap: rh(8) },
  content: { ...letters('Regular', 14, AppColors.darkgrey), textAlign: 'left' },
  link: {
    ...letters('SemiBold', 14, AppColors.pumpkinOrange),
    textAlign: 'left',
    textDecorationLine: 'underline',
  },
});

interface AccordionProps {
  title?: string | null;
  subTitle?: string;
  /** The text of the body; `children` replace it. */
  content?: string | null;
  children?: ReactNode;
  links?: readonly { text: string; url: string }[] | null;
  endTitle?: string;
  /** Opens the section by itself, shortly after it first shows. */
  opened?: boolean;
  /** Sets the state from outside: then `onToggle` has to change it. */
  isOpen?: boolean;
  disable?: boolean;
  /** Called for a press while `disable` is set. */
  disableAction?: () => void;
  /** Gets the state before the press. */
  onToggle?: (wasOpen: boolean) => void;
  iconOnShow?: GlyphName;
  iconOnHide?: GlyphName;
  iconStyle?: StyleProp<TextStyle>;
  iconActiveStyle?: StyleProp<TextStyle>;
  iconNonActiveStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  iconTitleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
  /** Keeps the section's own border colour while it is open. */
  borderColorAccordionContainer?: boolean;
  accRef?: Ref<View>;
}

/** A section that a press on its title opens and closes. */
export function Accordion(props: AccordionProps) {
  const { title, subTitle, content, children, endTitle, disable = false } = props;
  const links = props.links ?? [];
  const { iconOnShow = 'chevron-down', iconOnHide = 'chevron-up' } = props;
  const [isOpenItself, setOpen] = useState(false);
  const isOpen = props.isOpen ?? isOpenItself;
  const [opensItself] = useState(props.opened ?? false);

  useEffect(() => {
    const timer = setTimeout(() => setOpen(opensItself), OPENING_MS);
    return () => clearTimeout(timer);
  }, [opensItself]);

  function press(): void {
    if (disable) {
      props.disableAction?.();
      return;
    }
    props.onToggle?.(isOpen);
    animateOpening();
    setOpen(!isOpen);
  }

  const glyphStyle = isOpen ? props.iconActiveStyle : props.iconNonActiveStyle;
  const body =
    children ??
    (content && <TrivonaText style={[styles.content, props.contentStyle]}>{content.trim()}</TrivonaText>);
  return (
    <TrivonaView
      ref={props.accRef}
      style={[
        styles.section,
        props.containerStyle,
        isOpen && !props.borderColorAccordionContainer && styles.open,
      ]}
    >
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        aria-disabled={disable && !props.disableAction}
        onPress={press}
        style={({ pressed }) => [props.titleContainerStyle, disable && pressed && styles.held]}
      >
        <TrivonaView style={[styles.titleRow, props.iconTitleContainerStyle]}>
          <TrivonaView style={styles.titleSide}>
            <TrivonaText style={[styles.title, props.titleStyle]}>{title?.trim()}</TrivonaText>
          </TrivonaView>
          {Boolean(endTitle) && (
            <TrivonaText numberOfLines={2} style={styles.endTitle}>
              {endTitle}
            </TrivonaText>
          )}
          <Glyph
            name={isOpen ? iconOnHide : iconOnShow}
            style={[styles.glyph, props.iconStyle, glyphStyle]}
          />
        </TrivonaView>
      </Pressable>
      {isOpen && Boolean(subTitle) && <TrivonaText style={styles.subTitle}>{subTitle}</TrivonaText>}
      {isOpen && (Boolean(body) || links.length > 0) && (
        <TrivonaView style={[styles.body, props.contentContainerStyle]}>
          {body}
          {links.map(({ text, url }) => (
            <TrivonaText
              key={text + url}
              accessibilityRole="link"
              onPress={() => openLink(url)}
              style={styles.link}
            >
              {text}
            </TrivonaText>
          ))}
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
