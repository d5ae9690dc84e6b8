import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/components/older/inputs';
import { FootButton } from '@/components/small/FootButton';
import { UserProfileText } from '@/constants/texts';
import { DobInput } from '@/design/legacy';
import { H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { tellFailure } from '@/store/tellFailure';
import { changeProfile } from '../changeProfile';
import { ProfileAvatar } from '../ProfileAvatar';
import { type ProfileForm, profileFormError, refusalText } from './profileForm';
import { reportProfileChange } from './reportProfileChange';

/** Her picture, name, date of birth and e-mail address, to be changed. */
export function ProfileEditScreen({ navigation }: ScreenProps<'ProfileEdit'>) {
  const dispatch = useAppDispatch();
  const { first_name, last_name, date_of_birth, email } = useProfileData();
  const [stored] = useState<ProfileForm>({
    first_name: first_name ?? '',
    last_name: last_name ?? '',
    date_of_birth: date_of_birth ?? '',
    email: email ?? '',
  });
  const [form, setForm] = useState(stored);
  const [isSaving, setSaving] = useState(false);

  const isChanged = Object.entries(stored).some(
    ([field, value]) => form[field as keyof ProfileForm] !== value,
  );
  const change = (field: keyof ProfileForm) => (value: string) =>
    setForm({ ...form, [field]: value });

  const save = async () => {
    const filled = {
      ...form,
      first_name: form.first_name.trim(),
      last_name: form.last_name.trim(),
    };
    const error = profileFormError(filled, stored.email);
    if (error) return alert('', error);
    setSaving(true);
    const isTaken = await dispatch(
      changeProfile(filled, (refusal) => tellFailure(refusalText(refusal), '')),
    );
    setSaving(false);
    if (!isTaken) return;
    reportProfileChange(stored, filled);
    navigation.pop();
  };

  return (
    <Screen
      navigation={navigation}
      title="Edit Profile"
      scroll
      style={styles.page}
      foot={<FootButton label="Save" disabled={!isChanged} busy={isSaving} onPress={save} />}
    >
      <View style={styles.member}>
        <ProfileAvatar size="large" editable />
        <H2 text={`${first_name ?? ''} ${last_name ?? ''}`} textAlign="center" />
      </View>
      <TextInput
        placeholder={UserProfileText.FIRST_NAME}
        value={form.first_name}
        onChangeText={change('first_name')}
      />
      <TextInput
        placeholder={UserProfileText.LAST_NAME}
        value={form.last_name}
        onChangeText={change('last_name')}
      />
      <DobInput value={form.date_of_birth} onChange={change('date_of_birth')} noIconLeft />
      <TextInput
        aria-label={UserProfileText.EMAIL}
        value={form.email}
        onChangeText={change('email')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.S, padding: SPACING.S },
  member: { alignItems: 'center', gap: SPACING.Xxs },
});
