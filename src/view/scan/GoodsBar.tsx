/*
 * Builds an action bar from two small tables, one for picture actions and one for wide coloured
 * ones. The first item of each row is at once the shown text, the React key and the name under
 * which its handler is found.
 */
import type { ImageSourcePropType } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ActionBar, PictureAction, WideAction } from '@/widget/ActionBar';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Colors } from '@/widget/theme';

const narrow: ['订阅' | '心愿清单', ImageSourcePropType][] = [
  ['订阅', ExploreImages.subscribe],
  ['心愿清单', { uri: `${ImageRoots.ORVANE_ICON}collectIcon.png` }],
];

const wide = [
  ['投票', Colors.red],
  ['推荐', Colors.amber],
] as const;

/**
 * A new row in wide extends this by itself; one in narrow needs its written union extended first.
 */
type Name = (typeof narrow | typeof wide)[number][0];

/** The bar under a goods page. */
export const GoodsBar = ({ actions }: { actions?: Record<Name, () => unknown> }) => (
  <ActionBar>
    {narrow.map(([name, icon]) => (
      <PictureAction key={name} text={name} source={icon} onPress={actions?.[name]} />
    ))}
    {wide.map(([name, color]) => (
      <WideAction key={name} text={name} color={color} onPress={actions?.[name]} />
    ))}
  </ActionBar>
);
