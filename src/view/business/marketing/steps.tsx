/*
 * Gives the steps of a form their common pieces: a way back, a row of two buttons and a box that
 * looks like an upload target. In the row the left button is tied to stepBack, while the caller
 * names the right one and supplies its action.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * goBack is handed over uncalled, so whether and when it runs is up to tapBack.
 */
export const stepBack = () => NavigationService.tapBack(NavigationService.goBack);

/** Ends a step of a form: the way back beside the way on. */
export const StepButtons = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <View style={styles.steps}>
    <Button size="wide" kind="outline" name="上一步" style={styles.step} onPress={stepBack} />
    <Button size="wide" name={name} style={styles.step} onPress={onPress} />
  </View>
);

/** Shows where pictures would be added. It takes none. */
export const UploadArea = ({ text }: { text: string }) => (
  <View style={styles.area}>
    <ZText style={styles.plus}>+</ZText>
    <ZText style={TextStyles.detail}>{text}</ZText>
  </View>
);

/**
 * With flex: 1 on both buttons the row is shared equally, however long the name of the right one
 * is.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', columnGap: 15 },
  step: { flex: 1 },
  area: {
    height: 140,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.ground,
  },
  plus: { fontSize: 48, lineHeight: 54, fontWeight: '200', color: Colors.muted },
});
