import { ExperimentFlags } from '../store/ExperimentFlags';

/** Whether users answer the trainer's questions first and then sign up. */
export const isSignupScreenOrderAfter = (): boolean => ExperimentFlags.signupScreenOrder() === 'after';
