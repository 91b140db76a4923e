import splash from '../../../assets/animations/splash.json';

/** Vector animations in the Lottie format. */
export const Lotties = { splash };
