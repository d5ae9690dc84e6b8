import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { type HandedOver, takeOver } from '@/shell/navigation/handOver';

/** The way back that a screen was opened with, for its header. The phone's back button takes it too. */
export function useCustomGoBack(given?: HandedOver<() => void>) {
  const customGoBack = takeOver(given);
  useHardwareBack(() => customGoBack?.(), customGoBack !== undefined);
  return customGoBack;
}
