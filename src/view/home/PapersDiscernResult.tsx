/*
 * Shows a picture above a form of eight editable fields, with buttons to clear and to save. The
 * texts are one array in state, and a field's index links its title, its value and its change
 * handler. The contents are samples, and saving shows an alert without passing the texts on, so
 * edits last until the page unmounts.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { orientation } from '@/platform/orientation';
import { Button } from '@/widget/Button';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/**
 * One source for both images on the page, the large one on top and the small one beside the
 * fields.
 */
const sample = { uri: `${ImageRoots.MINE_ICON}idCardFrontV2.png` };
/**
 * Counts from 1 for the reader: index 0 gives 内容1 and index 7 gives 内容8. The length of this array
 * sets the number of fields.
 */
const samples = Array.from({ length: 8 }, (_, at) => `内容${at + 1}`);

/** A sketch of the page that shows what was read from a document. */
export default function PapersDiscernResult() {
  // Each edit maps to a new array and leaves samples as it was. The reset relies on that array for
  // its length only: it puts eight empty strings in place, not the sample texts.
  const [details, setDetails] = useState(samples);
  useHeader({ title: '扫描结果' });
  // React gets the function as a cleanup and calls it on unmount. Opening this page therefore
  // leaves the orientation alone, and leaving it locks to landscape.
  useEffect(() => orientation.lockToLandscape, []);

  return (
    <PageContainer style={styles.page}>
      <StatusBar hidden={false} />
      <Image source={sample} style={styles.picture} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.content}
      >
        <View style={styles.fields}>
          {details.map((detail, at) => {
            // The title is also the React key and the accessibility label. It can be a key because
            // the fields never change their number or order; a key made from the text would
            // remount the input at each keystroke and lose the focus.
            const title = `标题${at + 1}`;
            return (
              <View key={title}>
                <View style={styles.field}>
                  <ZText style={styles.title}>{title}</ZText>
                  <ZTextInput
                    accessibilityLabel={title}
                    value={detail}
                    onChangeText={(text) =>
                      setDetails((now) => now.map((old, row) => (row === at ? text : old)))
                    }
                    style={styles.detail}
                  />
                </View>
                <ZSplitLine />
              </View>
            );
          })}
        </View>
        <Image source={sample} style={styles.copy} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          name="重置"
          onPress={() => setDetails(samples.map(() => ''))}
          style={styles.reset}
        />
        <Button name="保存" onPress={() => showAlert('保存成功')} style={styles.save} />
      </View>
    </PageContainer>
  );
}

/**
 * The scroll content is a row: the fields take the width that the 50-point picture and the gap
 * leave over. The picture on top and the buttons lie outside the scroller and stay in view.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: 15 },
  picture: { width: 200, height: 150 },
  scroller: { width: '100%', marginVertical: 15 },
  content: { flexDirection: 'row', columnGap: 15 },
  fields: { flex: 1 },
  field: { flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  title: { fontSize: 15, color: Colors.muted },
  detail: { flex: 1, fontSize: 15 },
  copy: { width: 50, height: 50 },
  buttons: { flexDirection: 'row', columnGap: 30 },
  reset: { backgroundColor: '#999999' },
  save: { backgroundColor: '#169BD5' },
});
