import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { placeOf } from '../../api/serviceAddress';
import { settings } from '../../api/settings';
import { getParam } from '../../helpers/routeParams';
import { translate } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { AppColors, Loading, Responsive, TrivonaView } from '../../ui';
import { BackButton } from '../screen/BackButton';
import { goBack } from '../screen/goBack';
import { PageNotice } from './PageNotice';
import { WebPage } from './WebPage';

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: AppColors.newDesignBackgroundColor },
  bar: { height: Responsive.rh(50), zIndex: 1 },
});

function quietly<Result>(step: () => Result): Result | undefined {
  try {
    return step();
  } catch (error) {
    services.SentryManager.logError(error);
    return undefined;
  }
}

/** Shows a web page, inside the app where that is possible. */
export function Browser(props: ScreenProps<'Browser'>) {
  const { navigation, route } = props;
  // Read once for each visit, because `getParam` removes what `leaveForNextScreen` has passed on.
  // biome-ignore lint/correctness/useExhaustiveDependencies: all values come from the route
  const given = useMemo(
    () => ({
      url: getParam(props, 'url', settings.site),
      type: getParam(props, 'type', ''),
      showBusy: getParam(props, 'showBusy', false),
      onURLChanged: getParam(props, 'onURLChanged'),
      onAfterPress: getParam(props, 'onAfterPress'),
      closeOnUrl: getParam(props, 'closeOnUrl', ''),
      closeOnUrlAction: getParam(props, 'closeOnUrlAction'),
    }),
    [route.params],
  );
  const isPage = placeOf(given.url) !== undefined;
  const [isBusy, setBusy] = useState(given.showBusy && isPage);
  const isClosed = useRef(false);
  const current = useRef('');

  // One change of the page is reported several times, and the second report would close the next screen too.
  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    goBack(navigation);
  };

  const follow = (address: string) => {
    if (isClosed.current) return;
    const isNew = address !== current.current;
    current.current = address;
    quietly(() => {
      const answer = given.onURLChanged?.(address);
      if (!answer) return;
      given.onAfterPress?.(answer);
      close();
    });
    if (isNew && given.closeOnUrl && address.includes(given.closeOnUrl))
      quietly(() => given.closeOnUrlAction?.());
  };

  return (
    <TrivonaView style={styles.root}>
      <Loading active={isBusy} />
      <TrivonaView style={styles.bar}>
        <BackButton navigation={navigation} color={AppColors.semiBlack} type={given.type} />
      </TrivonaView>
      {isPage ? (
        <WebPage
          key={given.url}
          address={given.url}
          isAwaited={Boolean(given.onURLChanged || given.closeOnUrl)}
          onChange={follow}
          onLoadEnd={() => setBusy(false)}
          onDone={close}
        />
      ) : (
        <PageNotice title={translate('page.missing.text')} />
      )}
    </TrivonaView>
  );
}
