import { StyleSheet } from 'react-native';

/** The texts of list rows that have a title and a line below it. */
export const ListTextStyles = StyleSheet.create({
  titleTextStyle: { fontSize: 18, color: '#3E3E3E' },
  describeTextStyle: { fontSize: 14, color: '#A0A0A0' },
  border: { paddingHorizontal: 20 },
});
