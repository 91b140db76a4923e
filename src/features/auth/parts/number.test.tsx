import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetStore } from '../../../store/testing';
import { ThemeProvider, WindowHost } from '../../../ui';
import { AuthNumber, type AuthNumberProps } from './AuthNumber';
import { findCountry, formatMobile, isValidNumberForRegion, numberFrom, toEnDigit } from './phoneHelpers';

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

describe.each([['EG'], ['SA'], [undefined], ['AE']])('started in %s', (ipcountry) => {
  it.each([
    ['مصر', '01001234567', '201001234567'],
    ['مصر', '1001234567', '201001234567'],
    ['مصر', '0100 123 4567', '201001234567'],
    // Arabic digits stay: the screens that use the field convert them.
    ['مصر', '٠١٠٠١٢٣٤٥٦٧', '20١٠٠١٢٣٤٥٦٧'],
    ['مصر', '+20 100 123 4567', '201001234567'],
    ['مصر', '+20 (0)100 123 4567', '201001234567'],
    ['مصر', '00201001234567', '201001234567'],
    ['مصر', '+966 55 123 4567', '966551234567'],
    ['السعودية', '0551234567', '966551234567'],
    ['السعودية', '551234567', '966551234567'],
    ['السعودية', '055 123 4567', '966551234567'],
    ['السعودية', '٠٥٥١٢٣٤٥٦٧', '966٥٥١٢٣٤٥٦٧'],
    ['السعودية', '+966 55 123 4567', '966551234567'],
    ['السعودية', '+966 (0)55 123 4567', '966551234567'],
    ['السعودية', '00966551234567', '966551234567'],
    ['السعودية', '٠٠٢٠١٠٠١٢٣٤٥٦٧', '201001234567'],
  ])('%s, %s: %s', (country, typed, number) => {
    open(ipcountry);
    pick(country);
    expect(button()).toBeDisabled();
    type(typed);
    expect(setNumber).toHaveBeenLastCalledWith(number);
    expect(screen.queryByText(WRONG)).toBeNull();
    fireEvent.press(button());
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

it.each([
  ['EG', '201'],
  ['SA', '9661'],
  // A country without codes gets the first one of the list, an unknown country gets Egypt.
  ['AE', '9661'],
  [undefined, '201'],
])('begins in %s with the number %s', (ipcountry, number) => {
  open(ipcountry);
  type('1');
  expect(setNumber).toHaveBeenLastCalledWith(number);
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

it.each([
  ['01001234567', 'eg', '201001234567'],
  ['+20 ١٠٠ ١٢٣ ٤٥٦٧', 'EG', '201001234567'],
  ['055-123-4567', 'SA', '966551234567'],
  // For other countries, only spaces and "+" are removed.
  ['050 123 4567', 'AE', '0501234567'],
  ['+971 50 123 4567', '', '971501234567'],
])('%s, typed in "%s", is %s for the service', (typed, region, number) => {
  expect(numberFrom(typed, region)).toBe(number);
});
