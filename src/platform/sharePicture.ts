import { cacheDirectory, EncodingType, writeAsStringAsync } from 'expo-file-system/legacy';

/** Opens the phone's share sheet with a JPEG in Base64; settles when it closes, whether the user shared or not. */
export async function sharePicture(data: string): Promise<void> {
  const { shareAsync } = await import('expo-sharing');
  const file = `${cacheDirectory}trivona.jpg`;
  await writeAsStringAsync(file, data, { encoding: EncodingType.Base64 });
  await shareAsync(file, { mimeType: 'image/jpeg', UTI: 'public.jpeg' });
}
