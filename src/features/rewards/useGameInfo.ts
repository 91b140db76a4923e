import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';

/** Renders the caller again when the user has earned something, or when the startup data has arrived. */
export function useGameInfo(): void {
  useSelector(({ subsState }: RootState) => subsState.gameInfo);
  useSelector(({ appState }: RootState) => appState.startupdata);
}
