import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { CallbackParam } from '@/navigation/params';
import { SearchBar, type SearchBarProps } from '@/widget/form/SearchBar';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';

/** The top of a screen that searches and hands one row back. */
export function PickerSearch({ title, ...search }: SearchBarProps & { title: string }) {
  useHeader({ title });
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <SearchBar autoFocus {...search} />
      </View>
      <HeaderButton text="取消" color={Colors.text} onPress={() => handBack({}, undefined)} />
    </View>
  );
}

/** Ends a picker: its opener hears of one choice, however often the row is tapped. */
export const handBack = <Picked,>({ callBack }: Partial<CallbackParam<Picked>>, picked: Picked) =>
  NavigationService.tapBack(() => {
    callBack?.(picked);
    NavigationService.goBack();
  });

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.ground },
  // The button brings its own room.
  field: { flex: 1, marginRight: -15 },
});
