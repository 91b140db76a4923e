/** In the form that the partner's service expects. */
export interface Governorate {
  /**
   * A string, although it is made from a number; the whole record is sent as the city in the
   * answer.
   */
  id: string;
  governorate_name_ar: string;
  governorate_name_en: string;
}

/**
 * The order counts, because the ids are derived from it: a new entry has to go to the end, or the
 * ids of those after it shift.
 */
const NAMES: readonly [arabic: string, english: string][] = [
  ['القاهرة', 'Cairo'],
  ['الجيزة', 'Giza'],
  ['الأسكندرية', 'Alexandria'],
  ['الدقهلية', 'Dakahlia'],
  ['البحر الأحمر', 'Red Sea'],
  ['البحيرة', 'Beheira'],
  ['الفيوم', 'Fayoum'],
  ['الغربية', 'Gharbiya'],
  ['الإسماعلية', 'Ismailia'],
  ['المنوفية', 'Menofia'],
  ['المنيا', 'Minya'],
  ['القليوبية', 'Qaliubiya'],
  ['الوادي الجديد', 'New Valley'],
  ['السويس', 'Suez'],
  ['اسوان', 'Aswan'],
  ['اسيوط', 'Assiut'],
  ['بني سويف', 'Beni Suef'],
  ['بورسعيد', 'Port Said'],
  ['دمياط', 'Damietta'],
  ['الشرقية', 'Sharkia'],
  ['جنوب سيناء', 'South Sinai'],
  ['كفر الشيخ', 'Kafr Al sheikh'],
  ['مطروح', 'Matrouh'],
  ['الأقصر', 'Luxor'],
  ['قنا', 'Qena'],
  ['شمال سيناء', 'North Sinai'],
  ['سوهاج', 'Sohag'],
];

/**
 * Ids start at 1 while places start at 0, so 'Cairo' at place 0 gets '1' and 'Sohag' at place 26
 * gets '27'.
 */
export const GOVERNORATES: readonly Governorate[] = NAMES.map(([arabic, english], place) => ({
  id: String(place + 1),
  governorate_name_ar: arabic,
  governorate_name_en: english,
}));
