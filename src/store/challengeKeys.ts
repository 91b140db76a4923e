/** Challenges with a design of their own, by the key that the service gives them. */
export const CHALLENGE_KEYS = { h_challenge: 'h_challenge' } as const;
