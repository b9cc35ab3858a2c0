/*
 * Lets the user add goods to a bill in two ways and lists them with a delete button each. Both the
 * scanner's callback and the typed name end in `bill.addGoods`, and the rows are drawn from
 * `bill.goods`, so the goods themselves are owned by the bill passed in. Only the open state of
 * the typing row and its text are kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { ExploreGoodsListParam } from '@/navigation/params';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { ImageButton } from '@/widget/ImageButton';
import { SettlingRow, SettlingRows } from '@/widget/list/SettlingRow';
import { WidgetIcons } from '@/widget/picture/WidgetIcons';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { useBill } from './useBill';

/**
 * The label is also the React key, so labels must differ within one group. `picture` is a file
 * name that gets appended to the icon root.
 */
type Control = [label: string, picture: string, onPress: () => void];

const Controls = ({ of }: { of: Control[] }) => (
  <View style={styles.controls}>
    {of.map(([label, picture, onPress]) => (
      <ImageButton
        key={label}
        label={label}
        source={{ uri: ImageRoots.EXPLORE_ICON + picture }}
        style={styles.control}
        onPress={onPress}
      />
    ))}
  </View>
);

/** What was bought: scanned, or typed by name. */
export function BillGoods({ bill }: { bill: ReturnType<typeof useBill> }) {
  const [showAddGood, setShowAddGood] = useState(false);
  // Held outside the typing row, so folding the row away keeps an unfinished name and opening it
  // again shows it.
  const [goodsName, setGoodsName] = useState('');

  // A scan may bring details under one of three names, and the first one present supplies the
  // goods' name. With code '123' and only `BooksDetail` named 'Atlas', the line is code '123' and
  // name 'Atlas'. Without details the name is '', without a code the code is ''.
  function addScanned({ code = '', ...known }: ExploreGoodsListParam) {
    const detail = known.goodsDetail ?? known.BooksDetail ?? known.MedicineDetail;
    void bill.addGoods({ code_id: code, goods_name: detail?.goods_name ?? '' });
  }
  const scan = () => NavigationService.gotoQRcode({ invoice: true, callback: addScanned });

  // Serves the keyboard's submit key and the confirm icon alike. A name of mere spaces is ignored
  // and stays in the field. Otherwise the field is emptied while the row stays open, ready for the
  // next name; the trimmed text was taken beforehand, so emptying does not affect what is added.
  // Typed goods carry an empty code.
  function clickPairNumber() {
    const goods_name = goodsName.trim();
    if (!goods_name) return;
    setGoodsName('');
    void bill.addGoods({ code_id: '', goods_name });
  }

  const ways: Control[] = [
    ['扫码添加商品', 'saoyisaoIcon.png', scan],
    ['添加商品', 'invoicePlus.png', () => setShowAddGood(true)],
  ];
  // Shown at the end of the typing row, and so only while it is open; `ways` above stays visible
  // throughout.
  const answers: Control[] = [
    ['收起', 'chaDeleteIcon.png', () => setShowAddGood(false)],
    ['确认添加', 'pairNumber.png', clickPairNumber],
  ];

  // Each row passes the line object itself to `SettlingRow` and to `deleteGoods`, not its name or
  // position. Names may repeat and positions shift after a deletion, so neither would reliably
  // tell one line from another.
  return (
    <SettlingRows>
      <Section>
        <FormLine right={<Controls of={ways} />}>
          <ZText style={styles.title}>
            商品上传 <ZText style={TextStyles.note}>(选填)</ZText>
          </ZText>
        </FormLine>
        {showAddGood ? (
          <FormRow
            autoFocus
            placeholder="请输入商品的名称"
            value={goodsName}
            onChangeText={setGoodsName}
            onSubmitEditing={clickPairNumber}
            right={<Controls of={answers} />}
          />
        ) : null}
        {bill.goods.map((line, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand twice
          <SettlingRow key={at} id={line} index={at}>
            <Row
              title={line.goods_name}
              titleStyle={TextStyles.body}
              control={
                <ImageButton
                  label={`删除 ${line.goods_name}`}
                  source={WidgetIcons.delete}
                  style={styles.remove}
                  onPress={() => bill.deleteGoods(line)}
                />
              }
            />
          </SettlingRow>
        ))}
      </Section>
    </SettlingRows>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16 },
  controls: { flexDirection: 'row', columnGap: 20 },
  control: { width: 26, height: 26 },
  remove: { width: 20, height: 20, marginRight: 3 },
});
