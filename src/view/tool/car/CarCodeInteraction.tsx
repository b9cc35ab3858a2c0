/*
 * Draws a page around one number plate: the car's facts, an advert box, a message box that folds
 * out, tags with counts and two rows of picture tiles. Only the car's facts come from the route;
 * the rest is built from the constants below. The single piece of state is whether the message box
 * is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import type { CarCodeInteractionParam } from '@/navigation/params/tool';
import type { ScreenProps } from '@/navigation/stack';
import { Button } from '@/widget/Button';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { noAction } from '../standIns';
import { IconTextCell, TagCountCell } from './cells';

/**
 * Six lines, from 24 times "a" to 24 times "f". Each text doubles as its React key, so they must
 * stay different.
 */
const advList = [...'abcdef'].map((letter) => ({ advMsg: letter.repeat(24) }));
/**
 * Each name is both the tag's text and its key. The count is a string because `TagCountCell`
 * prints it as it stands.
 */
const impression = ['大叔', '土豪', '小萝莉'].map((key) => ({ key, num: '55' }));
/**
 * Pairs of caption and file name under `ImageRoots.EXPLORE_ICON`. `as const` keeps them as fixed
 * pairs, so both parts keep their exact types when taken apart. The captions serve as keys and
 * must not repeat within a row.
 */
const tiles = [
  ['挪车', 'nuoche.png'],
  ['洗车提醒', 'carWash.png'],
  ['发起聊天', 'chatpic.png'],
  ['加为好友', 'addFriends.png'],
  ['打   赏', 'dashang.png'],
  ['贴平安福', 'safeFu.png'],
] as const;

/** The look of a plate's own page, with made-up content around the plate. */
export default function CarCodeInteraction({
  route,
}: ScreenProps<Partial<CarCodeInteractionParam>>) {
  // Without `carBrandDetail` the empty object stands in, so the four facts are undefined and the
  // page shows bare labels instead of throwing.
  const { car_brand, place, car_name, models } = route.params.carBrandDetail ?? {};
  // The message box is mounted only while this is true. Folding it away unmounts the input, and
  // text typed there is gone when it opens again.
  const [show, setShow] = useState(false);
  useHeader({ title: '车牌小天地' });
  // The six tiles are cut into `slice(0, 3)` and `slice(3)`, giving two rows of three; a seventh
  // would land in the second row. `row.join()` runs a row's captions and file names together into
  // one string, which gives each row its own key.
  return (
    <PageContainer>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <View style={styles.part}>
          <ZText style={[TextStyles.heading, styles.centred]}>欢迎来到车牌小天地</ZText>
          <View style={styles.car}>
            <ZText style={styles.plate}>{car_brand}</ZText>
            <View style={styles.facts}>
              <ZText style={styles.fact}>归属地: {place}</ZText>
              <ZText style={styles.fact}>车名: {car_name}</ZText>
              <ZText style={styles.fact}>车型: {models}</ZText>
            </View>
          </View>
          <View style={styles.adverts}>
            <ZText style={TextStyles.body}>广告区</ZText>
            <ScrollView nestedScrollEnabled>
              {advList.map(({ advMsg }) => (
                <ZText key={advMsg} style={TextStyles.detail}>
                  {advMsg}
                </ZText>
              ))}
            </ScrollView>
          </View>
        </View>
        <ZSplitLine />
        <Row title="留言" titleStyle={styles.title} onPress={() => setShow(!show)} />
        {show ? (
          <View style={styles.message}>
            <ZTextInput multiline accessibilityLabel="留言内容" style={styles.input} />
            <Button size="small" name="发表" style={styles.publish} onPress={noAction} />
          </View>
        ) : null}
        <ZSplitLine />
        <View style={styles.part}>
          <ZText style={styles.title}>印象</ZText>
          <View style={styles.spread}>
            {impression.map(({ key, num }) => (
              <TagCountCell key={key} text={key} label={num} />
            ))}
          </View>
          <ZText style={[TextStyles.detail, styles.centred]}>添加新标签</ZText>
        </View>
        <ZSplitLine />
        {[tiles.slice(0, 3), tiles.slice(3)].map((row) => (
          <View key={row.join()} style={[styles.spread, styles.tiles]}>
            {row.map(([text, picture]) => (
              <IconTextCell
                key={text}
                text={text}
                image={{ uri: ImageRoots.EXPLORE_ICON + picture }}
                dlBoxStyle={{ width: 80, height: 100 }}
                imgStyle={{ width: 60, height: 60 }}
                textStyle={{ fontSize: 16 }}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The plate's `lineHeight` equals its height of 60, which centres the single line vertically, so
 * change both together. Its `overflow: 'hidden'` lets the rounded corners clip the background. The
 * advert box has a fixed height of 120, so longer content scrolls inside it instead of pushing the
 * page down.
 */
const styles = StyleSheet.create({
  part: { padding: 15, rowGap: 14 },
  centred: { textAlign: 'center' },
  title: { fontSize: 18 },
  car: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  plate: {
    width: 160,
    height: 60,
    lineHeight: 60,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 20,
    letterSpacing: 4,
    textAlign: 'center',
    color: Colors.surface,
    backgroundColor: Colors.link,
  },
  facts: { flex: 1, rowGap: 2 },
  fact: { color: Colors.success },
  adverts: {
    height: 120,
    padding: 10,
    rowGap: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.line,
  },
  message: { width: '90%', alignSelf: 'center', paddingBottom: 12, rowGap: 10 },
  input: { height: 100, padding: 8, borderWidth: 0.5, textAlignVertical: 'top' },
  publish: { alignSelf: 'flex-end', backgroundColor: Colors.amber },
  spread: { flexDirection: 'row', justifyContent: 'space-evenly' },
  tiles: { marginTop: 8 },
});
