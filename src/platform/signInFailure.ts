/**
 * Rejection of another company's sign-in, for a reason that users can understand. `blocked`: the browser hasn't opened
 * the company's page.
 */
export class SignInFailure extends Error {
  constructor(readonly kind: 'cancelled' | 'noServices' | 'noConnection' | 'blocked') {
    super(`Sign-in: ${kind}`);
  }
}
