import { sendGraphql } from '@/services/api/sendGraphql';

/** What the numbers of a scale of effort mean. */
type RpeDescription = {
  title: string | null;
  description: string | null;
  type: string;
  imageUrl?: string | null;
};

const GET_RPE_DESCRIPTION = `query getRpeDescription($type: String!) {
  Workouts {
    rpe(type: $type) { description title type imageUrl }
  }
}`;

/** Nothing when there is no such scale, no text for it, or no answer. */
export async function fetchRpeDescription(type: string) {
  const [, response] = await sendGraphql<{ Workouts?: { rpe?: RpeDescription | null } | null }>(
    'getRpeDescription',
    GET_RPE_DESCRIPTION,
    { type: type.toLowerCase() },
  );
  const { title, description } = response?.data.Workouts?.rpe ?? {};
  return description ? { title: title ?? '', description } : undefined;
}
