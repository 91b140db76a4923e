/*
 * Shows one of three views, depending on what `useScanUpload` returns: a way back if there is no
 * photo, the progress of the upload, or a failure notice with a photo chooser. The hook owns the
 * requests and the navigation at the end, so nothing here waits for an answer. A photo chosen
 * after a refusal goes back into the hook, whose state then switches the view to progress again.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { ActionBtn, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { useAnnounced } from '../../../ui/useAnnounced';
import { StepsProgress } from '../../../widgets/gauges/StepsProgress';
import { MissingPage } from '../../../widgets/pages/MissingPage';
import {
  ImagePermissionModal,
  type ImagePermissionModalHandle,
  inBodyImageOptions,
} from '../../../widgets/pictures';
import { Screen } from '../../../widgets/screen';
import { useScanUpload } from './useScanUpload';

const { rh, rw } = Responsive;

/**
 * Captions for the stages of the progress display, in the order in which they are shown.
 */
const STEPS: readonly TextKey[] = ['Inbody.loading.upload', 'Inbody.loading.read', 'Inbody.loading.compare'];

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: rh(24) },
  failure: { alignItems: 'center', gap: rh(12) },
  title: { ...letters('Bold', 22, COLORS.text.t900), marginTop: rh(16), textAlign: 'center' },
  text: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
  button: { alignSelf: 'stretch', minHeight: 48, marginTop: rh(24), borderRadius: rw(8) },
});

/**
 * Mounted only while the upload is refused. Choosing a photo sets the outcome back to waiting,
 * which removes this view together with its chooser.
 */
function Failure({ onPhoto }: { onPhoto: (photo: string) => void }) {
  const chooser = useRef<ImagePermissionModalHandle>(null);
  const title = translate('Inbody.failure.title');
  const subtitle = translate('Inbody.failure.subtitle', true);
  // Title and subtitle are announced as one notice, since the view replaces the progress without
  // any action of the user.
  const announced = useAnnounced(`${title}\n${subtitle}`, 'notice');
  const chooseImage = () => {
    // The options are set before the chooser opens, so that it opens with those for scans.
    chooser.current?.setOptions(inBodyImageOptions);
    chooser.current?.togglePopup();
  };
  return (
    <TrivonaView {...announced} style={styles.failure}>
      <SVG.Failure width={rw(120)} height={rw(120)} />
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <TrivonaText style={styles.text}>{subtitle}</TrivonaText>
      <ActionBtn
        text={translate('Inbody.failure.button.text', true)}
        style={styles.button}
        onPress={chooseImage}
      />
      <ImagePermissionModal ref={chooser} onImageSelect={({ data }) => onPhoto(data)} />
    </TrivonaView>
  );
}

/** Uploads a body scan, and shows progress until the service has read it. */
export function PrepareInBody(props: ScreenProps<'PrepareInBody'>) {
  const { navigation } = props;
  // Called before the early return below, because hooks must run in the same order at each render.
  // Without a photo it sends nothing.
  const upload = useScanUpload(props);
  // Only links open this page without a photo.
  if (!upload.hasPhoto) return <MissingPage navigation={navigation} />;
  return (
    <Screen
      disableLoading
      navigation={navigation}
      title={translate('Inbody.header.title', true)}
      withBackIcon={false}
      contentContainerStyle={styles.page}
    >
      {upload.isRefused ? (
        <Failure onPhoto={upload.sendAnother} />
      ) : (
        <StepsProgress
          title={translate('Inbody.loading.text')}
          percentage={upload.percentage}
          steps={STEPS}
        />
      )}
    </Screen>
  );
}
