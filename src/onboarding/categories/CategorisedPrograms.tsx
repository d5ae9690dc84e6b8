import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { RecommendationsText } from '@/constants/texts/recommendationsText';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonHollow } from '@/design/buttons';
import { FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ProgramCard } from '@/programs/cards/ProgramCard';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { getProgramCategories, getProgramCategory } from '../api/programCategories';
import { type ProgramRecommendation, stillThere } from '../api/programRecommendations';

/** All programs, by what they are for. */
export function CategorisedPrograms({ navigation, route }: ScreenProps<'CategorisedPrograms'>) {
  const { fromSignup, explore = false } = route.params ?? {};
  const categories = useFetched(fetchCategories);
  const [chosen, setChosen] = useState<string>();
  const all = categories.data?.find(({ isDefault }) => isDefault)?.id;
  const selected = chosen ?? all ?? '';
  const category = useFetched(fetchCategory, selected);
  useHardwareBack(navigation.goBack);

  const press = (id: string) => () => {
    if (!category.isLoading) setChosen(id === selected ? (all ?? id) : id);
  };
  const open = (program: ProgramRecommendation) => {
    const { data: guide } = program;
    if (fromSignup) {
      navigation.navigate(NavigationScreens.ONBOARDING_PROGRAM_OVERVIEW, { program, fromSignup });
    } else {
      const mode = { explore, changePlan: !explore };
      const params = { selectedTrainer: guide.trainer, guide, ...mode };
      navigation.navigate(NavigationScreens.CHOOSE_PROGRAM, params);
    }
  };

  const isLoading = categories.isLoading || category.isLoading;
  const failed = categories.failure ? categories : category.failure ? category : undefined;
  return (
    <Screen
      navigation={navigation}
      testID="categorisedProgramsScreen"
      bar={
        <NavBar
          navigation={navigation}
          navTitle={RecommendationsText.ALL_PROGRAMS}
          canGoBack
          hideBackText
          circleBack
          transparent
        />
      }
      background={GraysColour.BleakGray}
      scroll
      style={styles.page}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.chips}
        contentContainerStyle={styles.row}
      >
        {categories.data
          ?.filter(({ isDefault }) => !isDefault)
          .map(({ id, name }) => (
            <ButtonHollow
              key={id}
              testID={id}
              label={name}
              size={BUTTON_SIZE.Small}
              fontSize={FONT_SIZE.S}
              selected={id === selected}
              outlineColor={id === selected ? PrimaryColour.Midnight : PrimaryColour.ActiveBlue}
              textColor={id === selected ? PrimaryColour.White : PrimaryColour.Midnight}
              onPress={press(id)}
            />
          ))}
      </ScrollView>
      {isLoading || failed ? (
        <LoadingErrorPanel
          loading={isLoading}
          errorMsg={Errors.GENERIC}
          onReload={failed?.reload}
          style={styles.loading}
        />
      ) : (
        category.data?.map((program) => (
          <ProgramCard key={program.id} item={program} onPressHandler={open} />
        ))
      )}
      {!fromSignup && (
        <Button
          label={RecommendationsText.HELP_ME_DECIDE}
          type={BUTTON_TYPE.Tertiary}
          size={BUTTON_SIZE.Large}
          onPress={() =>
            navigation.push(NavigationScreens.SURVEY, {
              currentSurveyIndex: 0,
              fromSignup: false,
              explore,
            })
          }
        />
      )}
    </Screen>
  );
}

const fetchCategories = required(async () => {
  const categories = await getProgramCategories();
  return categories.length > 0 ? categories : null;
});

const fetchCategory = required(async (id: string) => {
  if (!id) return [];
  const category = await getProgramCategory(id);
  return category && stillThere(category.programs);
});

const styles = StyleSheet.create({
  page: { gap: SPACING.Xs, padding: SPACING.Xs },
  chips: { flexGrow: 0, marginHorizontal: -SPACING.Xs },
  row: { gap: SPACING.Xxxs, paddingHorizontal: SPACING.Xs },
  loading: { minHeight: 320 },
});
