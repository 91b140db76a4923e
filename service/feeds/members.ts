import type { Gender } from '../content/drawing/people';
import type { Words } from '../words';

export interface Member {
  id: number;
  name: Words;
  gender: Gender;
  levelId: number;
  about: Words;
}

const member = (
  id: number,
  english: string,
  arabic: string,
  gender: Gender,
  levelId: number,
  about: Words = ['', ''],
): Member => ({ id, name: [english, arabic], gender, levelId, about });

/** The other people of the community; nobody can sign in as one of them. */
export const MEMBERS: readonly Member[] = [
  member(201, 'Ali Omar', 'علي عمر', 'male', 4, ['Running every morning', 'بجري كل يوم الصبح']),
  member(202, 'Mona Hassan', 'منى حسن', 'female', 3, [
    'Mother of two, stronger every week',
    'أم لطفلين وأقوى كل أسبوع',
  ]),
  member(203, 'Youssef Adel', 'يوسف عادل', 'male', 2),
  member(204, 'Heba Mostafa', 'هبة مصطفى', 'female', 6, [
    'Six kilos down, four to go',
    'نزلت ستة كيلو وباقي أربعة',
  ]),
  member(205, 'Karim Nabil', 'كريم نبيل', 'male', 5),
  member(206, 'Nourhan Sami', 'نورهان سامي', 'female', 2),
  member(207, 'Mahmoud Fathy', 'محمود فتحي', 'male', 3, ['Home workouts only', 'تمارين البيت فقط']),
  member(208, 'Salma Tarek', 'سلمى طارق', 'female', 4),
  member(209, 'Omar Khaled', 'عمر خالد', 'male', 1),
];

/** Members who take part in challenges, but write no posts or comments. */
export const QUIET_MEMBERS: readonly Member[] = [
  member(210, 'Abdelrahman Elsayed', 'عبد الرحمن السيد', 'male', 1),
  member(211, 'Dina Magdy', 'دينا مجدي', 'female', 2),
];

/** The member whose posts speak for the service. */
export const MODERATOR = 209;

export const memberById = (id: number): Member | undefined =>
  [...MEMBERS, ...QUIET_MEMBERS].find((one) => one.id === id);
