/*
 * Asks for the type, name and keywords of the website behind a code. Chips offer ready answers,
 * one for the type and several for the keywords, and `other` in either group brings up an input
 * for the user's own words. Choices and typed texts are both kept in `form`.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '@/widget/form/Chip';
import { Section } from '@/widget/row/Section';
import { ScreenDimensions } from '@/widget/theme';
import { CodeRow, type FormProps, InputRow } from './rows';
import { other } from './submissions';

const webType = ['小程序', '官网', '商城', 'APP', '搜索', other];
const keyWords = ['娱乐', '专业', '宣传', '管理', '购物', '信息', '合作', '展示', other];

export function WebsiteForm({ code, form }: FormProps) {
  const { selectedWebType, selectedWebKeywords } = form.values;

  // `other` leaves `website_type` as it was, so after 官网 the input that appears still holds 官网.
  const selectWebType = (chip: string) =>
    form.set({ selectedWebType: chip, ...(chip !== other && { website_type: chip }) });

  // A tap adds a word at the end or takes it out again: 购物 turns [娱乐] into [娱乐, 购物], and 娱乐 then
  // leaves [购物].
  const selectKeyword = (chip: string) =>
    form.set(({ selectedWebKeywords: chosen }) => ({
      selectedWebKeywords: chosen.includes(chip)
        ? chosen.filter((word) => word !== chip)
        : [...chosen, chip],
    }));

  return (
    <>
      <Section>
        <CodeRow code={code} />
      </Section>
      <Section title="选择类型">
        <Chips kind="radio" texts={webType} chosen={[selectedWebType]} onPress={selectWebType} />
        {selectedWebType === other && <InputRow title="类型" {...form.text('website_type')} />}
        <InputRow title="名称" {...form.text('name')} />
      </Section>
      <Section title="选择关键词">
        <Chips
          kind="checkbox"
          texts={keyWords}
          chosen={selectedWebKeywords}
          onPress={selectKeyword}
        />
        {selectedWebKeywords.includes(other) && (
          <InputRow title="关键词" {...form.text('customKeyword')} />
        )}
      </Section>
    </>
  );
}

interface ChipsProps {
  kind: 'radio' | 'checkbox';
  texts: string[];
  chosen: string[];
  onPress: (text: string) => void;
}

/**
 * Whether one or several can be chosen is up to `onPress`. The texts serve as keys, so they must
 * differ.
 */
const Chips = ({ kind, texts, chosen, onPress }: ChipsProps) => (
  <View style={styles.chips}>
    {texts.map((text) => (
      <Chip
        key={text}
        kind={kind}
        text={text}
        isChosen={chosen.includes(text)}
        style={styles.chip}
        onPress={() => onPress(text)}
      />
    ))}
  </View>
);

const gap = 12;

/**
 * A window 375 wide gives (375 - 30 - 36) / 4 = 77.25, rounded down to 77, since a wider chip
 * would push the fourth onto the next line. The width is read once, when the module loads.
 */
const styles = StyleSheet.create({
  chips: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap },
  // Four in a row, from margin to margin.
  chip: { width: Math.floor((ScreenDimensions().width - 30 - 3 * gap) / 4), paddingHorizontal: 0 },
});
