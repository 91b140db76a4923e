import { createNavigationContainerRef } from '@react-navigation/native';
import { onBackKey } from '../../platform/backKey';
import type { Routes } from '../../runtime/routes';

/** The navigation container's ref, for code outside of screens. */
export const navigationRef = createNavigationContainerRef<Routes>();

// Registered first, so it is called last. Only needed in a browser: on phones the container does this itself.
onBackKey(() => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
});
