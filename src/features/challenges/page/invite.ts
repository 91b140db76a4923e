import { settings } from '../../../api/settings';
import { shareText } from '../../../platform/shareText';

/** Written to the user's friends, whatever language the user reads. */
const message = () =>
  [
    'انضم معي للمنافسة في أكبر تحدي لخسارة الوزن علي تطبيق تريفونا قبل نهاية فترة التسجيل.',
    '1: قم بتحميل التطبيق من خلال الرابط:',
    `${settings.site}getapp`,
    '2:\u00a0 قم بتسجيل حساب وانضم للتحدي',
  ].join('\n');

/** Whether the user really sends it is nobody's business. */
export const onSendInvitation = (): void =>
  void shareText(message(), 'Trivona App Invitation').catch(() => undefined);
