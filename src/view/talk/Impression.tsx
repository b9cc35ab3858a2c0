/*
 * Lists the labels given to a car's owner with their counts, and lets the user add one or second
 * an existing one. Both ways lead through the same dialog and `submit`, because seconding means
 * sending the same label text again. The list starts from the record that the opener passed and
 * changes to the loaded one, which is fetched again after each successful addition.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { LabelSourceType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import type { ImpressionParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { ServiceCarBrand } from '@/service/ServiceCarBrand';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { Button } from '@/widget/Button';
import { InputDialog } from '@/widget/dialog/InputDialog';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { submitOnce } from '@/widget/form/submitOnce';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The labels that people have given to the owner of a car. */
export default function Impression({ route }: ScreenProps<Partial<ImpressionParam>>) {
  // Without a `carInfo` the screen still opens, with an empty id and no labels, and with no brand
  // to look up.
  const { id = '', car_brand, claimant_labels = [] } = route.params.carInfo ?? {};
  // The opener's record may be older than the user's last visit.
  const car = useLoaded(async () =>
    car_brand ? new ServiceCarBrand().callGetCarBrandDetailByCodeId({ car_brand }) : undefined,
  );
  // The passed labels stand in until the load has brought some, or for good if there is no brand.
  // A loaded empty list still replaces them, since `??` gives way only to null or undefined.
  const labels = car.data?.claimant_labels ?? claimant_labels;
  const [inputContent, setInputContent] = useState('');
  const dialog = useRef<ModalHandle>(null);
  useHeader({ title: '印象' });

  const submit = () => {
    if (!inputContent) return toast('内容不能为空');
    const request = { id, label: inputContent, source_type: LabelSourceType.carBrand };
    const add = () => new ServicePersonalInfo().callAddUserPersonalLabels(request);
    // A success empties the field for the next label and reloads the car, so that the new label or
    // its raised count shows. After a refusal the text stays, and can be sent again from the
    // dialog.
    void submitOnce(add, {
      onSuccess() {
        setInputContent('');
        void car.reload();
        showAlert('添加成功');
      },
      onRefused: () => showAlert('添加失败，请重试'),
    });
  };

  // Puts the label in the field and opens the dialog; nothing is sent before the user confirms.
  const second = (label: string) => {
    setInputContent(label);
    dialog.current?.show();
  };

  return (
    <PageContainer isGrey>
      <ScrollView>
        <Section>
          {labels.map(({ label, comments }) => (
            <Row
              key={label}
              title={label}
              control={
                <>
                  <ImageButton
                    source={{ uri: `${ImageRoots.EXPLORE_ICON}like.png` }}
                    label={`赞同${label}`}
                    style={styles.like}
                    onPress={() => second(label)}
                  />
                  <ZText style={styles.count}>{comments}</ZText>
                </>
              }
            />
          ))}
        </Section>
        <Button
          kind="outline"
          name="添加"
          style={styles.add}
          onPress={() => dialog.current?.show()}
        />
      </ScrollView>
      <InputDialog
        ref={dialog}
        title="添加标签"
        input={{
          value: inputContent,
          onChangeText: setInputContent,
          // On iOS, focusing the field empties it, whatever it was filled with; elsewhere the text
          // stays for editing.
          onFocus: () => Util.isIOSPlatform() && setInputContent(''),
        }}
        onConfirm={submit}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  like: { width: 18, height: 18 },
  count: { ...TextStyles.detail, minWidth: 20 },
  add: { margin: 15, borderStyle: 'dashed' },
});
