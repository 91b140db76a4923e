/*
 * Checks the hook's result as plain data, without drawing anything: first the two ring colours for
 * different looks, then how the widths of picture, ring and disc build on each other.
 */
import { Responsive } from '../../ui';
import { type AvatarLook, TrivonaUserAvatarHook } from './TrivonaUserAvatarHook';

const { rw } = Responsive;
const WHITE = ['#ffffff', '#ffffff'];

test.each<[AvatarLook, string[]]>([
  [{ type: 'premium' }, ['#c18408', '#e0b647']],
  [{ type: 'lite' }, ['#474747', '#9F8B74']],
  [{ type: 'free' }, WHITE],
  [{ type: 'partner' }, WHITE],
  [{}, WHITE],
  [{ type: 'lite', borderColor: 'red' }, ['red', 'red']],
])('the ring of %j', (look, colours) => {
  expect(TrivonaUserAvatarHook(look).imageBorderColor).toEqual(colours);
});

test('a disc lies around the ring, and the ring around the picture', () => {
  // A shadow width of 0 gives no disc, even when a shadow colour is set.
  const plain = TrivonaUserAvatarHook({ shadowWidth: 0, shadowColor: 'red' });
  expect([plain.imageStyle.width, plain.shadowContainer]).toEqual([rw(44), undefined]);
  expect(plain.avatarStyle.width).toBeCloseTo(rw(44) + rw(4));
  const { avatarStyle, shadowContainer } = TrivonaUserAvatarHook({ size: 60, shadowWidth: 5 });
  expect(shadowContainer?.width).toBeCloseTo(avatarStyle.width + 2 * rw(5));
});
