import { type NewsKind, useAnnounced } from '../useAnnounced';
import { TrivonaText, type TrivonaTextProps } from './TrivonaText';

interface AnnouncedTextProps extends TrivonaTextProps {
  kind?: NewsKind;
  children?: string | false;
}

/** A text that screen readers say when it appears or changes, by default an error. */
export const AnnouncedText = ({ kind, children, ...others }: AnnouncedTextProps) => (
  <TrivonaText {...useAnnounced(children, kind)} {...others}>
    {children}
  </TrivonaText>
);
