import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import type { Routes } from '../../runtime/routes';
import { MissingPage } from '../../widgets/pages/MissingPage';
import { CrashGuard } from '../CrashGuard';

interface GuardProps {
  children: ReactElement;
}

/** Shows a notice in place of a page that has thrown an error, so that the user can go back to the page below. */
export function PageGuard({ children }: GuardProps) {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { key, params } = useRoute();

  /** False for the first page of the app, a tab or a nested stack: the guard around that takes the error. */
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

/** An error in one tab leaves the others usable. */
export const guardedTab = ({ children }: GuardProps) => <CrashGuard>{children}</CrashGuard>;
