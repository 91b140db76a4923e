import type { UserInfo } from '../../src/api/records';
import { bodyOf, type Routes, refuse } from '../app';
import { updateInfo } from './account';
import { mobileIdentity } from './accounts';

const CODE = '1234';

export const accountRoutes: Routes = (app, { accounts, signedIn }) => {
  app.get('/api/user/me', signedIn, (c) => c.json(c.var.account.user));

  app.patch('/api/user/info', signedIn, (c) => {
    updateInfo(c.var.account, bodyOf<{ info: UserInfo }>(c).info ?? {});
    return c.json(c.var.account.user);
  });

  app.patch('/api/user/password', signedIn, (c) => {
    const { currentPassword, password } = bodyOf<{ currentPassword: string; password: string }>(c);
    const { account } = c.var;
    if (!password || account.password !== currentPassword)
      return refuse(c, 400, 'wrong_password', ['Wrong current password', 'كلمة المرور الحالية غير صحيحة']);
    account.password = password;
    return c.json({ status: true });
  });

  app.patch('/api/user/updateMobile', signedIn, (c) => {
    const { mobile, code } = bodyOf<{ mobile: string; code: string }>(c);
    const { account } = c.var;
    const identity = mobileIdentity(mobile);
    const owner = accounts.byIdentity(identity);
    if (!mobile || String(code) !== CODE) return c.json({ status: false, error: 'incorrect' });
    if (owner && owner !== account) return c.json({ status: false, error: 'already_verified' });
    account.identities = [...account.identities.filter((one) => !one.startsWith('mobile:')), identity];
    updateInfo(account, { mobile });
    return c.json({ status: true });
  });

  app.delete('/api/user/delete', signedIn, (c) => {
    accounts.remove(c.var.account);
    return c.json({ status: true });
  });

  app.post('/api/user/rate_app', signedIn, (c) => {
    const rate = Number(bodyOf<{ rate: string }>(c).rate);
    updateInfo(c.var.account, { application_rate: rate });
    return c.json({ rate });
  });

  app.post('/api/user/send_message', (c) => c.json({ status: true }));
};
