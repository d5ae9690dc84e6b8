import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { api } from '@/services/api/clients';

type AvatarListProps = {
  /** How many are shown at most. */
  count: number;
  /** The diameter. */
  size: number;
  /** Addresses. Without them the server is asked for some. */
  avatars?: string[];
};

/** Faces of members, one over the other. */
export function AvatarList({ count, size, avatars }: AvatarListProps) {
  const [shown, setShown] = useState(() => avatars?.slice(0, count) ?? []);

  const load = useEffectEvent(async () => {
    const [, response] = await api.fetch<Record<string, string[]> | null>(
      '/workouts/competition-challenges/user-profile-pictures/',
    );
    if (response?.data) setShown(Object.values(response.data).flat().slice(0, count));
  });
  const isGiven = avatars !== undefined;
  useEffect(() => {
    if (!isGiven) load();
  }, [isGiven]);

  const step = size / 1.5;
  return (
    <View style={{ width: step * (shown.length - 1) + size, height: size }}>
      {shown.map((address, place) => (
        <View key={address} style={{ position: 'absolute', left: place * step }}>
          <AdvancedImage
            url={address}
            width={size}
            height={size}
            style={{ width: size, height: size, borderRadius: size / 2 }}
          />
        </View>
      ))}
    </View>
  );
}
