import type { Words } from '../words';

export type LogType = 'none' | 'weight' | 'reps' | 'Time' | 'distance';

export interface Exercise {
  id: number;
  name: Words;
  log: LogType;
  /** Names of the body map, always in English. The first one is the main muscle. */
  muscles: string[];
  tools: string[];
  /** Needs the machines of a gym. */
  gym: boolean;
}

const exercise = (
  id: number,
  english: string,
  arabic: string,
  log: LogType,
  muscles: string,
  tools = 'No Equipment',
): Exercise => ({
  id,
  name: [english, arabic],
  log,
  muscles: muscles.split(', '),
  tools: tools.split(', '),
  gym: /Cable|bench|Treadmill|Stationary/i.test(tools),
});

export const EXERCISES: readonly Exercise[] = [
  exercise(71, 'Jumping jacks', 'القفز مع فتح الذراعين', 'none', 'Calves, Shoulders'),
  exercise(72, 'Arm circles', 'دوائر الذراعين', 'none', 'Shoulders, Rotator cuffs'),
  exercise(73, 'Squat', 'سكوات', 'weight', 'Quadriceps, Glutes', 'Dumbbells'),
  exercise(74, 'Lunge', 'الطعن الأمامي', 'reps', 'Quadriceps, Hamstrings'),
  exercise(75, 'Push-up', 'تمرين الضغط', 'reps', 'Chest, Triceps'),
  exercise(76, 'Shoulder press', 'ضغط الأكتاف', 'weight', 'Shoulders, Triceps', 'Dumbbells'),
  exercise(77, 'Bent-over row', 'سحب الدمبل من الانحناء', 'weight', 'Back, Biceps', 'Dumbbells'),
  exercise(78, 'Biceps curl', 'ثني الباي', 'weight', 'Biceps, Forearms', 'Dumbbells'),
  exercise(79, 'Romanian deadlift', 'الرفعة الرومانية', 'weight', 'Hamstrings, Lower Back', 'Dumbbells'),
  exercise(80, 'Goblet squat', 'سكوات الكأس', 'weight', 'Quadriceps, Adductors', 'kettlebell'),
  exercise(81, 'Plank', 'بلانك', 'Time', 'Abs, Obliques', 'Yoga mat'),
  exercise(82, 'Side plank', 'بلانك جانبي', 'Time', 'Obliques, Abs', 'Yoga mat'),
  exercise(83, 'Wall sit', 'الجلوس على الحائط', 'Time', 'Quadriceps, Glutes'),
  exercise(84, 'Hollow hold', 'ثبات القارب', 'Time', 'Abs, Quadriceps', 'Yoga mat'),
  exercise(85, 'Brisk walk', 'مشي سريع', 'distance', 'Calves, Hamstrings'),
  exercise(86, 'Easy run', 'جري خفيف', 'distance', 'Calves, Quadriceps'),
  exercise(87, 'Stair climb', 'صعود السلم', 'distance', 'Glutes, Calves'),
  exercise(88, 'Mountain climber', 'متسلق الجبال', 'reps', 'Abs, Shoulders'),
  exercise(89, 'Glute bridge', 'رفع الحوض', 'reps', 'Glutes, Hamstrings', 'Yoga mat'),
  exercise(90, 'Burpee', 'بيربي', 'reps', 'Quadriceps, Chest'),
  exercise(91, 'Crunch', 'طحن البطن', 'reps', 'Abs, Obliques', 'Yoga mat'),
  exercise(92, 'High knees', 'رفع الركبتين', 'reps', 'Quadriceps, Abs'),
  exercise(93, 'Bird dog', 'مد الذراع والرجل', 'reps', 'Lower Back, Glutes', 'Yoga mat'),
  exercise(94, 'Triceps dip', 'ديبس على الكرسي', 'reps', 'Triceps, Chest'),
  exercise(95, 'Band pull-apart', 'فتح الأستك', 'reps', 'Posterior deltoid, Trapezius', 'Resistance-band'),
  exercise(96, 'Calf raise', 'رفع السمانة', 'reps', 'Calves'),
  exercise(97, 'Cat and cow', 'تمديد القطة', 'none', 'Lower Back, Neck', 'Yoga mat'),
  exercise(98, 'Hamstring stretch', 'إطالة الخلفية', 'none', 'Hamstrings', 'Yoga mat'),
  exercise(99, 'Quad stretch', 'إطالة الفخذ الأمامي', 'none', 'Quadriceps'),
  exercise(100, "Child's pose", 'وضعية الطفل', 'none', 'Back', 'Yoga mat'),
  exercise(101, 'Bench press', 'بنش برس', 'weight', 'Chest, Triceps', 'Falt Bench, Bar'),
  exercise(102, 'Lat pulldown', 'سحب علوي', 'weight', 'Back, Biceps', 'Cable loaded gym equipment'),
  exercise(103, 'Cable fly', 'تفتيح بالكابل', 'weight', 'Chest, Shoulders', 'Cable loaded gym equipment'),
  exercise(104, 'Incline press', 'ضغط مائل', 'weight', 'Chest, Shoulders', 'Adjustable bench, Dumbbells'),
  exercise(105, 'Treadmill run', 'جري على السير', 'distance', 'Calves, Quadriceps', 'Treadmill'),
  exercise(106, 'Stationary bike', 'العجلة الثابتة', 'distance', 'Quadriceps, Calves', 'Stationary Bike'),
  exercise(107, 'Superman', 'سوبرمان', 'reps', 'Back, Lower Back', 'Yoga mat'),
  exercise(
    108,
    'Reverse snow angel',
    'فتح الذراعين على البطن',
    'reps',
    'Back, Posterior deltoid',
    'Yoga mat',
  ),
  exercise(109, 'Prone pulldown', 'سحب الذراعين على البطن', 'reps', 'Back, Trapezius', 'Yoga mat'),
  exercise(110, 'Pike push-up', 'ضغط الأكتاف بوزن الجسم', 'reps', 'Shoulders, Triceps'),
  exercise(111, 'Shoulder taps', 'لمس الكتف من البلانك', 'reps', 'Shoulders, Abs', 'Yoga mat'),
  exercise(112, 'Plank to downward dog', 'بلانك مع رفع الحوض', 'reps', 'Shoulders, Back', 'Yoga mat'),
  exercise(113, 'Knee push-up', 'ضغط على الركبتين', 'reps', 'Chest, Triceps', 'Yoga mat'),
  exercise(114, 'Wide push-up', 'ضغط واسع', 'reps', 'Chest, Shoulders'),
  exercise(115, 'Close push-up', 'ضغط ضيق', 'reps', 'Triceps, Chest'),
  exercise(116, 'Floor dip', 'ديبس على الأرض', 'reps', 'Triceps, Shoulders', 'Yoga mat'),
  exercise(117, 'Single-leg bridge', 'رفع الحوض برجل واحدة', 'reps', 'Hamstrings, Glutes', 'Yoga mat'),
  exercise(118, 'Good morning', 'انحناء الجذع للأمام', 'reps', 'Hamstrings, Lower Back'),
  exercise(119, 'Bodyweight squat', 'سكوات بوزن الجسم', 'reps', 'Quadriceps, Glutes'),
  exercise(120, 'Kettlebell row', 'سحب الكيتل بل', 'weight', 'Back, Biceps', 'kettlebell'),
  exercise(121, 'Kettlebell press', 'ضغط الأكتاف بالكيتل بل', 'weight', 'Shoulders, Triceps', 'kettlebell'),
  exercise(122, 'Kettlebell curl', 'ثني الباي بالكيتل بل', 'weight', 'Biceps, Forearms', 'kettlebell'),
  exercise(123, 'Barbell row', 'سحب البار من الانحناء', 'weight', 'Back, Biceps', 'Bar'),
  exercise(124, 'Barbell press', 'ضغط الأكتاف بالبار', 'weight', 'Shoulders, Triceps', 'Bar'),
  exercise(125, 'Barbell curl', 'ثني الباي بالبار', 'weight', 'Biceps, Forearms', 'Bar'),
  exercise(126, 'Band row', 'سحب الأستك', 'reps', 'Back, Biceps', 'Resistance-band'),
  exercise(127, 'Band press', 'ضغط الأكتاف بالأستك', 'reps', 'Shoulders, Triceps', 'Resistance-band'),
  exercise(128, 'Band curl', 'ثني الباي بالأستك', 'reps', 'Biceps, Forearms', 'Resistance-band'),
  exercise(129, 'Floor press', 'ضغط الصدر على الأرض', 'weight', 'Chest, Triceps', 'Dumbbells, Yoga mat'),
  exercise(130, 'Triceps extension', 'فرد التراي خلف الرأس', 'weight', 'Triceps', 'Dumbbells'),
  exercise(131, 'Lateral raise', 'رفرفة جانبي', 'weight', 'Shoulders', 'Dumbbells'),
];
