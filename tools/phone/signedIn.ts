const LANGUAGES = { ar: 1, eg: 2, en: 3 };
export type LanguageName = keyof typeof LANGUAGES;

export interface Person {
  /** By default the sample member's. */
  id?: number;
  gender?: 'female' | 'male';
  language: LanguageName;
  /** The access token. */
  token: string;
}

/** What the app stores for a signed-in user, as far as it needs it to start at the home. */
export const signedIn = ({ id = 200, gender = 'female', language, token }: Person) => ({
  root: {
    appLang: language,
    selectedLanguage: LANGUAGES[language],
    alreadySelectedLanguage: true,
    user: { id, info: { gender, finish_wizard: true } },
    '@user': id,
  },
  session: { userId: id, ac: token },
});
