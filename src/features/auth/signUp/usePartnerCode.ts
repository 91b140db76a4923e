import { useRef, useState } from 'react';
import { sleep } from '../../../helpers/asyncSteps';
import type { ScreenProps } from '../../../runtime/routes';
import { setInfo, updateUserInfo, validationQRCode } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { QrRead } from '../parts';

/** The first field of the next screen only gets the focus when the scanner has closed. */
const PAUSE_SECONDS = 0.1;

/** Marks the user as a partner's, who doesn't get the steps of the free program. */
function joinPartner(entity_id?: string): void {
  const info = State.getUserInfo();
  delete info.free_boarding_list;
  delete info.free_boarding_steps;
  root.dispatch(setInfo({ ...info, entity_id }));
  root.dispatch(updateUserInfo({ specialUser: 'specialUser' }));
}

/** Scans a partner's code. A valid one opens the sign-up by e-mail. `scanner` has the props of `QRCode`. */
export function usePartnerCode({ navigation, route }: ScreenProps<'Register'>) {
  const [active, setActive] = useState(false);
  const [fails, setFails] = useState(false);
  const isOpen = useRef(false);

  function show(isShown: boolean): void {
    isOpen.current = isShown;
    setActive(isShown);
    setFails(false);
  }

  async function onSuccess({ data }: QrRead): Promise<void> {
    // Printed codes contain a link that ends with "=" and the code.
    const partner = await validationQRCode(data.slice(data.lastIndexOf('=') + 1));
    // The user may have closed the scanner meanwhile.
    if (!isOpen.current) return;
    if (!data || !partner) return setFails(true);
    show(false);
    await sleep(PAUSE_SECONDS);
    const { message, result, flow } = route.params ?? {};
    const params = { QRCodeSuccess: true, eventName: partner.title, message, result, flow };
    navigation.navigate('RegisterEmail', params);
    joinPartner(partner.entity);
  }

  return {
    scan: () => show(true),
    scanner: {
      active,
      fails,
      onSuccess,
      onClose: () => show(false),
      onFailFinish: () => setFails(false),
    },
  };
}
