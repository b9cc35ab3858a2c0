/*
 * Lists document kinds in groups, one heading per group and one check box per kind. The ticks live
 * in a single record held in component state, keyed by group and kind together. Each box reads its
 * entry from that record and writes back through a state update, so nothing outside the screen
 * learns of the choice.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { orientation } from '@/platform/orientation';
import { NativeCheckBox } from '@/widget/form/NativeCheckBox';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The group key becomes the first half of each tick's id, and the keys of kinds become the second
 * half. A kind may recur in several groups, as reentryPermitFront does under HongKong and Macao,
 * but must be unique within one.
 */
const groups: { key: string; name: string; kinds: Record<string, string> }[] = [
  { key: 'protection', name: '护照', kinds: { protection: '护照' } },
  {
    key: 'cn',
    name: '大陆',
    kinds: {
      CNID: '二代身份证',
      drivingID: '驾驶证',
      carLicense: '行驶证',
      CNtoTWLicense: '大陆居民往来台湾通行证',
      visa: '签证',
      newExitEntryHongKongMacao: '新版港澳通行证',
    },
  },
  {
    key: 'HongKong',
    name: '香港特别行政区',
    kinds: {
      HongKongID: '香港身份证',
      reentryPermitFront: '回乡证(正面)',
      reentryPermitBack: '回乡证(反面)',
    },
  },
  {
    key: 'Taiwan',
    name: '中国台湾',
    kinds: {
      taiwanCompatriots: '台胞证',
      TaiwanIDFront: '台湾身份证(正面)',
      TaiwanIDBack: '台湾身份证(反面)',
      HealthCard: '全名健康保险卡',
    },
  },
  {
    key: 'Macao',
    name: '澳门特别行政区',
    kinds: {
      MacaoID: '澳门身份证',
      reentryPermitFront: '回乡证(正面)',
      reentryPermitBack: '回乡证(反面)',
    },
  },
];

/** A check list of document kinds. The choice lasts as long as the screen. */
export default function ChousePapersDiscern() {
  // The starting id has to match a group key and a kind key joined by a space, or no box starts
  // ticked. Kinds never touched have no entry and read as undefined.
  const [ticked, setTicked] = useState<Record<string, boolean>>({ 'protection protection': true });
  useHeader({ title: '选择证件' });
  // The arrow returns the function without calling it, so React keeps it as the cleanup: the
  // landscape lock is set when this screen unmounts, not when it opens.
  useEffect(() => orientation.lockToLandscape, []);

  return (
    <ScrollView style={styles.page}>
      <StatusBar hidden={false} />
      {groups.map((group) => (
        <View key={group.key}>
          <ZText style={styles.group}>{group.name}</ZText>
          {Object.entries(group.kinds).map(([kind, name]) => {
            // With the kind alone as id, ticking the permit under HongKong would tick the one
            // under Macao as well.
            const id = `${group.key} ${kind}`;
            return (
              <View key={kind} style={styles.kind}>
                <ZText style={styles.name}>{name}</ZText>
                <NativeCheckBox
                  label={name}
                  isChoice={ticked[id]}
                  onValueChange={(value) => setTicked((now) => ({ ...now, [id]: value }))}
                />
              </View>
            );
          })}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.surface },
  group: { paddingHorizontal: 15, paddingVertical: 8, fontSize: 14, backgroundColor: '#D7D7D7' },
  kind: {
    minHeight: 48,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.line,
  },
  name: { flex: 1, fontSize: 16 },
});
