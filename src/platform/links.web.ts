/** None: the page's own address isn't a link into the app. */
export const getStartLink = async (): Promise<string | null> => null;

export const onLink = (_listener: (link: string) => void) => () => undefined;

export const canOpenAddress = async (_address: string): Promise<boolean> => true;

export async function openAddress(address: string): Promise<void> {
  // Mail and phone apps open these addresses; a new tab would stay behind empty.
  if (/^(mailto|tel):/i.test(address)) location.href = address;
  else window.open(address, '_blank', 'noopener');
}
