import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import type { Routes } from '../../runtime/routes';
import { MissingPage } from '../../widgets/pages/MissingPage';
import { CrashGuard } from '../CrashGuard';

interface GuardProps {
  children: ReactElement;
}

/** A page that fails leaves what lies under it to the user. */
export function PageGuard({ children }: GuardProps) {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { key, params } = useRoute();

  /** Not the app's first page, nor the one that a tab or a nested stack begins with: that stands for all of it. */
  const canBeLeft = (): boolean => {
    const isFirstInside = navigation.getParent() && navigation.getState().routes[0].key === key;
    return !isFirstInside && navigation.canGoBack();
  };

  return (
    <CrashGuard subject={params} instead={() => canBeLeft() && <MissingPage navigation={navigation} />}>
      {children}
    </CrashGuard>
  );
}

/** A tab that fails leaves the others. */
export const guardedTab = ({ children }: GuardProps) => <CrashGuard>{children}</CrashGuard>;
