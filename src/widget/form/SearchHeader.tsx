import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationService } from '@/navigation/NavigationService';
import { HeaderButton } from '../page/HeaderButton';
import { WhiteNavigationOptions } from '../page/navigationOptions';
import { useHeader } from '../page/useHeader';
import { Colors } from '../theme';
import { SearchBar, type SearchBarProps } from './SearchBar';

interface SearchHeaderProps extends SearchBarProps {
  /** With it the header stays, and the field stands below. */
  title?: string;
}

/** Stands in place of the header: a search field, ready to be written in, and the way back. */
export function SearchHeader({ title, ...search }: SearchHeaderProps) {
  const { top } = useSafeAreaInsets();
  useHeader(title ? { title } : { ...WhiteNavigationOptions, headerShown: false });
  return (
    <View style={[styles.bar, !title && { paddingTop: top }]}>
      <View style={styles.field}>
        <SearchBar autoFocus {...search} />
      </View>
      <HeaderButton
        text="取消"
        color={Colors.text}
        onPress={() => NavigationService.tapBack(NavigationService.goBack)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.ground },
  // The button brings its own room.
  field: { flex: 1, marginRight: -15 },
});
