/*
 * Shows questions as accordions whose body is either a text or a repair button. The route
 * parameters are read once, into state, and settle whether the built-in list or a given one is
 * shown; the same choice settles whether texts are translated or shown as they are. While
 * rendering, questions that don't fit the device or the user drop out, and each remaining answer
 * is looked up in `controls` to see if it names a button.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getParam } from '../../../helpers/routeParams';
import { dynamicKey, translate } from '../../../i18n';
import { device } from '../../../platform/device';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { Accordion, AppColors, Responsive, TrivonaView } from '../../../ui';
import { BusyScreen } from '../../../widgets/screen';
import { type ControlName, commonQuestions, type Question } from './commonQuestions';
import { controls } from './controls';

const { rf, rh } = Responsive;

const styles = StyleSheet.create({
  list: { gap: rh(8), paddingTop: rh(12), paddingBottom: rh(24) },
  title: { fontSize: rf(15) },
  text: { fontSize: rf(13) },
});

/**
 * A question without a platform passes on each device. One with platform 'android' fails the first
 * half on 'ios', whatever its id.
 */
const isShown = ({ platform, id }: Question): boolean =>
  (!platform || platform === device.platform) && !(id === 'support' && State.isDCPUser());

export function FAQ(props: ScreenProps<'FAQ'>) {
  const { navigation } = props;
  const [{ title, questions, isCommon, event }] = useState(() => {
    // A link opens the screen without questions.
    const given = getParam(props, 'questions') ?? commonQuestions;
    // The identity check covers a link that gives no type: `given` has then fallen back to the
    // built-in array itself. With type 'common', given questions are ignored.
    const isCommon = getParam(props, 'type', '') === 'common' || given === commonQuestions;
    return {
      title: getParam(props, 'title', isCommon ? translate('common.questions.text') : ''),
      questions: isCommon ? commonQuestions : given,
      isCommon,
      event: getParam(props, 'event'),
    };
  });
  useEffect(() => {
    if (event) services.FacebookManager.event(event);
  }, [event]);

  const say = (text: string) => (isCommon ? translate(dynamicKey(text)) : text);
  return (
    <BusyScreen navigation={navigation} title={title}>
      <TrivonaView style={styles.list}>
        {questions.filter(isShown).map(({ question, answer, links }) => {
          // An own-property check keeps an answer such as 'toString' from matching an inherited
          // member, so it stays a text.
          const Control = Object.hasOwn(controls, answer) ? controls[answer as ControlName] : undefined;
          return (
            <Accordion
              key={question}
              title={say(question)}
              content={Control ? undefined : say(answer)}
              links={links}
              titleStyle={styles.title}
              contentStyle={styles.text}
              iconActiveStyle={{ color: AppColors.pumpkinOrange }}
              iconNonActiveStyle={{ color: '#b9b9b9' }}
            >
              {Control && <Control navigation={navigation} />}
            </Accordion>
          );
        })}
      </TrivonaView>
    </BusyScreen>
  );
}
