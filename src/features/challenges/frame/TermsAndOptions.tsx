import { CoverButton } from './CoverButton';

interface TermsAndOptionsProps {
  onTerms: () => void;
  /** Without it there are no options. */
  onOptions?: () => void;
}

/** The buttons at the end of a challenge's header. */
export const TermsAndOptions = ({ onTerms, onOptions }: TermsAndOptionsProps) => (
  <>
    <CoverButton icon="ChallengeInfoSVG" label="terms.and.conditions.text" onPress={onTerms} />
    {onOptions && (
      <CoverButton icon="ChallengeOptionsSVG" label="challenge.options.text" onPress={onOptions} />
    )}
  </>
);
