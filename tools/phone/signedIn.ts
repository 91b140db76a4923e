const LANGUAGES = { ar: 1, eg: 2, en: 3 };
export type LanguageName = keyof typeof LANGUAGES;

export interface Person {
  /** The sample member, unless it is somebody else. */
  id?: number;
  gender?: 'female' | 'male';
  language: LanguageName;
  /** The access token. */
  token: string;
}

/** What the app has left of somebody who is signed in: enough for it to start at the home. */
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
