import { runtime } from '../../../../runtime/values';
import { programMatch } from '../../../../store/actions';
import { failures } from '../../../../store/failures';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import { rememberUser } from '../../../../store/state/rememberUser';
import { resetTo } from '../../../../widgets/screen/resetTo';

let lastPress = 0;

/** Finds a trainer, who then asks what the program has to fit. Only the last press leads there. */
export async function prepareProgram(): Promise<void> {
  lastPress += 1;
  const press = lastPress;
  const isSameUser = rememberUser();
  // The trainer of an earlier match is no answer to this one.
  State.resetStateValue('trainers', null);
  State.resetStateValue('user.info.focus', 'all');
  await root.dispatch(programMatch(State.getUserInfo()));
  if (press !== lastPress || !isSameUser()) return;
  const trainer = State.getTrainerOfUser();
  if (trainer && runtime.navigationRef)
    resetTo(runtime.navigationRef, 'Chat', { profile: trainer, flow: 'all' });
  else root.dispatch({ type: 'GlobalMessage', data: State.getError() || failures.general });
}
