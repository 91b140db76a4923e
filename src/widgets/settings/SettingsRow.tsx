import type { ReactNode, Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { translate } from '../../i18n';
import { Accordion, COLORS, Responsive } from '../../ui';
import { tellMembersOnly } from '../tellMembersOnly';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: { borderColor: COLORS.gray.g200 },
  title: { minHeight: 52 },
  content: { paddingHorizontal: rw(12) },
  locked: { color: COLORS.text.t500 },
});

interface SettingsRowProps {
  title: string;
  subTitle?: string;
  /** What is chosen. */
  endTitle?: string | readonly string[];
  /** Shows only its title, and whom it is for when it is pressed. */
  isLocked?: boolean;
  /** Opens by itself when it first shows. */
  opened?: boolean;
  /** Open or not, where the page says so: then `onToggle` has to change it. */
  isOpen?: boolean;
  onToggle?: () => void;
  rowRef?: Ref<View>;
  children?: ReactNode;
}

const listed = (names: string | readonly string[] = []): string =>
  [names].flat().join(translate('list.comma'));

/** One setting: a press on its title opens it. */
export const SettingsRow = ({ isLocked = false, rowRef, endTitle, ...row }: SettingsRowProps) => (
  <Accordion
    {...row}
    endTitle={listed(endTitle)}
    accRef={rowRef}
    borderColorAccordionContainer
    disable={isLocked}
    disableAction={tellMembersOnly}
    titleStyle={isLocked && styles.locked}
    iconStyle={isLocked && styles.locked}
    containerStyle={styles.row}
    iconTitleContainerStyle={styles.title}
    contentContainerStyle={styles.content}
  />
);
