/*
 * Lists the withdrawal channels from the shared `channels` table, which the withdrawal form also
 * reads, so a change there shows in both. Each row carries a note that the account is filled in
 * when withdrawing, as no number is known here. The row with the plus sign is a plain view without
 * a press handler; the button below it opens the common questions.
 */
import { StyleSheet, View } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PayWayItem } from '@/widget/row/PayWayItem';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { channels } from './payWays';

/** Shows the ways to withdraw. The server keeps none for a person, so none can be added. */
export default function PresentWay() {
  useHeader({ title: '提现方式' });
  return (
    <PageContainer isGrey>
      {channels.map(({ name, icon }) => (
        <PayWayItem key={name} data={{ icon, wayName: name, accountNumber: '提现时填写账号' }} />
      ))}
      <View style={styles.add}>
        <ZText style={styles.plus}>+</ZText>
        <ZText style={TextStyles.detail}>添加提现方式</ZText>
      </View>
      <Button kind="link" name="常见问题" onPress={NavigationService.gotoCommonProblem} />
    </PageContainer>
  );
}

/**
 * The radius of `plus` is half its side of 40, which makes the border a circle, so size and radius
 * must change together.
 */
const styles = StyleSheet.create({
  add: {
    height: 80,
    marginVertical: 10,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 17,
    backgroundColor: Colors.surface,
  },
  plus: {
    width: 40,
    height: 40,
    fontSize: 24,
    lineHeight: 36,
    textAlign: 'center',
    color: Colors.muted,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.disabled,
  },
});
