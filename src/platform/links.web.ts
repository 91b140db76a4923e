/** The page's own address is no link into the app. */
export const getStartLink = async (): Promise<string | null> => null;

export const onLink = (_listener: (link: string) => void) => () => undefined;

export async function openAddress(address: string): Promise<void> {
  window.open(address, '_blank', 'noopener');
}
