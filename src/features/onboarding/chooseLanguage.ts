import { getLangFromId } from '../../helpers/texts';
import type { LanguageId } from '../../i18n/languages';
import { services } from '../../runtime/services';
import { onAppInstalled } from '../../services/appLifecycle';
import { store } from '../../store';
import { changeLanguage } from '../../store/actions/appLanguage';
import { quietly } from '../../store/actions/protocol';
import { setAlreadySelectedLang, setIsFromSelectAppLang } from '../../store/actions/setters';
import { setDataToLocalStorage } from '../../store/localStorage';

async function askForTracking(): Promise<void> {
  const { AttributionManager, FacebookManager } = services;
  const isAllowed = await AttributionManager.requestTrackingPermission().catch(() => false);
  quietly(() => FacebookManager.setAdvertiserTrackingEnabled(isAllowed));
  // Without the note the analytics count it as not allowed.
  await setDataToLocalStorage('isTrackingEnabled', isAllowed).catch(() => undefined);
}

/** Applies the language of the first start. Whatever else fails, the app goes on. */
export async function chooseLanguage(id: LanguageId, setRTL: (isRTL: boolean) => void): Promise<void> {
  await onAppInstalled().catch(services.SentryManager.logError);
  const language = getLangFromId(id);
  services.FacebookManager.event('AppLanguage', { type: `AppLang${language.toUpperCase()}` });
  store.dispatch(changeLanguage(id, false));
  store.dispatch(setAlreadySelectedLang(true));
  store.dispatch(setIsFromSelectAppLang(true));
  setRTL(language === 'ar');
  // The one that came with the install may speak another language.
  services.CloudMessagingManager.reBuildNoSignupNotification();
  await askForTracking();
}
