/*
 * Lists the equipment that a class needs, or says that none is needed when the list is empty, null
 * or missing.
 */
import { EquipmentList } from '@/components/small/EquipmentList';
import { WorkoutsText } from '@/constants/texts';
import { AppText, WEIGHT } from '@/design/text';
import type { LiveWorkout } from '@/workout/types';

export const ClassEquipment = ({ equipment_needed }: Pick<LiveWorkout, 'equipment_needed'>) =>
  equipment_needed?.length ? (
    <EquipmentList hasLoaded onDemand equipmentNeeded={equipment_needed} />
  ) : (
    <AppText text={WorkoutsText.NO_EQUIPMENT_NEEDED} weight={WEIGHT.SemiBold} />
  );
