import type { ContentPath } from './user';

/** Laid out by weekday: Saturday is day 1, Friday day 7. */
export interface NutritionPlan {
  weeks?: number;
  expire_date?: string;
  /** What to buy. Where it is filled, the older list doesn't count. */
  cart?: Cart;
  shopping_list?: ShoppingWeeks;
  schedule?: NutritionDay[];
}

/** By categories. */
export type Cart = Record<string, ShoppingItem[]>;

export interface ShoppingItem {
  name: string;
  amount?: number | string;
  unit: string;
  replaces?: ShoppingItem[] | null;
}

/** By weeks, from 1, and their categories. */
export type ShoppingWeeks = Record<string, Record<string, WeighedItem[] | null>>;

export interface WeighedItem {
  name: string;
  cat?: string;
  /** So many times the weight of an alternative replaces the item. */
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
  /** The app's own, so that each snack of a day can be finished by itself. */
  secondSnack: '55-2',
  lunch: 51,
  dinner: 53,
  notes: 4652,
} as const;

export interface MealSection {
  /** A meal's place in the day: one of `MEAL_IDS`, or another number. */
  element: { id: number | string; name?: string };
  items?: MealGroup[];
}

export interface MealGroup {
  rep?: number;
  items?: MealItem[];
}

export interface MealItem {
  gran?: string;
  /** Of a supplement: 0 and "optional" stand for the same. */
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
  /** Energy in kilocalories, the others in milligrams; some come as texts. */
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

/** What may replace an ingredient, for one `unit` of it, which weighs `weight`. */
export interface IngredientAlternatives {
  unit?: string;
  weight?: number;
  replaces?: { name?: string; unit?: string; weight?: number; quantity?: number }[] | null;
}

export interface SupplementPlan {
  weeks?: number;
  schedule?: { sections?: MealSection[] }[];
}

/** A question about the user's eating, as the server defines it. */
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
  /** A saved answer matches it as a number or as a text. */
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
