import { besideOtherPages, listUnderWay } from '../platform/otherPages';

/** Under this name the other tabs of a browser know of the workout in this one. */
const WORKOUT = 'a workout';

let isHere = false;
let told = Promise.resolve();

/** Tells the other tabs that a workout has begun in this one. Call the returned function once it is over or left. */
export function noteWorkout(): () => void {
  let end = () => {};
  const over = new Promise<void>((resolve) => {
    end = resolve;
  });
  isHere = true;
  told = besideOtherPages(WORKOUT, () => over);
  return () => {
    isHere = false;
    end();
  };
}

/** Whether a workout is running or ending in another tab of the browser. */
export async function isTrainingElsewhere(): Promise<boolean> {
  if (isHere) return false;
  await told;
  return (await listUnderWay()).includes(WORKOUT);
}
