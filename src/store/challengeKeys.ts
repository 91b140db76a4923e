/** Challenges with a look of their own, by the key that the server gives them. */
export const CHALLENGE_KEYS = { h_challenge: 'h_challenge' } as const;
