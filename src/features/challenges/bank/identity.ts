import type { Governorate } from './governorates';

export interface Identity {
  nationalId: string;
  userName: string;
  mobile: string;
  city?: Governorate;
}

/** Name prefixes: each counts as one part with the word after it. */
const PARTICLES = /(عبد|أبو|ابو) /g;

/** Whether the name has more than `leastBlanks` parts, each with at least `leastLength` letters. */
export function validationOfFullName(name: string, leastBlanks: number, leastLength: number): boolean {
  const words = name.trim().replace(/[0-9]/g, '').replace(PARTICLES, '$1').split(' ').filter(Boolean);
  return words.length > leastBlanks && words.every(({ length }) => length >= leastLength);
}

export const isValid = {
  nationalId: (text: string) => /^\d{14}$/.test(text),
  userName: (text: string) => text.trim().length > 9 && validationOfFullName(text, 3, 3),
  mobile: (text: string) => /^\d{11}$/.test(text),
};

export const isComplete = ({ nationalId, userName, mobile, city }: Identity): boolean =>
  Boolean(city) && isValid.nationalId(nationalId) && isValid.userName(userName) && isValid.mobile(mobile);
