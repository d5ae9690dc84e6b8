import { sendGraphql } from '@/services/api/sendGraphql';

/** What the numbers of a scale of effort mean. */
type RpeDescription = {
  title: string;
  description: string;
  type: string;
  imageUrl?: string | null;
};

const GET_RPE_DESCRIPTION = `query getRpeDescription($type: String!) {
  Workouts {
    rpe(type: $type) { description title type imageUrl }
  }
}`;

/** Nothing when there is no such scale, or no answer. */
export async function fetchRpeDescription(type: string) {
  const [, response] = await sendGraphql<{ Workouts?: { rpe?: RpeDescription | null } | null }>(
    'getRpeDescription',
    GET_RPE_DESCRIPTION,
    { type: type.toLowerCase() },
  );
  return response?.data.Workouts?.rpe ?? undefined;
}
