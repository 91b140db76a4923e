import { type TextKey, translate } from '../i18n';

/** What actions and screens put into the store when the user can't go on, in Arabic for everybody. */
export const FAILURES: Readonly<Record<string, TextKey>> = {
  'حدث خطأ!': 'failure.general',
  'حدث خطأ': 'failure.error',
  'حاول مرة اخرى !': 'failure.tryAgain',
  'حدث خطأ خلال عملية الاتصال بالخادم , من فضلك تأكد من اتصالك بالانترنت ثم حاول مرة اخرى':
    'failure.noConnection',
  'لا يوجد برنامج لك فى الوقت الحالي': 'failure.noProgram',
  'انت مشترك بالفعل , برجاء الدخول!': 'failure.alreadyRegistered',
  'هذا الحساب مُسجل من قبل': 'failure.accountTaken',
  'هذا المستخدم غير موجود': 'failure.unknownUser',
  'تم الغاء تسجيل الدخول': 'failure.cancelled',
  'حدث خطا، حاول مرة اخري': 'failure.apple',
  'حدث خطأ، برجاء المحاولة مرة اخري': 'general.error',
  'اذا واجهتك مشكلة في الدخول عبر تطبيق فيسبوك، قم باختيار الدخول فيسبوك بالإيميل أو رقم الهاتف.':
    'failure.facebook',
  'تحديث جديد': 'failure.oldVersion.title',
  'حمل الآن النسخة الجديدة من تريفونا على متجر التطبيقات للاستمتاع بالمميزات الجديدة':
    'failure.oldVersion.text',
  'تحديث الآن': 'failure.oldVersion.button',
};

/** The same in the user's language. What the service itself says stays as it is. */
export const failureWords = (text: string): string =>
  Object.hasOwn(FAILURES, text) ? translate(FAILURES[text]) : text;
