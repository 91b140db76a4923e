export const USER_TYPES = {
  premium: 'premium',
  lite: 'lite',
  free: 'free',
  undefined: 'undefined',
} as const;

export type UserType = (typeof USER_TYPES)[keyof typeof USER_TYPES];
