import { StyleSheet, View } from 'react-native';
import { RaisedTextInput } from '@/components/inputs/RaisedTextInput';
import { MealText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { type MealTag, TagList } from './TagList';

type SearchMealsHeaderProps = {
  isSearchLoading: boolean;
  searchText: string;
  onSearchTextChange: (text: string) => void;
  nutritionTags: readonly MealTag[];
  isSelected: (tag: MealTag) => boolean;
  onTagPressed: (tag: MealTag) => void;
};

export const SearchMealsHeader = ({
  isSearchLoading,
  searchText,
  onSearchTextChange,
  ...tags
}: SearchMealsHeaderProps) => (
  <View style={styles.header}>
    <RaisedTextInput
      withShadow={false}
      placeholder={MealText.SEARCH_RECIPES}
      icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
      loading={isSearchLoading}
      value={searchText}
      onChangeText={onSearchTextChange}
      autoCorrect={false}
      returnKeyType="done"
    />
    <TagList {...tags} />
  </View>
);

const styles = StyleSheet.create({ header: { backgroundColor: PrimaryColour.White } });
