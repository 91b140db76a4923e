/*
 * Types into the editor rows as a user would and checks what reaches `onFinish`. Each case goes
 * through `AddRecord`, so the choice of editor by type is tested along with it. `show` passes no
 * `onDelete` or `canDelete`, so the rows have no delete button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { resetStore } from '../../../store/testing';
import { ThemeProvider } from '../../../ui';
import { AddRecord } from './AddRecord';

/**
 * Finds the fields by the label that `EditorRow` builds from set number and unit. Calling it anew
 * gives the fields as they are after the latest render.
 */
const fields = () => screen.getAllByLabelText(/^Set 1, /);

function show(type: string, value?: object) {
  resetStore({ appState: { selectedLanguage: 3, appLang: 'en' } });
  const onFinish = jest.fn();
  const onEdit = jest.fn();
  render(<AddRecord type={type} setNumber={1} value={value} onFinish={onFinish} onEdit={onEdit} />, {
    wrapper: ThemeProvider,
  });
  return { onFinish, onEdit };
}

// Arabic digits and decimal signs arrive as plain ones, and a comma counts as a decimal point in
// "22,5" but is dropped from a whole number: "1,2" gives 12. The type 'none' ends up in the editor
// for repetitions.
test.each([
  ['weight', ['12', '12.5'], { sets: '12', weightValue: '12.5', isFinished: true }],
  ['weight', ['١٢', '١٢٫٥'], { sets: '12', weightValue: '12.5', isFinished: true }],
  ['weight', ['12', '1234'], { sets: '12', weightValue: '', isFinished: false }],
  ['weight', ['12', '12.'], { sets: '12', weightValue: '', isFinished: false }],
  ['weight', ['12', '22,5'], { sets: '12', weightValue: '22.5', isFinished: true }],
  ['weight', ['١٢', '٢٢،٥'], { sets: '12', weightValue: '22.5', isFinished: true }],
  ['weight', ['12', '0,5'], { sets: '12', weightValue: '0.5', isFinished: true }],
  ['weight', ['1,2', '1,234'], { sets: '12', weightValue: '', isFinished: false }],
  ['weight', ['', '40'], { sets: '', weightValue: '40', isFinished: false }],
  ['time', ['3', ''], { mins: '3', secs: '', isFinished: true }],
  ['distance', ['', '075'], { mins: '', secs: '75', isFinished: true }],
  ['reps', ['٠٧'], { sets: '7', isFinished: true }],
  ['reps', ['1.'], { sets: '1', isFinished: true }],
  ['none', ['.'], { sets: '', isFinished: false }],
])('%s fields with %j report %j', (type, texts, value) => {
  const { onFinish } = show(type);
  texts.forEach((text, place) => {
    fireEvent.changeText(fields()[place], text);
  });
  expect(onFinish).toHaveBeenLastCalledWith(expect.objectContaining(value));
});

test('the unit takes the form that belongs to the number in its field', () => {
  show('reps', { sets: 1 });
  expect(screen.getByText('rep')).toBeTruthy();
  fireEvent.changeText(fields()[0], '12');
  expect(screen.getByText('reps')).toBeTruthy();
});

test('a weight that is none stays in its field, and counts no more', () => {
  const { onFinish, onEdit } = show('weight', { sets: 12, weightValue: '40' });
  expect(onFinish).toHaveBeenLastCalledWith(expect.objectContaining({ sets: '12', isFinished: true }));
  fireEvent.changeText(fields()[1], '4000');
  fireEvent.changeText(fields()[1], '40000');
  expect(fields()[1].props.value).toBe('40000');
  expect(onEdit).toHaveBeenCalledTimes(2);
  // One report after mounting and one for "4000", which empties the weight. "40000" leaves it
  // empty, so the texts are unchanged and no third report follows, though `onEdit` has run twice.
  expect(onFinish).toHaveBeenCalledTimes(2);
  expect(onFinish).toHaveBeenLastCalledWith(expect.objectContaining({ weightValue: '', isFinished: false }));
});
