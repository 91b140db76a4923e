import { useEffect, useRef, useState } from 'react';
import { type Language, loadLanguage } from '../../../i18n';
import { ENGLISH } from '../../../i18n/languages';
import { direction } from '../../../platform/direction';
import { services } from '../../../runtime/services';
import { changeLanguage } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

/** Milliseconds, long enough to see the mark move. */
const POPUP_CLOSES_AFTER = 250;
const RESTARTS_AFTER = 2000;

/** Outside the component: the app also restarts if the user has left the screen. */
let restart: ReturnType<typeof setTimeout> | undefined;

function apply({ id, type }: Language): void {
  root.dispatch(changeLanguage(id));
  direction.force(id !== ENGLISH);
  clearTimeout(restart);
  restart = setTimeout(() => void direction.restart().catch(services.SentryManager.logError), RESTARTS_AFTER);
  services.FacebookManager.event('LanguageChange', { type });
}

/**
 * The popup for the app's language. A choice shows at once. It also restarts the app, because the layout may change its
 * direction.
 */
export function useLanguageChoice() {
  const [isOpen, setOpen] = useState(false);
  const [isChanged, setChanged] = useState(false);
  const [selectedId, setSelectedId] = useState(State.getSelectedLanguage);
  const wanted = useRef(selectedId);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(closing.current);
      wanted.current = State.getSelectedLanguage();
    },
    [],
  );

  function mark(id: typeof selectedId): void {
    wanted.current = id;
    setSelectedId(id);
  }

  async function choose(language: Language): Promise<void> {
    const { id } = language;
    mark(id);
    if (id === State.getSelectedLanguage()) return;
    // Browsers may have to download the texts. Until then, the user can choose another language.
    await loadLanguage(id);
    if (wanted.current !== id || id === State.getSelectedLanguage()) return;
    apply(language);
    closing.current = setTimeout(() => {
      setOpen(false);
      setChanged(true);
    }, POPUP_CLOSES_AFTER);
  }

  function toggle(): void {
    // If the popup is closed before the texts have loaded, nothing has been chosen.
    mark(State.getSelectedLanguage());
    setOpen(!isOpen);
  }

  return { isOpen, toggle, selectedId, choose, isChanged, endChanged: () => setChanged(false) };
}
