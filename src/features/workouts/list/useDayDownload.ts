import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScheduleEntry } from '../../../api/records';
import { dayVideos } from '../../../helpers/plan/dayVideos';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { CacheManager } from '../../../ui/CacheManager';
import { batchPercentage } from '../../../ui/mediaCache/batchPercentage';

type Status = 'notStarted' | 'started' | 'finished';

const areCached = async (addresses: string[]): Promise<boolean> =>
  (await new CacheManager().isTodayVideosCached(addresses)) === addresses.length;

/**
 * Downloads the videos of a day before the workout, and those of the alternatives if the user wants them. Nothing is
 * stored about a quick workout: only the files show that it was downloaded.
 */
export function useDayDownload(entry: Partial<ScheduleEntry>, day?: number, week?: number) {
  const record = useSelector(() => State.findDownloadedDay(day, week));
  const isWhole = record?.withAlternative ?? false;
  const [progress, setProgress] = useState<{ status: Status; percentage: number }>({
    status: 'notStarted',
    percentage: 0,
  });
  const [wantsAlternatives, setWantsAlternatives] = useState(false);
  // With a record, the day's own videos are there, and only those of the alternatives are missing.
  const withAlternatives = wantsAlternatives || record !== undefined;
  /** The current download. Reports of earlier ones are ignored. */
  const current = useRef<CacheManager>(undefined);

  const remember = (withAlternative: boolean) => {
    if (day && week) State.setDownloadedDays({ day, week, withAlternative });
  };

  const check = useRef(async () => {
    if (isWhole || !(await areCached(dayVideos(entry, true))) || current.current) return;
    remember(withAlternatives);
    setProgress({ status: 'finished', percentage: 100 });
  });
  useEffect(() => {
    const forget = () => {
      // The download goes on, but its reports are ignored. The next visit finds the files.
      current.current = new CacheManager();
    };
    void check.current().catch((error) => services.SentryManager.logError(error));
    return forget;
  }, []);

  async function load(cache: CacheManager): Promise<void> {
    const addresses = dayVideos(entry, withAlternatives);
    const report = batchPercentage((percentage) => {
      if (current.current === cache) setProgress({ status: 'started', percentage });
    });
    await cache.cachingMultipleFiles(addresses, report);
    // Files that failed were skipped.
    const isDone = await areCached(addresses);
    if (current.current !== cache) return;
    current.current = undefined;
    if (isDone) remember(withAlternatives);
    setProgress({ status: isDone && withAlternatives ? 'finished' : 'notStarted', percentage: 0 });
  }

  return {
    status: isWhole ? 'finished' : progress.status,
    percentage: progress.percentage,
    hasMain: record !== undefined,
    withAlternatives,
    setWantsAlternatives,
    start: () => {
      const user_type = State.isPremiumUser() ? 'Paid' : 'Free';
      services.FacebookManager.event('Downloadworkout', {
        user_type,
        type: withAlternatives ? 'full' : 'main',
      });
      if (current.current) return;
      const cache = new CacheManager();
      current.current = cache;
      setProgress({ status: 'started', percentage: 0 });
      load(cache).catch((error) => {
        services.SentryManager.logError(error);
        if (current.current === cache) stop();
      });
    },
    stop,
  };

  /** The current file is still finished. */
  function stop(): void {
    current.current?.abortAllDownloads();
    current.current = undefined;
    setProgress({ status: 'notStarted', percentage: 0 });
  }
}
