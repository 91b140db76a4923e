import { act, renderHook } from '@testing-library/react-native';
import { usePages } from './usePages';

jest.mock('../../../widgets/useWhenBack', () => ({ useWhenBack: () => undefined }));

const settle = () => new Promise((done) => setTimeout(done, 20));

test('a list goes on to its end, also when it moves as a page arrives', async () => {
  const all = Array.from({ length: 35 }, (_, at) => ({ id: at + 1 }));
  const asked: string[] = [];
  let pages: ReturnType<typeof usePages<{ id: number }>> | undefined;
  const load = async (cursor: string, done: (page: { id: number }[]) => void) => {
    asked.push(cursor);
    await Promise.resolve();
    const from = Number(cursor.split(',')[1] ?? 0);
    done(all.slice(from, from + 10));
    // The user moves the list before React has drawn the new page.
    setTimeout(() => pages?.loadMore());
    return true;
  };
  const { result } = renderHook(() => {
    pages = usePages<{ id: number }>(load, () => 't');
    return pages;
  });
  for (let i = 0; i < 8; i++) {
    await act(settle);
    await act(async () => result.current.loadMore());
  }
  expect([asked, result.current.entries.length]).toEqual([['', 't,10', 't,20', 't,30'], 35]);
});
