/*
 * Keeps the texts of all three languages in memory, so a lookup needs no earlier load.
 */
import Arabic from './built/ar.json';
import Egyptian from './built/eg.json';
import English from './built/en.json';

export type Dictionary = Readonly<Record<string, string>>;
export type LanguageName = 'Egyptian' | 'Arabic' | 'English';

const dictionaries: Record<LanguageName, Dictionary> = { Arabic, Egyptian, English };

/** On phones every language is in the bundle. */
export const getLanguageDictionary = (name: LanguageName): Dictionary | undefined => dictionaries[name];

/**
 * Nothing to wait for here; the signature matches the web version, which does load.
 */
export const loadDictionary = async (_name: LanguageName): Promise<void> => undefined;
