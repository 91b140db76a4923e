import { ExperimentFlags } from '../store/ExperimentFlags';

/** People answer the trainer's questions first and sign up then. */
export const isSignupScreenOrderAfter = (): boolean => ExperimentFlags.signupScreenOrder() === 'after';
