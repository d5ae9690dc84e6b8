import { format } from 'date-fns/format';
import { fromUnixTime } from 'date-fns/fromUnixTime';
import type { ProgressItem } from '../state/progress';

/** As 4th September 2023. */
export const dayOf = ({ metadata }: ProgressItem) =>
  metadata.date ? format(fromUnixTime(metadata.date), 'do MMMM yyyy') : '';

/** As Mon, Sep 4, 2023 10:30 AM. */
export const momentText = (seconds?: number | null) =>
  seconds ? format(fromUnixTime(seconds), 'EEE, MMM d, yyyy h:mm a') : '';

/** As 72.5kg; empty without a weight. */
export const weightOf = ({ metadata: { weight_value, weight_unit } }: ProgressItem) =>
  weight_value ? `${weight_value}${weight_unit}` : '';
