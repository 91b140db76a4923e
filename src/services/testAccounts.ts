import { settings } from '../api/settings';
import { HttpClient } from '../platform/http';
import { SignInFailure } from '../platform/signInFailure';
import { services } from '../runtime/services';

interface TestAccount {
  id: string;
  name: string;
  email: string;
}

export async function readTestData(): Promise<{ accounts: TestAccount[]; qrCodes: string[] }> {
  const { data } = await new HttpClient().get(`${settings.service}/control/identities`);
  return data as { accounts: TestAccount[]; qrCodes: string[] };
}

let isChoosing = false;

/** Takes the place of another company's sign-in page: the tester picks an account. */
export async function chooseAccount(maker: string): Promise<TestAccount> {
  // A second press. It never gets an answer; the first one does.
  if (isChoosing) return new Promise(() => undefined);
  isChoosing = true;
  try {
    const { accounts } = await readTestData();
    return await new Promise((resolve, reject) =>
      services.alert(maker, 'Test accounts', [
        ...accounts.map((account) => ({ text: account.name, onPress: () => resolve(account) })),
        { text: 'Cancel', style: 'cancel', onPress: () => reject(new SignInFailure('cancelled')) },
      ]),
    );
  } finally {
    isChoosing = false;
  }
}
