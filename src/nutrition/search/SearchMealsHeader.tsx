import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RaisedTextInput } from '@/components/inputs/RaisedTextInput';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { MealText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { type MealTag, TagList } from './TagList';

type SearchMealsHeaderProps = {
  isSearchLoading: boolean;
  /** Called with each letter. */
  onSearchTextChange: (text: string) => void;
  /** Called once she pauses. */
  onSearch: () => void;
  nutritionTags: readonly MealTag[];
  isSelected: (tag: MealTag) => boolean;
  onTagPressed: (tag: MealTag) => void;
};

/** In milliseconds. */
const PAUSE_IN_TYPING = 500;

/** Its letters stay here, so that the list below is not drawn with each of them. */
export function SearchMealsHeader({
  isSearchLoading,
  onSearchTextChange,
  onSearch,
  ...tags
}: SearchMealsHeaderProps) {
  const [text, setText] = useState('');
  const { search } = useDebouncedSearch(onSearch, PAUSE_IN_TYPING);
  return (
    <View style={styles.header}>
      <RaisedTextInput
        withShadow={false}
        placeholder={MealText.SEARCH_RECIPES}
        icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
        loading={isSearchLoading}
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onSearchTextChange(typed);
          search();
        }}
        autoCorrect={false}
        returnKeyType="done"
      />
      <TagList {...tags} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { backgroundColor: PrimaryColour.White } });
