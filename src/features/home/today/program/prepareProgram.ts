import { runtime } from '../../../../runtime/values';
import { programMatch } from '../../../../store/actions';
import { failures } from '../../../../store/failures';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import { rememberUser } from '../../../../store/state/rememberUser';
import { resetTo } from '../../../../widgets/screen/resetTo';

let lastPress = 0;

/**
 * Finds a trainer and opens the chat with the questions for the program. Of several presses only the last one counts.
 */
export async function prepareProgram(): Promise<void> {
  lastPress += 1;
  const press = lastPress;
  const isSameUser = rememberUser();
  // Otherwise the trainer of an earlier match could be taken for the new one.
  State.resetStateValue('trainers', null);
  State.resetStateValue('user.info.focus', 'all');
  await root.dispatch(programMatch(State.getUserInfo()));
  if (press !== lastPress || !isSameUser()) return;
  const trainer = State.getTrainerOfUser();
  if (trainer && runtime.navigationRef)
    resetTo(runtime.navigationRef, 'Chat', { profile: trainer, flow: 'all' });
  else root.dispatch({ type: 'GlobalMessage', data: State.getError() || failures.general });
}
