import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../../../api/metricIds';
import { ageOf } from '../../../helpers/age';
import { renewOwnPicture } from '../../../helpers/ownPicture';
import { translate } from '../../../i18n';
import { dayOf } from '../../../platform/dates';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { logMeasures } from '../../../services/body';
import {
  changeUserAvatar,
  forgetRepeats,
  loadSubs,
  replanMeals,
  updateUserInfo_async,
} from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { settleWheels } from '../../../ui';
import type { Picture } from '../../../widgets/pictures';
import { useSaving } from '../useSaving';
import { type Entry, isShownChange, type PersonalData, shownValue, storedData, toSend } from './personalData';

/** Milliseconds, long enough to read the banner. */
const RETURN_MS = 2200;

/** What the page's popup shows: a value to pick, or the question about the meals. */
export type PopupKind = Exclude<Entry, 'weight'> | 'changeInfo';

/** The data goes through three steps: picked in a popup (`draft`), filled into the form (`form`), saved. */
export function usePersonalData(navigation: ScreenProps<'PersonalInfoSettings'>['navigation']) {
  const [data, setData] = useState(() => {
    const stored = storedData();
    return { form: stored, draft: stored };
  });
  const latest = useRef(data);
  /** The form as it was last saved. */
  const saved = useRef(data.form);
  /** The fields that the user has filled in since the last save, even with the same value as before. */
  const filled = useRef(new Set<string>());
  const isMeasured = () => filled.current.has('weight') || filled.current.has('fat');
  const isBioEdited = useRef(false);
  const [isChanged, setChanged] = useState(false);
  const [popup, setPopup] = useState<PopupKind>();
  const [isLeaving, setLeaving] = useState(false);
  const { save, screen } = useSaving();

  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => {
      setLeaving(false);
      if (navigation.isFocused()) navigation.popTo('Tabbed');
    }, RETURN_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, navigation]);

  const info = useSelector(({ appState }: RootState) => appState.user?.info);
  // The profile may be loaded while the page is open. Fields that the user hasn't changed take over its values.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each profile
  useEffect(() => {
    const { form, draft } = latest.current;
    const isLeft = (field: string) =>
      !filled.current.has(field) && draft[field as keyof PersonalData] === form[field as keyof PersonalData];
    const news = Object.fromEntries(Object.entries(storedData()).filter(([field]) => isLeft(field)));
    saved.current = { ...saved.current, ...news };
    latest.current = { form: { ...form, ...news }, draft: { ...draft, ...news } };
    setData(latest.current);
  }, [info]);

  function change(changes: Partial<PersonalData>, isForForm = true): void {
    const { form, draft } = latest.current;
    if (isForForm) for (const field of Object.keys(changes)) filled.current.add(field);
    latest.current = {
      form: isForForm ? { ...form, ...changes } : form,
      draft: { ...draft, ...changes },
    };
    setData(latest.current);
  }

  /** For the age, `value` is the birth date. It only goes into the form if `commits` is true. */
  function updateEntry(entry: Entry, value: Date | number | string, commits = false): void {
    const changes = entry === 'age' ? { birthDate: dayOf(value), age: ageOf(value) } : { [entry]: value };
    change(changes, commits);
    if (!commits) return;
    setPopup(undefined);
    setChanged(true);
  }

  /** Weight and body fat are saved by `logMeasures`, which also reports them as measurements. */
  function send(areMealsNew: boolean) {
    const { form } = latest.current;
    const info = toSend(form, filled.current);
    if (!isMeasured()) return updateUserInfo_async(info, loadSubs(false));
    const values = {
      ...(filled.current.has('fat') && { [METRIC_IDS.FAT]: form.fat }),
      ...(filled.current.has('weight') && { [METRIC_IDS.WEIGHT]: form.weight }),
    };
    const reload = areMealsNew ? replanMeals('pinfo_changeweight') : loadSubs(false);
    return () => logMeasures(values, { info, reload });
  }

  async function saveInfo(areMealsNew = false): Promise<void> {
    setPopup(undefined);
    Keyboard.dismiss();
    const { form } = latest.current;
    const hasMeasures = isMeasured();
    if (!(await save(send(areMealsNew)))) return;
    filled.current.clear();
    if (hasMeasures) root.dispatch(forgetRepeats(!areMealsNew));
    services.FacebookManager.event('Edit_info');
    if (isBioEdited.current) services.FacebookManager.event('editbio');
    isBioEdited.current = false;
    setChanged(false);
    // After a question about the meals, the screen stays open: the user may want to see the new values.
    if (!hasMeasures) setLeaving(isShownChange(saved.current, form));
    saved.current = form;
  }

  async function changeUserAvatarImage({ data: picture }: Picture): Promise<void> {
    const isUploaded = await root.dispatch(changeUserAvatar(picture));
    renewOwnPicture();
    services.FacebookManager.event('Uploadphoto', { type: 'Profilepicture' });
    if (!isUploaded)
      services.alert(translate('failure.error'), translate('Profile.Info.pictureFailed', true));
  }

  return {
    ...data,
    isChanged,
    isLeaving,
    screen,
    popup,
    showPopup: setPopup,
    closePopup: () => setPopup(undefined),
    updateEntry,
    /** Puts the value that the popup shows into the form. */
    commit(entry: Entry): void {
      settleWheels();
      updateEntry(entry, shownValue(entry, latest.current.draft), true);
    },
    setName(name: string): void {
      change({ name });
      setChanged(true);
    },
    setBio(description: string): void {
      change({ description });
      isBioEdited.current = true;
      setChanged(true);
    },
    /** If weight or body fat was filled in, asks about the meals first. */
    save(): void {
      const { name } = latest.current.form;
      // An account that never had a name may go without one.
      if (name !== undefined && !name.trim()) services.alert(translate('Profile.Info.nameMissing', true));
      else if (isMeasured()) setPopup('changeInfo');
      else void saveInfo();
    },
    saveInfo,
    changeUserAvatarImage,
  };
}

export type PersonalDataState = ReturnType<typeof usePersonalData>;
