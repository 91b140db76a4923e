import type { ContentPath } from './user';

/** Laid out by weekday: Saturday is day 1, Friday day 7. */
export interface NutritionPlan {
  weeks?: number;
  expire_date?: string;
  /** The shopping list. If it is filled, it replaces the older `shopping_list`. */
  cart?: Cart;
  shopping_list?: ShoppingWeeks;
  schedule?: NutritionDay[];
  /** Set by the app: the first day of the plan's week, "YYYY-MM-DD". Older versions have stored plans without it. */
  saturday?: string;
}

/** Items by category. */
export type Cart = Record<string, ShoppingItem[]>;

export interface ShoppingItem {
  name: string;
  amount?: number | string;
  unit: string;
  replaces?: ShoppingItem[] | null;
}

/** Items by week, from 1, and category. */
export type ShoppingWeeks = Record<string, Record<string, WeighedItem[] | null>>;

export interface WeighedItem {
  name: string;
  cat?: string;
  /** Factor for the weights of the alternatives. */
  total?: number;
  /** Grams. */
  totalWeight?: number;
  /** An alternative without an amount has the weight "NaN". */
  replaces?: { replaces?: { name: string; weight?: string | number }[] };
}

export interface NutritionDay {
  day: number;
  week: number;
  title?: string;
  notes?: string;
  sections?: MealSection[];
}

export const MEAL_IDS = {
  breakfast: 34,
  snack: 55,
  /** Set by the app, so that the two snacks of a day can be finished separately. */
  secondSnack: '55-2',
  lunch: 51,
  dinner: 53,
  notes: 4652,
} as const;

export interface MealSection {
  /** The meal of the day, such as lunch. Its id is one of `MEAL_IDS` or another number. */
  element: { id: number | string; name?: string };
  items?: MealGroup[];
}

export interface MealGroup {
  rep?: number;
  items?: MealItem[];
}

export interface MealItem {
  gran?: string;
  /** For supplements: 0 and "optional" mean the same. */
  type?: number | string;
  notes?: string;
  element?: MealElement;
  replaces?: MealElement[];
}

export interface MealElement {
  id?: number | string;
  name?: string;
  image?: ContentPath;
  desc?: string;
  notes?: string;
  /** Energy in kilocalories, all others in milligrams. Some values are strings. */
  info?: Record<string, number | string>[];
  recipe?: {
    time?: number;
    steps?: string[] | null;
    ing?: IngredientLine[] | null;
  };
}

export interface IngredientLine {
  element?: string;
  amount?: number;
  gran?: string;
  /** Grams. */
  weight?: number;
  replaces?: IngredientAlternatives;
}

/** Alternatives to an ingredient. Their amounts replace one `unit` of it, which weighs `weight` grams. */
export interface IngredientAlternatives {
  unit?: string;
  weight?: number;
  replaces?: { name?: string; unit?: string; weight?: number; quantity?: number }[] | null;
}

export interface SupplementPlan {
  weeks?: number;
  schedule?: { sections?: MealSection[] }[];
}

export interface NutritionQuestion {
  q_id: number;
  target_prop: string;
  message?: string;
  subMessage?: string;
  title?: string;
  summary?: string;
  choices?: NutritionChoice[];
  choices_type?: string;
  ui_type?: string;
  system_type?: string;
  hide_in_setting?: boolean;
  hide_in_nutr?: boolean;
  exclude_prop?: string;
  exclude_prop_val?: (number | string)[];
  include_prop_dict?: Record<string, (number | string)[]>;
}

export interface NutritionChoice {
  /** The saved answer may have the same value as a number or as a string. */
  value: number | string;
  title?: string;
  summary?: string;
  desc?: string;
  sub_title?: string;
  icon?: ContentPath | { orange?: ContentPath; white?: ContentPath; gray?: ContentPath };
  image?: ContentPath;
  default?: boolean;
  exclude_prop?: string;
  exclude_prop_val?: (number | string)[];
  reset_target_prop?: string;
  ui?: unknown;
  ui_value?: unknown;
  type?: string;
  default_prop?: string;
  default_value?: unknown;
  next_q_id?: number;
}
