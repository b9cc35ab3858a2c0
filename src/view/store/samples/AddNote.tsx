/*
 * Draws a form for a remark: a text field with a counter, a row of ready-made tastes and an edit
 * mark. Typing updates one piece of state, and that feeds the counter alone. The tags and the edit
 * mark have no handlers, so the field is the one way to change the count.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Tag } from '@/widget/Tag';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { layout } from './shared';

/**
 * Both limits the field and forms the right half of the counter, so the two agree: 12 letters show
 * as 12/50.
 */
const longest = 50;
const tastes = ['不吃辣', '少放辣', '多放辣', '不吃葱', '不吃香菜', '不吃蒜'];

/** A sample remark on a meal, which is not kept. */
export default function AddNote() {
  useHeader({ title: '添加备注', right: <HeaderButton text="完成" onPress={() => {}} /> });
  // The field gets no `value` and holds its own text; setting this state elsewhere would move the
  // counter but not the text.
  const [note, setNote] = useState('');
  return (
    <PageContainer style={styles.page}>
      <ZTextInput
        autoFocus
        multiline
        accessibilityLabel="备注"
        placeholder="口味、偏好等要求"
        maxLength={longest}
        onChangeText={setNote}
        style={styles.input}
      />
      <ZText style={[TextStyles.note, styles.atRight]}>{`${note.length}/${longest}`}</ZText>
      <ZText style={TextStyles.body}>快捷标签</ZText>
      <View style={styles.tastes}>
        {tastes.map((taste) => (
          <Tag key={taste} text={taste} tone="muted" />
        ))}
      </View>
      <View style={[layout.line, styles.atRight]}>
        <Image source={pencil} accessible={false} style={styles.pencil} />
        <ZText style={TextStyles.detail}>编辑</ZText>
      </View>
    </PageContainer>
  );
}

/**
 * May stand below the component, which reads it only on render, when the module has run to its
 * end.
 */
const pencil = require('@assets/icons/home/edit.png');

const styles = StyleSheet.create({
  page: { padding: 15, rowGap: 12 },
  input: {
    height: 120,
    padding: 10,
    fontSize: 15,
    textAlignVertical: 'top',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.line,
  },
  atRight: { alignSelf: 'flex-end' },
  tastes: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  pencil: { width: 16, height: 16 },
});
