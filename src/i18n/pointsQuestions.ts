import { dynamicKey } from './keys';
import { translate } from './translate';

export function getPointsQuestions(): { question: string; answer: string }[] {
  const list: { question: string; answer: string }[] = [];
  for (let n = 1; n < 100; n++) {
    const question = translate(dynamicKey(`points.question${n}`));
    if (!question) break;
    list.push({ question, answer: translate(dynamicKey(`points.answer${n}`)) });
  }
  return list;
}
