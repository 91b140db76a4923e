/*
 * Triggers and displays popups in two ways. The first group of buttons dispatches actions to the
 * store, and this page keeps no state for what they cause. The second group sets `shown`, which
 * names the one popup that the page itself displays, and each of these gets `close` to reset it.
 * Confirmation popups and smaller parts stand in the page all the time, with handlers that do
 * nothing or none at all.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { store } from '../../store';
import { connectionChanged } from '../../store/slices/network';
import type { RootState } from '../../store/types';
import { COLORS, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';
import { IMAGES, SVG } from '../../ui/assets';
import {
  ActiveUsers,
  AlertBanner,
  AlertPopupMessage,
  AnnouncementPopup,
  AppTag,
  ConfirmationPopup,
  InfoSection,
  NoInternetConnection,
  NotConnectedPopup,
  SuccessPopupV2,
  TextBtn,
} from '../../widgets/popups';
import { OnlineStatus } from '../../widgets/popups/OnlineStatus';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh, rw } = Responsive;

/**
 * Both languages need the same keys, because the page and showError read the texts by name from
 * the one set that comes back.
 */
const WORDS = sample(
  {
    error: 'مقدرناش نحمّل برنامجك. جرب تاني كمان شوية.',
    done: 'رقمك اتأكد',
    doneMore: 'هنبعتلك عليه تذكير بمواعيد الكلاسات',
    newClasses: 'الكلاسات المباشرة وصلت',
    newClassesMore: 'اتمرن مع الكوتش وباقي الأبطال لايف من بيتك، كل يوم في ميعاد ثابت.',
    tag: 'جديد',
    live: 'لايف كل يوم',
    liveMore: 'الساعة 7 الصبح و8 بالليل',
    points: 'نقاط أكتر',
    pointsMore: 'كل كلاس بيزود نقاطك',
    more: 'الكلاسات موجودة في صفحة التمارين.',
    go: 'تمام',
    question: 'تنقل تمرين النهارده لبكره؟',
    lost: 'مش هنقدر نرجّع التمرين بعد كده',
  },
  {
    error: "We couldn't load your program. Try again in a moment.",
    done: 'Your number is confirmed',
    doneMore: "We'll use it to remind you of your classes",
    newClasses: 'Live classes are here',
    newClassesMore:
      'Work out with the coach and the others, live from your home, every day at the same time.',
    tag: 'New',
    live: 'Live every day',
    liveMore: 'At 7 in the morning and 8 in the evening',
    points: 'More points',
    pointsMore: 'Each class adds to your points',
    more: "You'll find the classes on the workouts page.",
    go: 'Got it',
    question: "Move today's workout to tomorrow?",
    lost: "You can't bring the workout back afterwards",
  },
);

const text = typography();

/**
 * Clipping the overflow makes the content follow the rounded corners, which its square corners
 * would otherwise cover. The stage keeps its height whether or not its banner is shown, so the
 * sections below it don't move.
 */
const styles = StyleSheet.create({
  below: { marginTop: rh(16) },
  card: { borderWidth: 1, borderColor: COLORS.gray.g200, borderRadius: rw(16), overflow: 'hidden' },
  stage: { height: rh(110), borderRadius: rw(12), overflow: 'hidden', backgroundColor: COLORS.gray.g100 },
});

/**
 * Puts a visible edge around a ConfirmationPopup, which is laid out here in the flow of the page
 * and not in a modal.
 */
const Card = ({ children }: { children: ReactNode }) => (
  <TrivonaView style={styles.card}>{children}</TrivonaView>
);

/**
 * Pressing a button of the confirmation samples changes no state, so they stay on the page.
 */
const nothing = () => undefined;
/**
 * Goes to the store and leaves `shown` alone, so `close` has no part in removing this message.
 */
const showError = () => store.dispatch({ type: 'GlobalMessage', data: WORDS.error });
/**
 * Returns a handler and doesn't dispatch by itself, so setConnected(false) can be written straight
 * into onPress. Dispatching at once would change the store during each render. The device's real
 * connection isn't touched.
 */
const setConnected = (isConnected: boolean) => () => store.dispatch(connectionChanged(isConnected));

/** A forced update can't be closed, so the gallery removes it after five seconds. */
function forceUpdate(): void {
  const message = {
    title: 'تحديث جديد',
    body: 'حمل الآن النسخة الجديدة من تريفونا على متجر التطبيقات للاستمتاع بالمميزات الجديدة',
    buttonTitle: 'تحديث الآن',
    goTo: 'url',
  };
  // The texts travel with the action that turns the update on; the one that turns it off carries
  // just the flag.
  store.dispatch({ type: 'ForceUpdate', data: true, message });
  // The timer talks to the store and not to a component, so it takes the update away even if the
  // gallery has been unmounted in the meantime.
  setTimeout(() => store.dispatch({ type: 'ForceUpdate', data: false }), 5000);
}

/**
 * One name for each popup that the page displays itself. 'veiled' and 'banner' carry the same two
 * texts: the first uses AlertBanner, the second SuccessPopupV2 inside the stage.
 */
type Shown = 'veiled' | 'offline' | 'alert' | 'announcement' | 'short' | 'progress' | 'banner';

export function PopupsPart() {
  // One value instead of a flag per popup: showing a popup hides the one that was open, and
  // undefined means that none is. A new popup needs a name in Shown, a button and a comparison
  // below.
  const [shown, show] = useState<Shown>();
  // Fits callbacks of several shapes because it ignores its arguments. Whatever AlertPopupMessage
  // passes to setDisplayPop, or an announcement to toggleVisible, the result is that nothing is
  // shown.
  const close = () => show(undefined);
  // Subscribes to the flag in the store, so OnlineStatus gets the new value when the connection
  // changes, by the two buttons or otherwise.
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  // Popups with a prop such as isVisible, displayPop or visible stay mounted and are told when to
  // appear. The others are mounted only while their name is in `shown`, so each showing begins
  // with fresh state; the two banners get 3000 as their time and call `close` through onFinish.
  // The second announcement leaves out the tag, second info, bottom view and action button, to
  // show the short form beside the full one.
  return (
    <>
      <OnlineStatus isConnected={isConnected} />
      <Section title="Of the app">
        <Row>
          <Show name="Error" onPress={showError} />
          <Show name="Forced update" onPress={forceUpdate} />
          <Show name="Rate us" onPress={() => store.dispatch({ type: 'ShowRate', data: true })} />
          <Show name="Connection lost" onPress={setConnected(false)} />
          <Show name="Connection back" onPress={setConnected(true)} />
        </Row>
      </Section>
      <Section title="Of the screens">
        <Row>
          <Show name="No internet" onPress={() => show('offline')} />
          <Show name="No progress" onPress={() => show('progress')} />
          <Show name="Alert" onPress={() => show('alert')} />
          <Show name="Announcement" onPress={() => show('announcement')} />
          <Show name="Short one" onPress={() => show('short')} />
          <Show name="Done" onPress={() => show('banner')} />
          <Show name="Done, over a veil" onPress={() => show('veiled')} />
        </Row>
        {shown === 'veiled' && (
          <AlertBanner title={WORDS.done} description={WORDS.doneMore} showTime={3000} onFinish={close} />
        )}
        <TrivonaView style={styles.stage}>
          {shown === 'banner' && (
            <SuccessPopupV2
              title={WORDS.done}
              messageText={WORDS.doneMore}
              apearTime={3000}
              onFinish={close}
            />
          )}
        </TrivonaView>
      </Section>
      <Section title="ConfirmationPopup">
        <Card>
          <ConfirmationPopup emoji="💪" onPositive={nothing} onNegative={nothing} onCloseBtnPress={nothing} />
        </Card>
        <Card>
          <ConfirmationPopup
            emoji={IMAGES.clap}
            headerImageColor={COLORS.orange.o50}
            title={{ text: WORDS.question }}
            hideSubTitle
            negativeBtnType="textBtn"
            onPositive={nothing}
            onNegative={nothing}
          />
        </Card>
      </Section>
      <Section title="Parts">
        <InfoSection emoji="🔥" title={WORDS.live} description={WORDS.liveMore} />
        <InfoSection SVGIcon={SVG.Info} iconColor="#0057af" title={WORDS.points} />
        <Row>
          <AppTag tag={WORDS.tag} />
        </Row>
        <ActiveUsers activeUsersNumber={125} />
        <TextBtn text={WORDS.go} />
      </Section>
      <NoInternetConnection isVisible={shown === 'offline'} onPress={close} />
      {shown === 'progress' && <NotConnectedPopup closePopup={close} />}
      <AlertPopupMessage
        displayPop={shown === 'alert'}
        setDisplayPop={close}
        title={{ text: WORDS.question }}
        subTitle={{ text: WORDS.lost }}
        showNegative
      />
      <AnnouncementPopup
        visible={shown === 'announcement'}
        toggleVisible={close}
        withCloseIcon
        image={IMAGES.liveClassesInfo}
        imageResizeMode="contain"
        tagLabel={WORDS.tag}
        title={WORDS.newClasses}
        description={WORDS.newClassesMore}
        firstInfoEmoji="🎥"
        firstInfoTitle={WORDS.live}
        firstInfoDescription={WORDS.liveMore}
        secondInfoEmoji="🏆"
        secondInfoTitle={WORDS.points}
        secondInfoDescription={WORDS.pointsMore}
        bottomView={<TrivonaText style={[text.secondary, text.alignStart]}>{WORDS.more}</TrivonaText>}
        bottomViewStyle={styles.below}
        actionButton
        actionButtonText={{ text: WORDS.go }}
      />
      <AnnouncementPopup
        visible={shown === 'short'}
        toggleVisible={close}
        image={IMAGES.clap}
        imageResizeMode="contain"
        title={WORDS.points}
        description={WORDS.pointsMore}
        firstInfoEmoji="🔥"
        firstInfoTitle={WORDS.live}
      />
    </>
  );
}
