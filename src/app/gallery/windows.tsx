import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { services } from '../../runtime/services';
import {
  CenteredPopup,
  ContentModalOvelay,
  DatePickerContainer,
  ErrorPopup,
  FailPopup,
  Loading,
  ModalContainer,
  ModalOvelay,
  PageSheetModal,
  type PageSheetModalProps,
  PopupContainer,
  type PopupContainerProps,
  Responsive,
  SuccessPopup,
  TrivonaScrollView,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
  typography,
} from '../../ui';
import { SVG } from '../../ui/assets';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh, rw } = Responsive;
const text = typography();

const WORDS = sample(
  {
    title: 'اختار وزنك',
    subTitle: 'تقدر تغيره في أي وقت',
    text: 'الوزن المناسب هو اللي تقدر تكمل بيه المجموعة كلها وآخر عدتين صعبين عليك. لو حسيت إنك تقدر تكمل، زود الوزن المرة الجاية.',
    name: 'الوزن بالكيلو',
    done: 'اتحفظت أوزانك',
    failed: 'مقدرناش نحفظ، جرب تاني كمان شوية',
    question: 'تخرج من التمرين؟',
    yes: 'خروج',
    no: 'هكمّل',
    wait: 'لحظة واحدة',
  },
  {
    title: 'Choose your weight',
    subTitle: 'You can change it at any time',
    text: 'The right weight lets you finish the whole set, with the last two reps being hard. If you could go on, add some weight next time.',
    name: 'Weight in kg',
    done: 'Your weights are saved',
    failed: "We couldn't save that. Try again in a moment",
    question: 'Leave the workout?',
    yes: 'Leave',
    no: 'Continue',
    wait: 'Just a moment',
  },
);

const styles = StyleSheet.create({
  content: { padding: rw(24), gap: rh(12) },
  stage: { height: rh(420), overflow: 'hidden', borderRadius: rw(12), backgroundColor: '#f3f3f3' },
  list: { height: rh(120), backgroundColor: '#f3f3f3' },
  field: { padding: rw(12), borderWidth: 1, borderColor: '#d0d5dd', borderRadius: rw(12) },
});

const Content = ({ lines = 1, children }: { lines?: number; children?: ReactNode }) => (
  <TrivonaView style={styles.content}>
    {Array.from({ length: lines }, (_, line) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the same lines each time
      <TrivonaText key={line} style={[text.primary, text.alignStart]}>
        {WORDS.text}
      </TrivonaText>
    ))}
    {children}
  </TrivonaView>
);

/** Components that handle drags themselves, to try in windows that can be swiped away. */
const Drags = () => (
  <Content>
    <TrivonaTextInput style={styles.field} placeholder={WORDS.name} />
    <DatePickerContainer date={new Date(2000, 5, 15)} />
    <TrivonaScrollView testID="list" nestedScrollEnabled style={styles.list}>
      <Content lines={4} />
    </TrivonaScrollView>
  </Content>
);

const ARROW = () => <SVG.DumbbellIcon width={rw(20)} height={rw(20)} />;

const POPUPS: Record<string, PopupContainerProps> = {
  plain: { withCorner: true },
  'with title': { title: WORDS.title, withCloseIcon: true },
  'with subtitle and icon': {
    title: WORDS.title,
    subTitle: WORDS.subTitle,
    renderIcon: ARROW,
    withBackIcon: true,
  },
  'long, with cross': { withCorner: true, withCloseIcon: true, children: <Content lines={12} /> },
  drags: { title: WORDS.title, children: <Drags /> },
  'without scroll view': { disabledScrollView: true, title: WORDS.title },
  busy: { title: WORDS.title, busy: true },
  failed: { title: WORDS.title, errorMessage: WORDS.failed },
  'error content': { withCorner: true, children: <ErrorPopup errorText={WORDS.failed} /> },
};

const SHEETS: Record<string, PageSheetModalProps> = {
  regular: { title: WORDS.title },
  'back, button, bar': {
    title: WORDS.title,
    back: true,
    previousScreenBar: true,
    withFloatButton: true,
    floatButtonTitle: WORDS.yes,
  },
  'swipe down': {
    title: WORDS.title,
    subTitle: WORDS.subTitle,
    headerType: 'swipeDown',
    children: <Drags />,
  },
};

/** A popup from which others open. */
const Nested = () => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <Content>
      <TrivonaTextInput style={styles.field} placeholder={WORDS.name} />
      <Show name="open another" onPress={() => setOpen(true)} />
      <ModalContainer active={isOpen} title={WORDS.question} body={WORDS.text} onClose={close} />
    </Content>
  );
};

export function WindowsPart() {
  const [shown, setShown] = useState('');
  const close = () => setShown('');
  const show = (name: string) => <Show key={name} name={name} onPress={() => setShown(name)} />;
  const popup = POPUPS[shown];
  const sheet = SHEETS[shown];
  const ask = () =>
    services.alert(WORDS.question, WORDS.text, [{ text: WORDS.no, style: 'cancel' }, { text: WORDS.yes }]);
  return (
    <>
      <Section title="Popups">
        <Row>{Object.keys(POPUPS).map(show)}</Row>
      </Section>
      <Section title="Page sheets">
        <Row>{Object.keys(SHEETS).map(show)}</Row>
      </Section>
      <Section title="Dialogs">
        <Row>
          {['centred', 'dialog', 'dialog with field', 'nested', 'loading'].map(show)}
          <Show name="message" onPress={() => services.alert(WORDS.failed)} />
          <Show name="question" onPress={ask} />
        </Row>
      </Section>
      <Section title="Inside their parent">
        <Row>{['success', 'success with icon', 'failure', 'content sheet', 'message sheet'].map(show)}</Row>
        <TrivonaView style={styles.stage}>
          {shown === 'success' && <SuccessPopup messageText={WORDS.done} apearTime={3000} />}
          {shown === 'success with icon' && (
            <SuccessPopup
              messageText={WORDS.done}
              apearTime={3000}
              hideCheckMarkIcon
              icon={() => <SVG.Clapping width={rw(24)} height={rw(24)} />}
            />
          )}
          {shown === 'failure' && <FailPopup messageText={WORDS.failed} apearTime={3000} />}
          <ContentModalOvelay
            show={shown === 'content sheet'}
            model={{ title: WORDS.title, ok: WORDS.yes }}
            onClose={close}
            onOk={close}
          >
            {() => <Content />}
          </ContentModalOvelay>
          <ModalOvelay
            show={shown === 'message sheet'}
            model={{
              icon: 'first',
              title: WORDS.question,
              description: WORDS.text,
              items: [WORDS.subTitle],
              ok: WORDS.yes,
              close: WORDS.no,
              defaultButton: 'ok',
            }}
            onClose={close}
            onOk={close}
          />
        </TrivonaView>
      </Section>

      <PopupContainer show={Boolean(popup)} togglePopup={close} {...popup}>
        {popup?.children ?? <Content />}
      </PopupContainer>
      <PopupContainer show={shown === 'nested'} togglePopup={close} title={WORDS.title}>
        <Nested />
      </PopupContainer>
      <PageSheetModal show={Boolean(sheet)} togglePopup={close} onBack={close} {...sheet}>
        {sheet?.children ?? <Content lines={4} />}
      </PageSheetModal>
      <CenteredPopup label="Centred" visible={shown === 'centred'} togglePopup={close}>
        <Content>
          <Show name={WORDS.no} onPress={close} />
        </Content>
      </CenteredPopup>
      <ModalContainer
        active={shown === 'dialog'}
        title={WORDS.question}
        body={WORDS.text}
        showCloseRight
        onClose={close}
      />
      <ModalContainer
        active={shown === 'dialog with field'}
        content={
          <Content>
            <TrivonaTextInput style={styles.field} placeholder={WORDS.name} />
          </Content>
        }
        onClose={close}
      />
      <Loading active={shown === 'loading'} textUnderLoader={WORDS.wait} />
    </>
  );
}
