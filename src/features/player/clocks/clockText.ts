/**
 * Formats whole seconds as clock digits, with hours only from 3600 on: 3725 gives "01:02:05", 90
 * "01:30".
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "01:30", and from an hour on "01:00:00". */
export function clockText(seconds: number): string {
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  const hours = Math.floor(seconds / 3600);
  return [...(hours ? [hours] : []), ...parts].map(twoDigits).join(':');
}
