import { Cairo_300Light } from '@expo-google-fonts/cairo/300Light';
import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_600SemiBold } from '@expo-google-fonts/cairo/600SemiBold';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { FontFamilies } from '../i18n/fonts';
import { timely } from '../platform/timely';

let loading: Promise<void> | undefined;

const load = () =>
  loadAsync({
    [FontFamilies.CairoLight]: Cairo_300Light,
    [FontFamilies.CairoRegular]: Cairo_400Regular,
    [FontFamilies.CairoSemiBold]: Cairo_600SemiBold,
    [FontFamilies.CairoBold]: Cairo_700Bold,
  });

/** Phones don't redraw a text when its font arrives later, so the first screen waits for the font files. */
export function useFontsReady(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    const go = () => setReady(true);
    loading ??= load();
    // If a font can't be loaded, the system's own is used.
    timely(loading).then(go, go);
  }, []);
  return ready;
}
