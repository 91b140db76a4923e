import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetStore } from '../../../store/testing';
import { ThemeProvider, WindowHost } from '../../../ui';
import { AuthNumber, type AuthNumberProps } from './AuthNumber';
import { findCountry, formatMobile, isValidNumberForRegion, toEnDigit } from './phoneHelpers';

const setNumber = jest.fn();
const onPress = jest.fn();

function open(ipcountry?: string, props: Partial<AuthNumberProps> = {}) {
  jest.clearAllMocks();
  const store = resetStore({ appState: { startupdata: { ipcountry } } });
  render(
    <Provider store={store}>
      <ThemeProvider>
        <WindowHost>
          <AuthNumber setNumber={setNumber} onPress={onPress} actionTitle="Go" {...props} />
        </WindowHost>
      </ThemeProvider>
    </Provider>,
  );
}

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('ادخل رقم الهاتف'), text);
const pick = (name: string) => {
  fireEvent.press(screen.getByLabelText(/اختيار الدولة/));
  fireEvent.press(screen.getByText(name));
};
const button = () => screen.getByRole('button', { name: 'Go' });
const WRONG = 'ادخل رقم صحيح';

it.each([
  ['the zero before it goes in Egypt', 'EG', '', '01001234567', '201001234567'],
  ['and needn’t be typed', 'EG', '', '1001234567', '201001234567'],
  ['no country known counts as Egypt', undefined, '', '01001234567', '201001234567'],
  ['Arabic digits stay for the screens', 'EG', '', '٠١٠٠١٢٣٤٥٦٧', '20١٠٠١٢٣٤٥٦٧'],
  ['elsewhere the zero stays, whatever country is picked', 'SA', 'مصر', '01001234567', '2001001234567'],
  ['the first country for one without codes', 'AE', '', '501234567', '966501234567'],
  ['pasted in international form', 'SA', '', '+20 100 123 4567', '201001234567'],
  ['pasted with 00', 'EG', '', '00966501234567', '966501234567'],
])('%s', (_name, ipcountry, country, typed, number) => {
  open(ipcountry);
  if (country) pick(country);
  expect(button()).toBeDisabled();
  type(typed);
  expect(setNumber).toHaveBeenLastCalledWith(number);
  expect(screen.queryByText(WRONG)).toBeNull();
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('says that a number is wrong, but not of an empty field, and follows the country', () => {
  open('EG');
  expect(screen.queryByText(WRONG)).toBeNull();
  type('501234567');
  screen.getByText(WRONG);
  expect(button()).toBeDisabled();
  pick('السعودية');
  expect(setNumber).toHaveBeenLastCalledWith('966501234567');
  expect(button()).toBeEnabled();
  type('');
  expect(setNumber).toHaveBeenLastCalledWith('');
  expect(screen.queryByText(WRONG)).toBeNull();
  expect(button()).toBeDisabled();
});

it('shows the number that it is given, and waits while the screen is busy', () => {
  open('EG', { number: '201001234567', loading: true });
  screen.getByDisplayValue('1001234567');
  expect(button()).toBeDisabled();
});

it('finds the country of a number', () => {
  const regionOf = (...args: [unknown?]) => findCountry(...args)?.region;
  resetStore({ appState: { user: { info: {} } } });
  expect(['+201001234567', '00201001234567', '966501234567', '4915112345'].map((n) => regionOf(n))).toEqual([
    'EG',
    'EG',
    'SA',
    undefined,
  ]);
  expect(regionOf()).toBeUndefined();
  resetStore({ appState: { user: { info: { mobile: '966501234567' } } } });
  expect(regionOf()).toBe('SA');
});

it.each([
  ['01001234567', 'EG', true],
  ['+201001234567', 'EG', true],
  ['01001234567', 'SA', false],
  // A digit is missing.
  ['0100123456', 'EG', false],
  ['123', 'EG', false],
  ['', 'EG', false],
])('%s in %s: %s', async (number, region, isValid) => {
  expect(await isValidNumberForRegion(number, region)).toBe(isValid);
});

it('writes numbers as the service keeps them', () => {
  expect(toEnDigit('٠١٢۳')).toBe('0123');
  expect(toEnDigit('١٫٥')).toBe('1٫5');
  expect(toEnDigit(undefined)).toBeUndefined();
  expect(formatMobile('+٢٠ 100\t123 4567')).toBe('201001234567');
  expect(formatMobile()).toBe('');
});
