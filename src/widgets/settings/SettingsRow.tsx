import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Accordion, COLORS, Responsive } from '../../ui';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: { borderColor: COLORS.gray.g200 },
  title: { minHeight: 52 },
  content: { paddingHorizontal: rw(12) },
});

interface SettingsRowProps {
  title: string;
  subTitle?: string;
  /** Shows only its title. */
  isLocked?: boolean;
  /** Opens by itself when it first shows. */
  opened?: boolean;
  children?: ReactNode;
}

/** One setting: a press on its title opens it. */
export const SettingsRow = ({ isLocked = false, ...row }: SettingsRowProps) => (
  <Accordion
    {...row}
    borderColorAccordionContainer
    disable={isLocked}
    containerStyle={styles.row}
    iconTitleContainerStyle={styles.title}
    contentContainerStyle={styles.content}
  />
);
