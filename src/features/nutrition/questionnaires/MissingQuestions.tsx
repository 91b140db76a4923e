import { useEffect, useState } from 'react';
import { translate } from '../../../i18n';
import { getNutrQuestions } from '../../../store/actions';
import { root } from '../../../store/root';
import { Loading } from '../../../ui';
import { PageNotice } from '../../../widgets/pages/PageNotice';

/** Shown while there are no questions on the phone, and loads them. */
export function MissingQuestions({ onLoaded }: { onLoaded: () => void }) {
  const [isLoading, setLoading] = useState(true);
  const [hasAnswer, setHasAnswer] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one request, and another for each press
  useEffect(() => {
    if (!isLoading) return undefined;
    let isOver = false;
    void root.dispatch(getNutrQuestions()).then((isLoaded) => {
      if (isOver) return;
      if (isLoaded) onLoaded();
      // If this is still shown after a successful request, the service has no questions.
      setHasAnswer(isLoaded);
      setLoading(false);
    });
    return () => {
      isOver = true;
    };
  }, [isLoading]);
  if (isLoading) return <Loading active />;
  return (
    <PageNotice
      title={translate('failure.error')}
      text={hasAnswer ? translate('failure.outOfOrder') : translate('internet.not.connected.desc.text', true)}
      button={translate('crash.button', true)}
      onPress={() => setLoading(true)}
    />
  );
}
