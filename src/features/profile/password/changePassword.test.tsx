/*
 * Runs the password screens against a test service, from the login screen to the new password and
 * back. The labels and messages are the Arabic ones that users see, so the tests find fields by
 * their label and check errors by their text. They cover the reset by code, the change by a
 * signed-in member, and leaving the form while an error is shown or a request is under way. The
 * fake clock lets them wait out delays.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { turnReader } from '../../../ui/testing';
import { press, sent, service, type, wait } from '../../../widgets/screen/testing';
import { open, shown, stack } from '../../auth/testing';

// On a machine without a cache, the first screens take long to load.
jest.setTimeout(30_000);

beforeEach(() => {
  fakeTime();
});
afterEach(() => {
  jest.useRealTimers();
});

const CODE = 'من فضلك قم بإدخال الكود المكون من ٤ ارقام';
const EMAIL = 'الايميل';
const CURRENT = 'كلمة المرور الحالية';
const NEW = 'كلمة المرور الجديدة';
const AGAIN = 'تأكيد كلمة المرور الجديدة';
const CHANGED = 'كلمة المرور اتغيرت';
const INCOMPLETE = 'يجب ملء جميع البيانات بشكل صحيح';
const DIFFERENT = 'كلمة المرور الجديدة وتأكيدها لازم يكونوا زي بعض';
const SHORT = 'كلمة المرور لازم تكون ٨ حروف أو أرقام على الأقل';
const LOST = /ممكن كلمة المرور تكون اتغيرت/;

const send = () => press('إرسال الكود');
const change = () => press('تغيير كلمة المرور');
const textIn = (label: string) => screen.getByLabelText(label).props.value;

/**
 * Fills the fields one after another in the order of the keys, each found by its label.
 */
async function fill(texts: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(texts)) await type(label, text);
}

it('who has forgotten the password sets a new one by code, and signs in with it', async () => {
  const EGYPT = { startupdata: { ipcountry: 'EG', features: ['mobile_reg'] } };
  await open('Login', { showLoginWithEmail: true }, EGYPT);
  await press('نسيت كلمة المرور؟', 1000);
  await send();
  screen.getByText(INCOMPLETE);
  await type(EMAIL, 'sara@example');
  await send();
  screen.getByText('الايميل غير صحيح');
  // Neither the empty nor the malformed address may reach the service, since both faults are found
  // in the form.
  expect(sent()).toEqual([]);
  await type(EMAIL, 'nobody@example.com');
  await send();
  screen.getByText('هذا البريد الإلكتروني غير مسجل');
  // The space at the end imitates a keyboard's completion. The route must get the address without
  // it, while the field keeps it, as checked after the way back.
  await type(EMAIL, 'sara@example.com ');
  await send();
  expect(shown()).toEqual(['RegisterVerify', { email: 'sara@example.com', resetPassword: true }]);

  // A wrong code is only refused together with the new password. The back button leads to a new code.
  await type(CODE, '9999');
  await press('اعادة تعيين كلمة السر');
  await fill({ [NEW]: 'changed1', [AGAIN]: 'changed1' });
  await change();
  screen.getByText('الكود غير صحيح');
  // A refusal must not empty the fields, or the user would have to type the password again.
  expect(textIn(NEW)).toBe('changed1');
  await press('رجوع');
  expect(screen.queryByText('الكود غير صحيح')).toBeNull();
  expect(textIn(EMAIL)).toBe('sara@example.com ');
  await send();
  // The same digits as 1234, written in Arabic numerals, must be accepted as the code.
  await type(CODE, '١٢٣٤');
  await press('اعادة تعيين كلمة السر');
  await fill({ [NEW]: 'changed1', [AGAIN]: 'changed1' });
  await change();
  // Nothing of the reset may be left under Login, so that the back button can't return to a used
  // code.
  expect(stack()).toEqual(['Login']);
  expect(shown()[1]).toEqual({ showLoginWithEmail: true });

  await fill({ [EMAIL]: 'sara@example.com', 'كلمة المرور': 'changed1' });
  await press('دخول');
  expect(stack()).toEqual(['Tabbed']);
});

describe('a member changes the password', () => {
  const openForm = () => open('ChangePassword', {}, { ac: service.tokenOf('member'), user: { id: 1 } });

  it('and hears at each try what is wrong', async () => {
    turnReader(true);
    await openForm();
    await fill({ [CURRENT]: 'trivona1', [NEW]: 'changed1', [AGAIN]: 'changed2' });
    const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
    // Forgets what was announced while the form opened and was filled, so that the counts below
    // start from zero.
    say.mockClear();
    for (const count of [1, 2]) {
      await change();
      await wait(1000);
      // The same error must be read out again at the second try: one announcement after the first
      // press, two after the second. An error text that merely stayed the same would be silent.
      expect(say.mock.calls.map(([text]) => text)).toEqual(Array(count).fill(DIFFERENT));
    }
    turnReader(false);
  });

  // Each case has exactly one kind of fault to report: a missing field, passwords that differ only
  // in case, or one of seven characters. None of them may send a request.
  it.each([
    [{ [NEW]: 'a', [AGAIN]: 'b' }, INCOMPLETE],
    [{ [CURRENT]: 'a', [NEW]: 'b' }, INCOMPLETE],
    [{ [CURRENT]: 'trivona1', [NEW]: 'b', [AGAIN]: 'B' }, DIFFERENT],
    [{ [CURRENT]: 'trivona1', [NEW]: 'seven77', [AGAIN]: 'seven77' }, SHORT],
  ])('%j: %s', async (texts, text) => {
    await openForm();
    await fill(texts as Record<string, string>);
    await change();
    screen.getByText(text);
    expect(sent()).toEqual([]);
  });

  it('after a refusal and a lost request, and only once', async () => {
    await openForm();
    await fill({ [CURRENT]: 'wrong', [NEW]: 'changed1', [AGAIN]: 'changed1' });
    await change();
    screen.getByText('كلمة المرور الحالية غير صحيحة');
    await type(CURRENT, 'trivona1');
    // Drops only the next request, so the try after it gets through.
    service.fault({ path: '/api/user/password', drop: true, times: 1 });
    await change();
    screen.getByText(LOST);
    expect(screen.queryByText(CHANGED)).toBeNull();

    // The second press comes before the first request has been answered, so it must be ignored.
    const button = screen.getByText('تغيير كلمة المرور');
    fireEvent.press(button);
    fireEvent.press(button);
    await wait();
    screen.getByText(CHANGED);
    expect(screen.queryByRole('alert')).toBeNull();
    expect([CURRENT, NEW, AGAIN].map(textIn)).toEqual(['', '', '']);
    expect(stack()).toEqual(['Start', 'ChangePassword']);
    // One request was refused, one was lost, and the two quick presses made a single one: 1 + 1 +
    // 1 = 3.
    expect(sent()).toHaveLength(3);
  });
});

it('leaving takes the error away, and what is still under way leads nowhere', async () => {
  const params = { resetWithCode: true, email: 'sara@example.com', code: '1234' };
  await open('ChangePassword', params);
  await fill({ [NEW]: 'changed1', [AGAIN]: 'changed1' });
  service.fault({ path: '/api/user/password_by_code', drop: true, times: 1 });
  await change();
  screen.getByText(LOST);
  await press('رجوع');
  // The error lives in the store, which other forms show too, so closing this form has to clear
  // it.
  expect(State.getError()).toBe('');
  screen.unmount();

  await open('ChangePassword', params);
  await fill({ [NEW]: 'changed1', [AGAIN]: 'changed1' });
  // The answer comes five seconds later, which leaves time to close the form first.
  service.fault({ path: '/api/user/password_by_code', delay: 5000 });
  await change();
  // Leaves the screen as a link would. The busy overlay would catch a real touch.
  fireEvent.press(screen.getByLabelText('رجوع', { includeHiddenElements: true }));
  await wait(5000);
  expect(State.getBusy()).toBe(false);
  // The late success must not reset the stack to Login, because the form that asked for it is
  // closed.
  expect(stack()).toEqual(['Start']);
});
