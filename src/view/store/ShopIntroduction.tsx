/*
 * Loads the user's store record and shows it read-only, with picture, name and fans above and
 * hours and scores below. All of it comes from that one record except the keeper's name, which the
 * route brings.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/stack';
import { DefaultImages } from '@/service/ImageUrl';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The user's store at a glance. */
export default function ShopIntroduction({ route }: ScreenProps<{ nickName?: string }>) {
  // The header stands outside the loaded part, so the title is there before any data and after a
  // failure, too.
  useHeader({ title: '店铺简介' });
  const store = useLoaded(() => new ServiceShopManager().callMineStoreInfo());
  // The two times are joined as they come, so 09:00 and 18:00 read 09:00-18:00. A route without a
  // nickname leaves its row with an empty value rather than dropping it.
  return (
    <LoadedPage of={store} isGrey>
      {(info) => (
        <>
          <Block style={styles.head}>
            <Avatar
              picture={info.store_head_image}
              fallback={DefaultImages.defaultUserImage}
              size={60}
            />
            <View style={styles.names}>
              <ZText style={TextStyles.heading}>店铺名：{info.user_shop_name}</ZText>
              <ZText style={TextStyles.detail}>粉丝数：{info.fans_num}</ZText>
            </View>
          </Block>
          <Section>
            <InfoRows
              hasLines
              rows={[
                ['营业时间：', `${info.start_time}-${info.end_time}`],
                ['服务态度：', `${info.service_attitude}分`],
                ['物流服务：', `${info.logistics_service}分`],
                ['掌柜名：', route.params.nickName ?? ''],
              ]}
            />
          </Section>
        </>
      )}
    </LoadedPage>
  );
}

/**
 * The names take what width the avatar leaves.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  names: { flex: 1, rowGap: 6 },
});
