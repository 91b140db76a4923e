import { getLangFromId } from '../../helpers/texts';
import type { LanguageId } from '../../i18n/languages';
import { services } from '../../runtime/services';
import { onAppInstalled } from '../../services/appLifecycle';
import { store } from '../../store';
import { changeLanguage } from '../../store/actions/appLanguage';
import { setAlreadySelectedLang, setIsFromSelectAppLang } from '../../store/actions/setters';
import { setDataToLocalStorage } from '../../store/localStorage';

async function askForTracking(): Promise<void> {
  const isAllowed = await services.AttributionManager.requestTrackingPermission().catch(() => false);
  // If this can't be stored, the analytics treat tracking as not allowed.
  await setDataToLocalStorage('isTrackingEnabled', isAllowed).catch(() => undefined);
}

/** Applies the language chosen at the first start. The app goes on even if one of the other steps fails. */
export async function chooseLanguage(id: LanguageId, setRTL: (isRTL: boolean) => void): Promise<void> {
  await onAppInstalled().catch(services.SentryManager.logError);
  const language = getLangFromId(id);
  services.FacebookManager.event('AppLanguage', { type: `AppLang${language.toUpperCase()}` });
  store.dispatch(changeLanguage(id, false));
  store.dispatch(setAlreadySelectedLang(true));
  store.dispatch(setIsFromSelectAppLang(true));
  setRTL(language === 'ar');
  // The reminder scheduled at the installation may be in another language.
  services.CloudMessagingManager.reBuildNoSignupNotification();
  await askForTracking();
}
