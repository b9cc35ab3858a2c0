/*
 * Shows a page for typing a delivery remark of up to 50 characters, with a row of tags and an edit
 * line beneath the input. It keeps no state of its own: the text is left to `TextEditPage`, and
 * the rest is handed to that page as children.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { TextEditPage } from '@/widget/form/TextEditPage';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Each text is both the label and the React key of its button, so no text may occur twice.
 */
const quickTags = ['仅周末配送', '仅工作日配送'];

/** A remark for the delivery. No order asks for one yet, so what is typed goes nowhere. */
export default function AddRemark() {
  // The pencil is not accessible by itself, since the word beside it already says what it shows.
  return (
    <TextEditPage
      title="添加备注"
      action="完成"
      placeholder="配送时间等"
      maxLength={50}
      isMultiline
      autoFocus
      onSubmit={() => {}}
    >
      <Block title="快捷标签">
        <View style={styles.tags}>
          {quickTags.map((tag) => (
            <Button
              key={tag}
              name={tag}
              kind="plain"
              size="small"
              onPress={() => showAlert('点击了仅周末配送')}
            />
          ))}
        </View>
        <View style={styles.edit}>
          <Image
            source={{ uri: `${ImageRoots.MINE_ICON}autograph.png` }}
            accessible={false}
            style={styles.pencil}
          />
          <ZText style={TextStyles.detail}>编辑</ZText>
        </View>
      </Block>
    </TextEditPage>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', columnGap: 12 },
  edit: { marginTop: 16, flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  pencil: { width: 16, height: 16 },
});
