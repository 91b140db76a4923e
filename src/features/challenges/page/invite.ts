import { settings } from '../../../api/settings';

/** Always in Arabic, because the user's friends read it. */
const message = () =>
  [
    'انضم معي للمنافسة في أكبر تحدي لخسارة الوزن علي تطبيق تريفونا قبل نهاية فترة التسجيل.',
    '1: قم بتحميل التطبيق من خلال الرابط:',
    `${settings.site}getapp`,
    '2:\u00a0 قم بتسجيل حساب وانضم للتحدي',
  ].join('\n');

export const writeInvitation = async () => ({ message: message() });
