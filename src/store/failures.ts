/**
 * The failure texts as actions and screens put them into the store, always in Arabic. `failureWords` finds the text to
 * show by the key "failure.‹name›".
 */
export const failures = {
  general: 'حدث خطأ!',
  error: 'حدث خطأ',
  tryAgain: 'حاول مرة اخرى !',
  noConnection: 'حدث خطأ خلال عملية الاتصال بالخادم , من فضلك تأكد من اتصالك بالانترنت ثم حاول مرة اخرى',
  outOfOrder: 'حدثت مشكلة لدينا. يرجى المحاولة مرة أخرى بعد قليل.',
  noProgram: 'لا يوجد برنامج لك فى الوقت الحالي',
  noNewMeals: 'حُفظت اختياراتك، لكن وجباتك الجديدة لم تصل بعد.',
  noGift: 'حدث خطأ لم يتم تفعيل الهدية',
  alreadyRegistered: 'انت مشترك بالفعل , برجاء الدخول!',
  accountTaken: 'هذا الحساب مُسجل من قبل',
  unknownUser: 'هذا المستخدم غير موجود',
  cancelled: 'تم الغاء تسجيل الدخول',
  apple: 'حدث خطا، حاول مرة اخري',
  facebook: 'اذا واجهتك مشكلة في الدخول عبر تطبيق فيسبوك، قم باختيار الدخول فيسبوك بالإيميل أو رقم الهاتف.',
  twitter: 'حدث خطأ، برجاء المحاولة مرة اخري',
  'oldVersion.title': 'تحديث جديد',
  'oldVersion.text': 'حمل الآن النسخة الجديدة من تريفونا على متجر التطبيقات للاستمتاع بالمميزات الجديدة',
  'oldVersion.button': 'تحديث الآن',
} as const;
