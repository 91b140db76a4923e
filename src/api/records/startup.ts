import type { ActionRow, BadgeRow, LevelRow } from './program';

export interface StartupData {
  /** The features that are on. Without this list, each has its default. */
  features?: string[];
  extras?: Record<string, unknown>;
  force_update?: boolean;
  cdn?: string;
  ipcountry?: string;
  ip?: string;
  faqurl?: string;
  fwsfaqurl?: string;
  fwsfaqurlar?: string;
  suplfaqurlen?: string;
  suplfaqurlar?: string;
  stepssync?: number;
  local_metric?: boolean;
  levels?: LevelRow[];
  actions?: ActionRow[];
  badges?: BadgeRow[];
  ramadanStartDate?: string;
  launchSummerChallengeDate?: string;
  getMobileBefore?: string;
  domains?: string;
  b2bStartDate?: string;
  b2bEndDate?: string;
  allow_3rd_login?: boolean;
  allow_promo?: boolean;
  is_apple_test?: boolean;
  /** The quick-workout challenge that a free user may follow. */
  free_challenge?: number;
  free_challenge_female?: number;
}

/** The over-the-air update settings. */
export interface UpdateConfig {
  cpKey?: { ios?: string; android?: string };
  cpEnabled?: boolean;
  cpWaitTime?: number;
  cpRestart?: boolean;
}
