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
 * Loads the videos of a day ahead of the workout, with those of the alternatives if the user wants them. A quick
 * workout belongs to no day: nothing remembers that it was loaded, but its files.
 */
export function useDayDownload(entry: Partial<ScheduleEntry>, day?: number, week?: number) {
  const record = useSelector(() => State.findDownloadedDay(day, week));
  const isWhole = record?.withAlternative ?? false;
  const [progress, setProgress] = useState<{ status: Status; percentage: number }>({
    status: 'notStarted',
    percentage: 0,
  });
  const [wantsAlternatives, setWantsAlternatives] = useState(false);
  // The day's own videos are there: what is left to load are the others.
  const withAlternatives = wantsAlternatives || record !== undefined;
  /** The download that counts; what another one reports comes too late. */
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
      // It runs on to its end; the next look at the day finds the files.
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
    // A file that failed was passed over.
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

  /** The file under way still arrives. */
  function stop(): void {
    current.current?.abortAllDownloads();
    current.current = undefined;
    setProgress({ status: 'notStarted', percentage: 0 });
  }
}
