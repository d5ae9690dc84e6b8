import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type MaintenanceMode, setMaintenanceMode } from './maintenanceMode';

export function useMaintenanceMode() {
  const dispatch = useAppDispatch();
  const maintenanceMode = useAppSelector((state) => state.maintenanceMode);
  return {
    maintenanceMode,
    /** Takes what the server tells of it. */
    setMaintenanceMode: (record?: Partial<MaintenanceMode>) => dispatch(setMaintenanceMode(record)),
  };
}
