/*
 * Shows three ways to leave a footprint, as text, pictures or voice, in tabs with the bar at the
 * bottom. TopTabs hands the bar the selected key and onSelect; the bar draws one icon per tab and
 * reports a press back by key. The labels link the tabs to kindPictures, so both must use the same
 * words.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { noAction } from '../standIns';
import {
  BottomBar,
  Box,
  boxColors,
  FootprintInput,
  Heading,
  kindPictures,
  SamplePicture,
} from './parts';

const styles = StyleSheet.create({
  column: { width: '70%', alignSelf: 'center' },
  text: { height: 420, marginTop: 30, backgroundColor: boxColors.orange },
  pictures: { marginVertical: 100, flexDirection: 'row', justifyContent: 'space-evenly' },
  voice: { height: 300, marginTop: 100, borderWidth: 0.5, backgroundColor: boxColors.orange },
  icon: { width: 60, height: 60 },
});

/**
 * With keyboardShouldPersistTaps set to handled, a tap on the button while the keyboard is open
 * reaches the button instead of only closing the keyboard.
 */
const FootPrintTextPage = () => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.column}
  >
    <Box style={styles.text}>
      <Heading />
      <FootprintInput />
    </Box>
    <Button size="wide" name="上传" onPress={noAction} />
  </ScrollView>
);

/**
 * The four numbers serve only as keys: each place shows the same sample picture.
 */
const FootPrintPicturePage = () => (
  <>
    <View style={styles.pictures}>
      {[1, 2, 3, 4].map((place) => (
        <SamplePicture key={place} />
      ))}
    </View>
    <View style={styles.column}>
      <Button size="wide" kind="outline" name="选择图片" onPress={noAction} />
      <Button size="wide" name="上传" onPress={noAction} />
    </View>
  </>
);

const FootPrintVoicePage = () => <Box style={[styles.column, styles.voice]} />;

/**
 * as const keeps each label a literal type, which lets kindPictures[label] type-check; a plain
 * string would not be accepted as a key there.
 */
const tabs = [
  { key: 'Home', label: '文字', content: <FootPrintTextPage /> },
  { key: 'Shop', label: '图片', content: <FootPrintPicturePage /> },
  { key: 'Explore', label: '语音', content: <FootPrintVoicePage /> },
] as const;

/**
 * The selected tab's icon is tinted white and the others black. The icons carry no text, so
 * aria-label gives each tab its name for a screen reader.
 */
export default function FootPrintTab() {
  return (
    <PageContainer>
      <TopTabs
        tabs={tabs}
        isBarAtBottom
        bar={({ selected, onSelect }) => (
          <BottomBar>
            {tabs.map(({ key, label }) => (
              <Pressable
                key={key}
                role="tab"
                aria-label={label}
                aria-selected={key === selected}
                onPress={() => onSelect(key)}
              >
                <Image
                  source={kindPictures[label]}
                  tintColor={key === selected ? '#fff' : '#000'}
                  style={styles.icon}
                />
              </Pressable>
            ))}
          </BottomBar>
        )}
      />
    </PageContainer>
  );
}
