import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';

/** Draws the caller again when the user has earned something, or the service's tables have come. */
export function useGameInfo(): void {
  useSelector(({ subsState }: RootState) => subsState.gameInfo);
  useSelector(({ appState }: RootState) => appState.startupdata);
}
