/*
 * Lays out a scrolling banner above a bar of two link buttons that stays in place. The banner's
 * second text comes from the route's parameters. The left button leads to the virtual ticket page,
 * and the right one is bound to `noAction`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import type { ParkingSpecificationParam } from '@/navigation/params/tool';
import type { ScreenProps } from '@/navigation/stack';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { noAction } from '../standIns';

export default function ParkingSpecification({
  route,
}: ScreenProps<Partial<ParkingSpecificationParam>>) {
  // A route without `websiteDetail` gives undefined here, and the banner then shows its title
  // alone; an empty description is left out likewise. `route.params` itself must be an object,
  // since it is read without a check.
  const description = route.params.websiteDetail?.description;
  useHeader({ title: '共享单车' });
  return (
    <PageContainer>
      <ScrollView>
        <View style={styles.banner}>
          <ZText style={styles.title}>共享单车</ZText>
          {description ? <ZText style={styles.description}>{description}</ZText> : null}
        </View>
      </ScrollView>
      <ZSplitLine />
      <View style={styles.bar}>
        <Button
          kind="link"
          name="虚拟罚单"
          style={styles.half}
          onPress={NavigationService.gotoVirtualTicket}
        />
        <Button kind="link" name="进入聊天室" style={styles.half} onPress={noAction} />
      </View>
    </PageContainer>
  );
}

/**
 * `half` gives both buttons the same flex, so they share the bar's width equally whatever the
 * length of their names.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 200,
    padding: 20,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 12,
    backgroundColor: Colors.link,
  },
  title: { fontSize: 32, fontWeight: '600', color: Colors.surface },
  description: { fontSize: 15, textAlign: 'center', color: Colors.surface },
  bar: { flexDirection: 'row' },
  half: { flex: 1, height: 50 },
});
