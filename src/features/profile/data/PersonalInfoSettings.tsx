/*
 * Lays out the page for picture, name, number and body measures, while usePersonalData holds the
 * form, the draft, the open popup and the saving. Pressing an entry opens its popup, whose value
 * stays in the draft until commit takes it into the form. The bottom button then saves the form,
 * after a question about the change if the hook asks for one. Two things go their own way: the
 * weight has a popup of its own, and the mobile number is stored by another screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { METRIC_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { Covered } from '../../../ui/windows/Covered';
import { BodyValuePopup } from '../../../widgets/body';
import { WorkoutSettingsChangeModal } from '../../../widgets/popups';
import { BusyScreen } from '../../../widgets/screen';
import { BottomButton } from '../../../widgets/settings/BottomButton';
import { EndToEndBanner } from '../../auth';
import { EntryPopup } from './EntryPopup';
import { InfoEntry } from './InfoEntry';
import { MobileRow } from './MobileRow';
import { OwnPicture } from './OwnPicture';
import { RenderInput } from './RenderInput';
import { type PersonalDataState, usePersonalData } from './usePersonalData';

const { rh } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1 },
  page: { backgroundColor: COLORS.primary.white },
  form: { gap: rh(16), paddingTop: rh(16), paddingBottom: rh(24) },
  covered: { pointerEvents: 'none' },
});

/**
 * Chooses what the page's popup slot holds: nothing, a picker for one entry, or the question that
 * comes before a save.
 */
function PopupContent(state: PersonalDataState) {
  const { popup, closePopup, saveInfo } = state;
  if (!popup) return null;
  // With the two other cases excluded, popup is the name of an entry. The spread comes first so
  // that entry, onSave and onClose can't be overridden by it.
  if (popup !== 'changeInfo')
    return <EntryPopup {...state} entry={popup} onSave={() => state.commit(popup)} onClose={closePopup} />;
  // Both answers save and differ in the flag they pass. The close button calls saveInfo with
  // neither, so the changes stay unsaved in the form.
  return (
    <WorkoutSettingsChangeModal
      onCloseBtnPress={closePopup}
      onPositive={() => saveInfo(true)}
      onNegative={() => saveInfo(false)}
    />
  );
}

/** The weight uses the same popup as elsewhere, but here its value first goes into the form. */
function WeightEntry({ form, draft, updateEntry }: PersonalDataState) {
  // Kept here and not in the hook's popup, because this popup isn't shown in the page's popup
  // slot.
  const [isOpen, setOpen] = useState(false);
  // Takes the weight of the first render; a draft that changes later doesn't alter the ref.
  const step = useRef(draft.weight);
  return (
    <>
      <InfoEntry
        title={translate('Profile.Info.entries.weight')}
        value={form.weight}
        onPressed={() => setOpen(true)}
      />
      <BodyValuePopup
        id={METRIC_IDS.WEIGHT}
        isOpen={isOpen}
        known={draft.weight}
        step={step}
        onClose={() => setOpen(false)}
        onSelect={(value) => {
          setOpen(false);
          // Rounds to one decimal and turns the text back into a number: 81.44 becomes "81.4",
          // then 81.4. The third argument is passed for the weight alone. No commit follows here,
          // yet the form shows the new value at once.
          updateEntry('weight', Number(value.toFixed(1)), true);
        }}
      />
    </>
  );
}

/** Where the user changes picture, name and measures. */
export function PersonalInfoSettings({ navigation }: ScreenProps<'PersonalInfoSettings'>) {
  const state = usePersonalData(navigation);
  const { form, screen, popup, showPopup, isLeaving } = state;
  // The hook's save knows nothing of a number that another screen stored, so its success is
  // remembered here. It shares the page's success message and picks the text for it.
  const [isNumberSaved, setNumberSaved] = useState(false);
  // The saved gender, not the one in the form.
  const gender = useSelector(() => State.getUserInfo().gender);
  // The save button stands outside the scrolling page and so stays at the bottom. While the page
  // is being left, the form is covered and takes no touches, so nothing can be changed after the
  // save.
  return (
    <TrivonaView style={styles.root}>
      <BusyScreen
        {...screen}
        withKeyboardHandle
        navigation={navigation}
        title={translate('Profile.Info.title')}
        style={styles.page}
        // Otherwise loads that follow a save would darken the banner.
        disableLoading={screen.success}
        success={screen.success || isNumberSaved}
        messageText={
          isNumberSaved
            ? translate('info.mobileNumber.success', true)
            : translate('Profile.Info.successMessage')
        }
        onSuccessFinish={() => {
          // Cleared first, or the page would go on reporting success. The hook's own handler runs
          // in either case, also when just the number was saved.
          setNumberSaved(false);
          screen.onSuccessFinish();
        }}
        popup={{
          showPopup: popup !== undefined,
          togglePopup: state.closePopup,
          swipeDirection: null,
          content: <PopupContent {...state} />,
        }}
      >
        <Covered isCovered={isLeaving} style={[styles.form, isLeaving && styles.covered]}>
          <EndToEndBanner />
          <OwnPicture onChange={state.changeUserAvatarImage} />
          <RenderInput
            label={translate('Profile.EditProfile.inputs.name')}
            value={form.name}
            length={20}
            onChange={state.setName}
          />
          <RenderInput
            hasCounter
            label={translate('Profile.description')}
            value={form.description}
            length={100}
            onChange={state.setBio}
          />
          {State.enableMobile() && (
            <MobileRow navigation={navigation} onSuccess={() => setNumberSaved(true)} />
          )}
          <InfoEntry
            title={translate('Profile.Info.entries.age')}
            value={form.age}
            onPressed={() => showPopup('age')}
          />
          <InfoEntry
            title={translate('Profile.Info.entries.height')}
            value={form.height}
            onPressed={() => showPopup('height')}
          />
          <InfoEntry
            title={translate('Profile.Info.entries.fat')}
            value={form.fat}
            onPressed={() => showPopup('fat')}
          />
          <WeightEntry {...state} />
          <InfoEntry
            title={translate('Profile.Info.entries.gender')}
            value={gender && translate('Profile.Info.entries.gender', true)}
            onPressed={() => showPopup('gender')}
          />
        </Covered>
      </BusyScreen>
      <BottomButton text={translate('Profile.NS.buttons.save')} isOn={state.isChanged} onPress={state.save} />
    </TrivonaView>
  );
}
