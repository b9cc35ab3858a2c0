/*
 * Turns a card's rule into titled blocks of label and value lines, with one block of pictures
 * after them. `ruleTexts` decides which groups and lines exist, so empty values are not checked
 * for here. Titles and labels serve as keys, so titles must differ between groups, and labels
 * within one. The picture grid is keyed by its joined ids: another list of pictures mounts a new
 * grid.
 */
import { StyleSheet, View } from 'react-native';

import { ImageUrl } from '@/service/ImageUrl';
import type { CardRule } from '@/service/records/CardRule';
import { PhotoPickerGrid } from '../form/PhotoPickerGrid';
import { Section } from '../row/Section';
import { SelectableText } from '../SelectableText';
import { Colors, TextStyles } from '../theme';
import { ruleTexts } from './ruleTexts';

/** The rules of a card, and their pictures, as white blocks on a grey page. */
export const CardRuleView = ({ cardRule }: { cardRule: CardRule }) => (
  <>
    {ruleTexts(cardRule).map(({ title, items }) => (
      <Section key={title}>
        <SelectableText role="heading" style={styles.title}>
          {title}
        </SelectableText>
        {items.map(([label, value]) => (
          <View key={label} style={styles.item}>
            <SelectableText style={styles.label}>{label}</SelectableText>
            <SelectableText style={styles.value}>{value}</SelectableText>
          </View>
        ))}
      </Section>
    ))}
    {cardRule.image_id.length > 0 ? (
      <Section>
        <PhotoPickerGrid
          key={cardRule.image_id.join()}
          isShowAdd={false}
          imageUrl={cardRule.image_id.map(ImageUrl.getCardBagCardImage)}
        />
      </Section>
    ) : null}
  </>
);

/**
 * The label keeps its width; the value takes the rest of the row and wraps there.
 */
const styles = StyleSheet.create({
  title: { ...TextStyles.body, fontWeight: '600', paddingHorizontal: 15, paddingVertical: 12 },
  item: { paddingHorizontal: 15, paddingVertical: 12, flexDirection: 'row', columnGap: 12 },
  label: { ...TextStyles.body, flexShrink: 0, color: Colors.muted },
  value: { ...TextStyles.body, flex: 1, textAlign: 'right' },
});
