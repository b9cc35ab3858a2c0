import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const narrow: ['订阅' | '心愿清单', ImageSourcePropType][] = [
  ['订阅', ExploreImages.subscribe],
  ['心愿清单', { uri: `${ImageRoots.ORVANE_ICON}collectIcon.png` }],
];

const wide = [
  ['投票', Colors.red],
  ['推荐', Colors.amber],
] as const;

type Name = (typeof narrow | typeof wide)[number][0];

/** The bar under a goods page. */
export const GoodsBar = ({ actions }: { actions?: Record<Name, () => unknown> }) => (
  <View style={styles.bar}>
    {narrow.map(([name, icon]) => (
      <Pressable key={name} role="button" style={styles.cell} onPress={() => actions?.[name]()}>
        <Image source={icon} accessible={false} style={styles.icon} />
        <ZText style={TextStyles.note}>{name}</ZText>
      </Pressable>
    ))}
    {wide.map(([name, backgroundColor]) => (
      <Pressable
        key={name}
        role="button"
        style={[styles.cell, styles.wide, { backgroundColor }]}
        onPress={() => actions?.[name]()}
      >
        <ZText style={styles.action}>{name}</ZText>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  wide: { flex: 2 },
  icon: { width: 22, height: 22 },
  action: { fontSize: 16, fontWeight: '600', color: Colors.surface },
});
