/*
 * Builds a search page from a field in the header, a section for the history and one for
 * suggestions. Both sections lay out their texts through Entries. The only state is whether the
 * suggestions are open, which a tap on their title row switches. The texts are constants of this
 * module, so nothing is loaded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import type { GuessLikeItem } from '@/service/ServiceEquityNanny';
import { FormPage } from '@/widget/form/FormPage';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Entries uses the text itself as the key, so no text may occur twice.
 */
const history = ['云南大理', '海南三亚'];
/**
 * While this is empty the section consists of its title row alone, whichever eye that row shows.
 */
const suggestions: GuessLikeItem[] = [];

const icon = (name: string) => ImageRoots.CHAT_ICON + name;

/**
 * Stands outside the component, so the header gets the same function at each render. A new one
 * each time could make React mount the field anew and lose what was typed.
 */
const searchField = () => (
  <ZTextInput placeholder="检索您的需求" aria-label="检索您的需求" style={styles.field} />
);

/** The look of the equity nanny's search, with a made-up history. What is typed leads nowhere. */
export default function Retrieval() {
  useHeader({ headerTitle: searchField, right: <ZText style={styles.search}>检索</ZText> });
  const [isShown, setIsShown] = useState(true);
  return (
    <FormPage>
      <Section>
        <Row
          title="历史记录"
          control={
            <ImageButton
              source={{ uri: icon('trash.png') }}
              label="清除历史记录"
              style={styles.trash}
              onPress={() => showAlert('', '清楚历史记录')}
            />
          }
        />
        <Entries texts={history} />
      </Section>
      <Section>
        <Row
          title="猜你想搜的"
          arrow={icon(isShown ? 'eyesShow.png' : 'eyesHide.png')}
          onPress={() => setIsShown(!isShown)}
        />
        {isShown && suggestions.length > 0 ? (
          <Entries texts={suggestions.map(({ text }) => text)} />
        ) : null}
      </Section>
    </FormPage>
  );
}

/**
 * Two entries share a line and the rest wrap, so three texts take two lines. It may stand below
 * Retrieval, because it is first used when that renders, after the module has run.
 */
const Entries = ({ texts }: { texts: string[] }) => (
  <View style={styles.entries}>
    {texts.map((text) => (
      <ZText key={text} style={styles.entry}>
        {text}
      </ZText>
    ))}
  </View>
);

/**
 * In entry the shared detail style is spread first, so that width and padding given here win over
 * it.
 */
const styles = StyleSheet.create({
  field: {
    width: 220,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    fontSize: 15,
    backgroundColor: Colors.surface,
  },
  search: { paddingHorizontal: 15, fontSize: 16, color: Colors.surface },
  trash: { width: 20, height: 20 },
  entries: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { ...TextStyles.detail, width: '50%', padding: 15 },
});
