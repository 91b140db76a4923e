import splash from '../../../assets/animations/splash.json';

export const Lotties = { splash };
