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
];
