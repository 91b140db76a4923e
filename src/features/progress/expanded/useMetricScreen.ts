import { useState } from 'react';
import type { ScreenId } from '../../../api/metricIds';
import type { Period } from '../../../helpers/periods';
import { type TextKey, translate } from '../../../i18n';
import { type MetricUnit, unitOf } from '../../../services/metrics/catalogue';
import type { IconKey } from '../../../ui/assets';
import { useFigures } from './useFigures';

/** What `METRIC_CONFIGS` tells of every metric with a screen. */
interface MetricLook {
  title: TextKey;
  gran: MetricUnit;
  SVGIcon: IconKey;
  themeColor: string;
  successText: TextKey;
}

/**
 * What the screens of single metrics have in common: `frame` is for their container, `metric` for the comparison,
 * `chart` for the chart.
 */
export function useMetricScreen(id: ScreenId, look: MetricLook, defaultPeriod: Period = 'daily') {
  const [period, onPeriodChange] = useState(defaultPeriod);
  const [showSuccess, setSuccess] = useState(false);
  const { figures, hasFailed, reload } = useFigures(id, period);
  const title = translate(look.title);
  const gran = unitOf(look);
  return {
    isDay: period === 'daily',
    figures,
    reload,
    title,
    gran,
    /** Called after each saved change. Shows the banner, or hides it if it is still visible. */
    flipSuccess: () => setSuccess((isShown) => !isShown),
    metric: { title, gran, icon: look.SVGIcon, figures, hasFailed },
    chart: { label: title, figures, hasFailed },
    frame: {
      title,
      themeColor: look.themeColor,
      defaultPeriod,
      onPeriodChange,
      onRefresh: reload,
      showSuccess,
      // A hidden banner reports its end too. With a toggle, that would show it again.
      toggleSuccess: () => setSuccess(false),
      successText: translate(look.successText),
    },
  };
}
