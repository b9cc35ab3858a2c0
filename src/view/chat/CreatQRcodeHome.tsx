/*
 * Lets the user type a title, pick one state of the flat and edit a table of questions and
 * answers, and draws the title and the table again as a preview. The inputs are controlled: each
 * change goes through edit, remove or add into the menu state, and both the table and the preview
 * are rendered from it, so they cannot drift apart. Rows are known by their id, not by their
 * place. Submitting shows an alert and leaves the state as it is.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { Chip } from '@/widget/form/Chip';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { ImageButton } from '@/widget/ImageButton';
import { SettlingRow, SettlingRows } from '@/widget/list/SettlingRow';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const flatStates = ['自用', '出租', '在售'];

/**
 * Serves as the first value of the state. The functions below copy the array and the changed entry
 * instead of writing to them, so these samples are the same each time the screen opens.
 */
const sampleMenu = [
  { id: 1, question: '作息时间', answer: '朝九晚五,双休' },
  { id: 2, question: '出租信息', answer: '整套出租,中介勿扰' },
];

/** Prepares the chat room behind a flat's QR code, with a preview. Nothing leaves the phone. */
export default function CreatQRcodeHome() {
  useHeader({ title: '创建二维码聊天室' });
  const [title, setTitle] = useState('');
  const [flatState, setFlatState] = useState('');
  // The ids rise from top to bottom, because add only appends and takes the last id plus one: rows
  // 1 and 2 are followed by 3, also after row 1 is removed, and an empty menu starts again at 1.
  // This keeps ids distinct among the present rows, though the id of a removed last row can come
  // back. An insertion in the middle or a reordering would break the rule.
  const [menu, setMenu] = useState(sampleMenu);

  // Only the fields present in change replace those of the entry, so typing an answer leaves the
  // question alone. The update works on the newest menu, so two edits before a render both count.
  const edit = (id: number, change: { question?: string; answer?: string }) =>
    setMenu((menu) => menu.map((entry) => (entry.id === id ? { ...entry, ...change } : entry)));
  const remove = (id: number) => setMenu((menu) => menu.filter((entry) => entry.id !== id));
  // One blank in each, so that the new row shows in the preview.
  const add = () =>
    setMenu((menu) => [...menu, { id: (menu.at(-1)?.id ?? 0) + 1, question: ' ', answer: ' ' }]);

  // Taps on buttons work while the keyboard is open, because handled taps are let through. The
  // preview leaves out a row only when both its texts are empty. A blank is not empty, so a row
  // fresh from add does show, as brackets and a colon around blanks, and it disappears once both
  // blanks are deleted.
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <View style={styles.row}>
        <ZText style={styles.label}>标题</ZText>
        <ZTextInput
          value={title}
          onChangeText={setTitle}
          placeholder="例:阳光花园6栋2单元301室"
          style={styles.title}
        />
        <ZText style={styles.warning}>被冒领?</ZText>
      </View>

      <View style={styles.row}>
        <ZText style={styles.label}>房态</ZText>
        {flatStates.map((name) => (
          <Chip
            key={name}
            kind="radio"
            text={name}
            isChosen={name === flatState}
            onPress={() => setFlatState(name)}
          />
        ))}
      </View>

      <ZText style={styles.heading}>欢迎菜单</ZText>
      <View style={styles.table}>
        <View style={styles.tableRow}>
          <ZText style={[styles.question, styles.column]}>问题</ZText>
          <ZText style={[styles.answer, styles.column]}>答案</ZText>
          <View style={styles.end} />
        </View>
        <SettlingRows>
          {menu.map(({ id, question, answer }, at) => (
            <SettlingRow key={id} id={id} index={at} style={[styles.tableRow, styles.entry]}>
              <ZTextInput
                value={question}
                onChangeText={(question) => edit(id, { question })}
                placeholder="请输入问题"
                style={[styles.question, styles.cell]}
              />
              <ZTextInput
                value={answer}
                onChangeText={(answer) => edit(id, { answer })}
                placeholder="请输入答案"
                style={[styles.answer, styles.cell]}
              />
              <View style={styles.end}>
                <ImageButton
                  source={{ uri: `${ImageRoots.CHAT_ICON}delete.png` }}
                  label={`删除${question}`}
                  style={styles.delete}
                  onPress={() => NavigationService.isTapMeant && remove(id)}
                />
              </View>
            </SettlingRow>
          ))}
        </SettlingRows>
      </View>
      <View style={styles.center}>
        <ImageButton
          source={{ uri: `${ImageRoots.CHAT_ICON}add.png` }}
          label="添加问题"
          style={styles.add}
          onPress={add}
        />
      </View>

      <ZText style={styles.heading}>预览</ZText>
      <View style={styles.preview}>
        {title ? <ZText style={styles.text}>{title}</ZText> : null}
        {menu
          .filter(({ question, answer }) => question || answer)
          .map(({ id, question, answer }) => (
            <ZText key={id} style={[styles.text, styles.blue]}>
              {`[ ${question} ] : ${answer}`}
            </ZText>
          ))}
      </View>

      <View style={styles.center}>
        <Button name="提交" onPress={() => showAlert('创建成功')} style={styles.submit} />
      </View>
    </ScrollView>
  );
}

/**
 * Holds the colour alone, so that each style can spread it and choose which sides get a border.
 */
const line = { borderColor: Colors.line };

/**
 * question, answer and end share a row at roughly 2 to 6 to 1. The heading and the entries use the
 * same three styles, so the columns stay in line only while both keep them. A minWidth of 0 lets
 * an input shrink below the width of its text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.surface },
  content: { padding: 15, rowGap: 15 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  label: { width: 40, fontSize: 15 },
  title: { flex: 1, minWidth: 0, fontSize: 15, borderBottomWidth: 1, ...line },
  warning: { fontSize: 13, color: Colors.danger },
  heading: { fontSize: 15, fontWeight: '500' },
  table: { borderWidth: 1, borderRadius: 4, ...line },
  tableRow: { flexDirection: 'row', alignItems: 'center' },
  entry: { borderTopWidth: 1, ...line },
  column: { lineHeight: 36, fontSize: 13, color: Colors.muted, textAlign: 'center' },
  cell: { minWidth: 0, fontSize: 14 },
  question: { flex: 2, paddingHorizontal: 8 },
  answer: { flex: 6, paddingHorizontal: 8, borderLeftWidth: 1, borderRightWidth: 1, ...line },
  end: { flex: 1, alignItems: 'center' },
  delete: { width: 25, height: 25 },
  center: { alignItems: 'center' },
  add: { width: 40, height: 40 },
  preview: { padding: 12, rowGap: 6, borderRadius: 6, backgroundColor: Colors.ground },
  text: { fontSize: 14 },
  blue: { color: Colors.link },
  submit: { width: '40%' },
});
