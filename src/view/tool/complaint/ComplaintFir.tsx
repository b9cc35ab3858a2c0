/*
 * Lays out a complaint form: a list of reasons, an option to block the account, a field for
 * remarks, a submit button and the terms. The page holds no state of its own. A chosen reason is
 * only logged, the remarks stay inside their input, and submitting simply moves on to the
 * confirmation page.
 */
import { ScrollView, StyleSheet, TextInput } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { BlacklistOptionRow } from './BlacklistOptionRow';
import { ComplaintTerms } from './ComplaintTerms';
import { RadioChoiceList } from './RadioChoiceList';

/**
 * Each title is widened into the shape that `RadioChoiceList` takes, with the same two pictures
 * for every reason. Adding a title to the list is enough to offer another reason.
 */
const reasons = [
  '发布色情信息',
  '发布暴力恐怖信息',
  '发布骚扰信息',
  '发布政治敏感信息',
  '发布其他违法信息',
].map((title) => ({
  title,
  image: `${ImageRoots.EXPLORE_ICON}button02.png`,
  image2: `${ImageRoots.EXPLORE_ICON}button.png`,
}));

/** The form of a complaint about an account. The server does not hear of it. */
export default function ComplaintFir() {
  // With `keyboardShouldPersistTaps="handled"` a tap on the submit button counts even while the
  // keyboard is open; otherwise the first tap would only close it.
  return (
    <PageContainer isGrey>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Section title="选择投诉该账号的原因">
          <RadioChoiceList
            data={reasons}
            selectIndex={1}
            imageStyle={styles.radio}
            onPress={(index, { title }) => console.log('投诉原因：', index, title)}
          />
        </Section>
        <Section>
          <BlacklistOptionRow
            title="同时拉倒黑名单"
            textMsg="不再接收该用户的留言板和临时会话及添加好友申请"
          />
        </Section>
        <Block style={styles.remarks}>
          <ZText style={TextStyles.body}>补充说明</ZText>
          <TextInput
            multiline
            aria-label="补充说明"
            placeholder="请填补充说明"
            placeholderTextColor={Colors.muted}
            style={styles.input}
          />
        </Block>
        <Button
          size="wide"
          name="提     交"
          style={styles.submit}
          onPress={NavigationService.gotoComplaintCheck}
        />
        <ComplaintTerms />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * In `input` the shared body style is spread first, so the values after it take precedence.
 */
const styles = StyleSheet.create({
  radio: { width: 25, height: 25 },
  remarks: { rowGap: 10 },
  input: {
    ...TextStyles.body,
    height: 100,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 4,
    borderColor: Colors.text,
    textAlignVertical: 'top',
  },
  submit: { marginHorizontal: 15 },
});
