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
  /** The chosen value or values. */
  endTitle?: string | readonly string[];
  /** The row can't be opened. A press says that it is for members only. */
  isLocked?: boolean;
  /** Whether the row opens by itself when it is first shown. */
  opened?: boolean;
  /** For callers that open and close the row themselves: they have to change this in `onToggle`. */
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
