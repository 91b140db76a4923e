/*
 * Shows the stored notices in a list that can be scrolled, pressed and emptied. The rows come from
 * a copy in local state, so later arrivals don't move them; a deletion therefore has to change
 * both the copy and the store. Once mounted, the screen marks the unseen notices as seen and fades
 * in.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, LayoutAnimation, StyleSheet } from 'react-native';
import type { Notice } from '../../api/records';
import { translate } from '../../i18n';
import { date } from '../../platform/dates';
import type { ScreenProps } from '../../runtime/routes';
import { sameId } from '../../runtime/sameId';
import { deleteAllNotifications, deleteNotification, setNotificationsList } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { Responsive, TrivonaFlatList, useNativeDriver } from '../../ui';
import { HeaderIcon, Screen } from '../../widgets/screen';
import { NoNotices } from './NoNotices';
import { NotificationItem } from './NotificationItem';
import { NotificationPopupController } from './NotificationPopupController';
import { openPost } from './notice';

const FADE = 500;
const FIRST_DELAY = 100;
/**
 * Each row waits a little longer than the one above it: row 0 starts after 100 ms, row 1 after 150
 * ms and row 14 after 800 ms.
 */
const NEXT_DELAY = 50;
/** More than fit on any screen. Only these slide in: rows further down must be there when the user scrolls to them. */
const FIRST_ROWS = 15;

const styles = StyleSheet.create({
  root: { flex: 1 },
  content: { paddingTop: Responsive.rh(12) },
});

// The notices of the daily water share one id.
const keyOf = ({ id, createdAt }: Notice) => `${id} ${createdAt}`;

/**
 * `NaN` from an unreadable date would make the order of the sort unpredictable. As 0, such a
 * notice counts as very old and goes to the end.
 */
const timeOf = ({ createdAt }: Notice): number => date(createdAt).valueOf() || 0;

/** Sorts the stored list itself, newest first. */
const sortedList = (): Notice[] => State.getNotificationsList().sort((a, b) => timeOf(b) - timeOf(a));

/**
 * Sets the flag on the notices in place and then dispatches a copy of the array, since a new
 * reference is what lets subscribers notice the change. If nothing is fresh, nothing is
 * dispatched.
 */
function markAllAsSeen(): void {
  const list = State.getNotificationsList();
  const fresh = list.filter(({ appeared }) => !appeared);
  for (const notice of fresh) notice.appeared = true;
  if (fresh.length) root.dispatch(setNotificationsList([...list]));
}

/** Animates the next change of the list. */
const closeUp = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** All notices for the user, as of when the screen was opened. */
export function NotificationsCenter({ navigation }: ScreenProps<'NotificationsCenter'>) {
  // Sorted in the initializer, so later renders don't sort again.
  const [notificationItems, setItems] = useState(() => [...sortedList()]);
  const [fadeIn] = useState(() => new Animated.Value(0));
  const [scrollEnabled, setScrollEnabled] = useState(true);
  // A ref, because it is only read while rows are rendered, and its change needs no render of its
  // own.
  const hasScrolled = useRef(false);
  const [pressed, setPressed] = useState<Notice>();

  useEffect(() => {
    markAllAsSeen();
    Animated.timing(fadeIn, { toValue: 1, duration: FADE, useNativeDriver }).start();
  }, [fadeIn]);

  // Without dependencies the callback stays the same function, which the memoized rows rely on.
  // `closeUp` must come before `setItems`, because it configures the layout change that follows.
  const filterOnDelete = useCallback((id: Notice['id']) => {
    closeUp();
    setItems((items) => items.filter((notice) => !sameId(notice.id, id)));
    root.dispatch(deleteNotification(id));
  }, []);

  const deleteAll = () => {
    closeUp();
    setItems([]);
    root.dispatch(deleteAllNotifications());
  };

  const press = useCallback(
    (notice: Notice) => {
      // `openPost` returns true even if the navigation throws, so a notice about a post never
      // opens a popup here.
      if (!openPost(notice, navigation)) setPressed(notice);
    },
    [navigation],
  );

  return (
    <Animated.View style={[styles.root, { opacity: fadeIn }]}>
      <Screen
        disableLoading
        navigation={navigation}
        title={translate('NotificationCenter.title')}
        useScrollView={false}
        headerLeftSide={
          notificationItems.length > 0 && (
            <HeaderIcon icon="Trash" label={translate('NotificationCenter.deleteAll')} onPress={deleteAll} />
          )
        }
      >
        <TrivonaFlatList
          ListEmptyComponent={NoNotices}
          data={notificationItems}
          keyExtractor={keyOf}
          initialNumToRender={FIRST_ROWS}
          scrollEnabled={scrollEnabled}
          contentContainerStyle={notificationItems.length ? styles.content : styles.root}
          onScroll={() => {
            // Stays set until the screen is mounted anew: rows rendered after the first scroll get
            // no delay, even those among the first 15.
            hasScrolled.current = true;
          }}
          renderItem={({ item, index }) => (
            <NotificationItem
              data={item}
              animationDelay={
                index < FIRST_ROWS && !hasScrolled.current ? FIRST_DELAY + NEXT_DELAY * index : undefined
              }
              filterOnDelete={filterOnDelete}
              setScrollEnabledState={setScrollEnabled}
              onPress={press}
            />
          )}
        />
        {pressed && <NotificationPopupController info={pressed} onPopupClose={() => setPressed(undefined)} />}
      </Screen>
    </Animated.View>
  );
}
