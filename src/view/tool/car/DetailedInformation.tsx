/*
 * Lays out a profile from fixed content: a bundled picture, a placeholder name, a field for a
 * remark and a button to add a friend. It takes no route params and holds no state, so what is
 * typed in the remark stays inside the field.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';
import { noAction } from '../standIns';

/** The look of a stranger's profile. The real one is `DetailedInformations`. */
export default function DetailedInformation() {
  useHeader({ title: '详细资料' });
  return (
    <FormPage>
      <Section>
        <View style={styles.person}>
          <Image source={require('@assets/icons/explore/shareBike.jpg')} style={styles.head} />
          <ZText style={styles.name}>昵称</ZText>
        </View>
        <FormRow placeholder="设置备注" placeholderTextColor="#000" inputStyle={styles.remark} />
      </Section>
      <View style={styles.end}>
        <Button name="添加好友" onPress={noAction} />
      </View>
    </FormPage>
  );
}

/**
 * The `end` area is 200 high and centres its button both ways, which keeps the button well clear
 * of the section above.
 */
const styles = StyleSheet.create({
  person: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 15 },
  head: { width: 120, height: 80, borderRadius: 5 },
  name: { fontSize: 20 },
  remark: { height: 48, fontSize: 18 },
  end: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
