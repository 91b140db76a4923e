import { loadSound } from './audio';

type Report = (status: object) => void;

/** As on phones: `remove` doesn't stop the sound, and a released player can't be used any more. */
class MockPlayer {
  isPlaying = false;
  isReleased = false;
  report: Report = () => undefined;
  constructor() {
    mockPlayers.push(this);
  }
  addListener(_event: string, report: Report) {
    this.report = report;
  }
  use() {
    if (this.isReleased) throw new Error('The player has been released');
  }
  play() {
    this.use();
    this.isPlaying = true;
  }
  remove() {
    this.use();
  }
  release() {
    this.isPlaying = false;
    this.isReleased = true;
  }
}
const mockPlayers: MockPlayer[] = [];
jest.mock('expo-audio', () => ({ createAudioPlayer: () => new MockPlayer() }));

async function load() {
  const loading = loadSound('voice.mp3');
  const player = mockPlayers.at(-1) as MockPlayer;
  player.report({ isLoaded: true });
  return { player, sound: await loading };
}

test('a stopped sound is silent at once, and its player free', async () => {
  const { player, sound } = await load();
  sound.play();
  expect(player.isPlaying).toBe(true);
  sound.stop();
  sound.stop();
  // The user may leave while the caller still waits for the sound.
  sound.play();
  expect(player).toMatchObject({ isPlaying: false, isReleased: true });
});

test('the player is also free after the end of the sound, and if it is unreadable', async () => {
  const { player, sound } = await load();
  sound.play();
  player.report({ isLoaded: true, didJustFinish: true });
  expect(player.isReleased).toBe(true);

  const unreadable = loadSound('broken.mp3');
  mockPlayers.at(-1)?.report({ isLoaded: false, error: 'unreadable' });
  await expect(unreadable).rejects.toThrow('unreadable');
  expect(mockPlayers.at(-1)?.isReleased).toBe(true);
});
