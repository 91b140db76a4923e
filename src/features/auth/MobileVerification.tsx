/*
 * Runs the number step and the code step inside one sheet, switched by whether a number is held in
 * state. `MobileNumberScreen` hands the number over once its code is sent; `OtpScreen` then
 * reports success, which closes the sheet and passes the number to `onFinish`. Both are embedded
 * without a header, so the sheet supplies the title, the way back and the loading state.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import type { EventName } from '../../runtime/events';
import { services } from '../../runtime/services';
import type { RootState } from '../../store/types';
import { PageSheetModal } from '../../ui';
import { SuccessPopupV2 } from '../../widgets/popups';
import { MobileNumberScreen } from './MobileNumberScreen';
import { codeTitle, OtpScreen } from './OtpScreen';

const FROM = 'homepage';

const record = (event: EventName) => services.FacebookManager.event(event, { from: FROM });

/** Invites users without a mobile number to add one, in a sheet over the home tab. */
export function MobileVerification({ onFinish }: { onFinish: (mobile: string) => void }) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const [isOpen, setOpen] = useState(true);
  /** The number that the code was sent to. While it is empty, the sheet asks for the number. */
  const [mobile, setMobile] = useState('');
  return (
    <PageSheetModal
      show={isOpen}
      previousScreenBar
      title={mobile ? codeTitle() : translate('info.mobileNumber.add')}
      loading={isBusy}
      back={Boolean(mobile)}
      onBack={() => {
        // Without a number the sheet returns to the number step, which mounts anew and so starts
        // with an empty field.
        setMobile('');
        record('backfromotp');
      }}
      togglePopup={() => {
        setOpen(false);
        record('backfrommobileinput');
      }}
    >
      {mobile ? (
        <OtpScreen
          hideHeader
          hideLoading
          mobileNumber={mobile}
          type="update"
          from={FROM}
          onSuccess={() => {
            // Success closes the sheet directly and not through `togglePopup`, so it isn't
            // recorded as leaving the number input.
            setOpen(false);
            onFinish(mobile);
          }}
        />
      ) : (
        <MobileNumberScreen hideHeader from={FROM} onConfirm={setMobile} />
      )}
    </PageSheetModal>
  );
}

export const MobileVerificationSuccess = ({ onFinish = () => {} }: { onFinish?: () => void }) => (
  <SuccessPopupV2
    title={translate('thankYou.message', true)}
    messageText={translate('info.mobileNumber.success', true)}
    apearTime={3000}
    onFinish={onFinish}
  />
);
