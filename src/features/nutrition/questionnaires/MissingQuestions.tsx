import { useEffect, useState } from 'react';
import { translate } from '../../../i18n';
import { getNutrQuestions } from '../../../store/actions';
import { root } from '../../../store/root';
import { Loading } from '../../../ui';
import { PageNotice } from '../../../widgets/pages/PageNotice';

/** Stands in for questions that aren't on the phone, and asks the service for them. */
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
      // Still here: then there were none.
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
