/*
 * Shows a screen on which labels are switched on and off, with the chosen ones repeated in the
 * upper box. Both groups are drawn by one function from one list in state, so a tap in either
 * place changes both. The header button confirms and goes back.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Chip } from '@/widget/form/Chip';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Indexes count from 0 and texts from 1, which gives 标签1 up to 标签20. The text is also the key and
 * the mark of being chosen, so it must stay unique.
 */
const labels = Array.from({ length: 20 }, (_, id) => `标签${id + 1}`);

/** The look of labelling a collected message, with made-up labels. */
export default function AddCollectLabel() {
  const [chosen, setChosen] = useState<string[]>([]);

  const _commit = () => {
    showAlert('收藏成功');
    NavigationService.goBack();
  };
  useHeader({ title: '编辑标签', right: <HeaderButton text="完成" onPress={_commit} /> });

  // A tap on a chosen label takes it out, a tap on another adds it at the end. The upper box still
  // follows the order of `labels`, because it filters that list.
  const chip = (label: string) => {
    const isChoice = chosen.includes(label);
    return (
      <Chip
        key={label}
        kind="checkbox"
        text={label}
        isChosen={isChoice}
        onPress={() =>
          setChosen(isChoice ? chosen.filter((other) => other !== label) : [...chosen, label])
        }
      />
    );
  };

  return (
    <PageContainer>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.input}
        contentContainerStyle={styles.chips}
      >
        {labels.filter((label) => chosen.includes(label)).map(chip)}
        <ZTextInput placeholder="添加标签" style={styles.field} />
      </ScrollView>
      <ZText style={styles.heading}>所有标签</ZText>
      <View style={styles.chips}>{labels.map(chip)}</View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  input: { flexGrow: 0, height: 80, backgroundColor: Colors.ground },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 16, padding: 15 },
  field: { height: 32, width: 100, fontSize: 14 },
  heading: { paddingTop: 15, paddingHorizontal: 15, fontSize: 15, color: Colors.muted },
});
