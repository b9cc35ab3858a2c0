/*
 * Draws a form with a fixed bar code and three text fields described by a table. Each field is
 * checked when it loses focus, and a failed check only shows a toast. Submitting opens the points
 * dialog, whose visibility is held here and handed down with its setter.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { AddGoodsPointsModal } from './AddGoodsPointsModal';

/**
 * Any character counts, so a single space passes and only '' fails.
 */
const isGiven = (text: string) => text !== '';

/**
 * Each entry holds title, placeholder, check and complaint, in the order the form destructures
 * them. The title is also the React key and the key of the typed text, so no two titles may be
 * equal.
 */
const fields = [
  ['名称：', '例：青柠坡薄荷味口香糖', Util.IsChinese, '请输入品牌+名称'],
  ['规格：', '例：56粒/瓶', isGiven, '请输入规格'],
  ['价格：', '例：¥10.8', isGiven, '请输入价格'],
] as const;

/** A sketch of adding goods for a point. Nothing is sent, and nothing is credited. */
export default function ScanAddGoods() {
  // Texts by field title. A field not yet typed in has no entry and is read as ''; leaving it
  // untouched therefore fails isGiven and brings up its complaint.
  const [texts, setTexts] = useState<Record<string, string>>({});
  // Submitting sets this without looking at the texts, so a complaint from a field does not hold
  // the dialog back.
  const [show, setShow] = useState(false);
  useHeader({ title: '添加商品' });
  return (
    <FormPage action="提交商品信息" onSubmit={() => setShow(true)}>
      <Section>
        <FormLine title="条码：">
          <ZText style={styles.code}>20000000000158</ZText>
        </FormLine>
        {fields.map(([title, placeholder, passes, complaint]) => (
          <FormRow
            key={title}
            title={title}
            placeholder={placeholder}
            value={texts[title] ?? ''}
            onChangeText={(text) => setTexts({ ...texts, [title]: text })}
            onBlur={() => passes(texts[title] ?? '') || toast(complaint)}
          />
        ))}
      </Section>
      <Block style={styles.slot}>
        <Image source={{ uri: `${ImageRoots.MINE_ICON}camera.png` }} style={styles.camera} />
        <ZText style={TextStyles.note}>最多添加5张</ZText>
      </Block>
      <AddGoodsPointsModal show={show} closeModal={setShow} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  code: { ...TextStyles.body, fontSize: 16 },
  slot: { rowGap: 6 },
  camera: { width: 80, height: 80 },
});
