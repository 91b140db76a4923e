import { useState } from 'react';
import type { TextKey } from '../../../i18n';
import { services } from '../../../runtime/services';

interface Question {
  id: number;
  title: TextKey;
  content: TextKey;
}

const questions: Question[] = [
  { id: 1, title: 'weightLoggingPerformance.Model.q1', content: 'weightLoggingPerformance.Model.v1' },
  { id: 2, title: 'weightLoggingPerformance.Model.q2', content: 'weightLoggingPerformance.Model.v2' },
  { id: 3, title: 'weightLoggingPerformance.Model.q3', content: 'weightLoggingPerformance.Model.v3' },
  { id: 4, title: 'weightLoggingPerformance.Model.q4', content: 'weightLoggingPerformance.Model.v4' },
  { id: 5, title: 'weightLoggingPerformance.Model.q5', content: 'weightLoggingPerformance.Model.v5' },
];

const data = {
  header: 'weightLoggingPerformance.Model.header',
  subHeader: 'weightLoggingPerformance.Model.subHeader',
  FAQ: 'weightLoggingPerformance.Model.FAQ',
  questions,
} as const;

export function useWeightLoggingPerformanceInfoModelHooks() {
  const [display, setDisplay] = useState(false);
  return {
    display,
    onInfoPress: () => {
      services.FacebookManager.event('Explainheatmap');
      setDisplay(true);
    },
    onCloseModel: () => setDisplay(false),
    data,
  };
}
