/*
 * Shows a car's page from the plate and place in the route parameters. The band with the plate,
 * the card of actions, the strip of people and the impressions scroll together, while the bar of
 * three marks stays fixed below them. Mark draws each pair of picture and text, and only its size,
 * colour and style differ from place to place. Presses on the rows and on the heads in the strip
 * just open an alert.
 */
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageRoots } from '@/core/config';
import type { LicensePlateParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * One source object, made when the module loads and shared by the marks, the heads and the round
 * picture on the band.
 */
const sample = { uri: `${ImageRoots.MINE_ICON}order.jpg` };

interface MarkProps {
  text: string;
  /**
   * Both sides of the picture. Half of it is the radius, so 40 gives a circle with a radius of 20.
   */
  size: number;
  /**
   * Colours the text alone and leaves the picture as it is. Marks on the coloured band pass the
   * surface colour.
   */
  color?: string;
  /**
   * Applied after the base style, so inRow can turn the column into a row, and rest makes
   * neighbouring marks share the width equally.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * A plain view without a press handler, so a mark that should react to a tap has to be wrapped by
 * its user or given one here.
 */
const Mark = ({ text, size, color = Colors.text, style }: MarkProps) => (
  <View style={[styles.mark, style]}>
    <Image source={sample} style={{ width: size, height: size, borderRadius: size / 2 }} />
    <ZText style={{ fontSize: 13, color }}>{text}</ZText>
  </View>
);

/**
 * The names double as React keys, so no two may be the same.
 */
const PlateMeetStrip = () => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
  >
    {['路过的小鹿', '晚风'].map((name) => (
      <View key={name} style={styles.mark}>
        <ImageButton
          source={sample}
          label={name}
          style={styles.head}
          onPress={() => showAlert('ssss')}
        />
        <ZText style={TextStyles.note}>{name}</ZText>
      </View>
    ))}
  </ScrollView>
);

/** A sketch of a car's page: all but the plate and its place is sample content. */
export default function LicensePlate({ route }: ScreenProps<Partial<LicensePlateParam>>) {
  // The empty object covers a missing carBrandDetail and the two defaults cover undefined fields
  // inside it, so neither text can read "undefined". With an empty place the second line still
  // shows the four fixed spaces and the city; they are non-breaking, which keeps the line from
  // wrapping there.
  const { car_brand = '', place = '' } = route.params.carBrandDetail ?? {};
  useHeader({ title: '车牌' });
  return (
    <PageContainer>
      <ScrollView>
        <View style={styles.band}>
          <View style={styles.plate}>
            <ZText style={styles.number}>{car_brand}</ZText>
            <ZText style={styles.place}>{`${place}${'\u00A0'.repeat(4)}上海市`}</ZText>
          </View>
          <Image source={sample} accessibilityLabel="已认证" style={styles.certified} />
          <View style={styles.labels}>
            {['健康', '星座', '顺风车', '车主'].map((text) => (
              <Mark key={text} text={text} size={22} color={Colors.surface} />
            ))}
            <View style={styles.rest} />
            {['3', '56'].map((text) => (
              <Mark key={text} text={text} size={18} color={Colors.surface} style={styles.inRow} />
            ))}
          </View>
        </View>
        <View style={styles.actions}>
          {['立即挪车', '添加好友', '联系车主'].map((text) => (
            <Mark key={text} text={text} size={40} style={styles.rest} />
          ))}
        </View>
        <Row
          title="遇见"
          value="更多"
          arrow={`${ImageRoots.HOME_ICON}next.png`}
          onPress={() => showAlert('sss')}
        />
        <PlateMeetStrip />
        <SeparatorBar />
        <ZText style={styles.impressions}>这里是印象区域</ZText>
        <SeparatorBar />
        <Row title="问问" onPress={() => showAlert('sss')} />
      </ScrollView>
      <View style={styles.bar}>
        {['提问', '踩', '赞'].map((text, at) => (
          <Mark
            key={text}
            text={text}
            size={20}
            style={[styles.inRow, styles.rest, at === 1 && styles.middle]}
          />
        ))}
      </View>
    </PageContainer>
  );
}

/**
 * The actions card has a top margin of -28, which pulls it up over the lower edge of the band;
 * marginTop beats margin in React Native whatever their order, so the other sides keep 15. The
 * number's height and line height are both 46 to centre it, and must change together. An empty
 * view with rest also serves as the spacer that pushes the last two labels to the right.
 */
const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  inRow: { flexDirection: 'row' },
  rest: { flex: 1 },
  band: { height: 190, padding: 15, rowGap: 14, backgroundColor: Colors.brand },
  plate: {
    width: 200,
    alignSelf: 'center',
    borderWidth: 2,
    borderRadius: 6,
    borderColor: Colors.surface,
  },
  number: {
    ...TextStyles.figure,
    height: 46,
    fontSize: 28,
    lineHeight: 46,
    textAlign: 'center',
    color: Colors.surface,
  },
  place: {
    lineHeight: 28,
    textAlign: 'center',
    color: Colors.surface,
    borderTopWidth: 1,
    borderColor: Colors.surface,
  },
  certified: { position: 'absolute', top: 40, right: 22, width: 28, height: 28, borderRadius: 14 },
  labels: { flexDirection: 'row', columnGap: 14 },
  actions: {
    marginTop: -28,
    margin: 15,
    paddingVertical: 14,
    flexDirection: 'row',
    borderRadius: 10,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.14)',
  },
  strip: { paddingHorizontal: 15, paddingBottom: 15, columnGap: 15 },
  head: { width: 40, height: 40, borderRadius: 20 },
  impressions: { ...TextStyles.detail, padding: 30, textAlign: 'center' },
  bar: {
    paddingVertical: 14,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  middle: { borderLeftWidth: 1, borderRightWidth: 1, borderColor: Colors.line },
});
