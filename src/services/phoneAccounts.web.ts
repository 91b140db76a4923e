import { settings } from '../api/settings';

const clientId = settings.accounts.google.webClientId;

async function signInWithGoogle() {
  // Safari blocks a pop-up that opens later, when the code for it has loaded.
  const popUp = window.open('', '_blank', 'popup,width=480,height=640');
  try {
    return await (await import('../platform/googlePopUp.web')).signIn(clientId, popUp);
  } catch (reason) {
    popUp?.close();
    throw reason;
  }
}

/** Only Google's: Apple and Facebook want code of their own in the page, and Twitter answers no requests of browsers. */
export const phoneAccounts = settings.isStandIn || !clientId ? {} : { google: { signIn: signInWithGoogle } };
