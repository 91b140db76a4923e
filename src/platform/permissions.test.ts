import { checkAndRequestPermission, type PermissionAnswer } from './permissions';

const granted: PermissionAnswer = { granted: true, canAskAgain: true };
const limited: PermissionAnswer = { ...granted, accessPrivileges: 'limited' };
const denied: PermissionAnswer = { granted: false, canAskAgain: true };
const blocked: PermissionAnswer = { granted: false, canAskAgain: false };
const failed = new Error('Not on this device');

test.each<[string, PermissionAnswer | Error, PermissionAnswer | Error, boolean, number]>([
  ['granted', granted, failed, true, 0],
  ['granted for some pictures', limited, failed, false, 0],
  ['blocked', blocked, granted, false, 0],
  ['unavailable', failed, granted, false, 0],
  ['granted when asked', denied, granted, true, 1],
  ['refused when asked', denied, denied, false, 1],
  ['impossible to ask for', denied, failed, false, 1],
])('a permission that is %s', async (_, now, afterwards, isGranted, timesAsked) => {
  const answer = async (value: PermissionAnswer | Error) => {
    if (value instanceof Error) throw value;
    return value;
  };
  const request = jest.fn(() => answer(afterwards));
  expect(await checkAndRequestPermission({ check: () => answer(now), request })).toBe(isGranted);
  expect(request).toHaveBeenCalledTimes(timesAsked);
});
