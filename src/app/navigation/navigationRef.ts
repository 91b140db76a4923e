import { createNavigationContainerRef } from '@react-navigation/native';
import { onBackKey } from '../../platform/backKey';
import type { Routes } from '../../runtime/routes';

/** The navigation container's handle: for code that belongs to no screen. */
export const navigationRef = createNavigationContainerRef<Routes>();

// Registered before any screen, so that it is asked last. A browser needs it; on phones the container does the same.
onBackKey(() => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
});
