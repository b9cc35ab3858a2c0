/*
 * A dialog for correcting the colour, make and model of a car, identified by its number. Two
 * useChoice hooks hold the colour and the make, each starting from what is known and allowing free
 * text through its last option; the model is a plain field. Submitting checks that all three are
 * filled, saves them, announces the change to other screens and closes the dialog. The state lives
 * in the component and not in the dialog's content.
 */
import { type Ref, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppEvents, EventNames, toast } from '@/core/events';
import { showAlert } from '@/platform/alert';
import {
  type ScannerCarBrandRespData,
  ScanUpdateMode,
  ServiceCarBrand,
} from '@/service/ServiceCarBrand';
import { Button } from '@/widget/Button';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { edges } from '@/widget/page/edges';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { CarBrandIconTable } from './CarBrandIconTable';

/**
 * The last entry is the one that opens the text field, so a new colour belongs before it.
 */
const colors = ['白色', '黑色', '金色', '银色', '红色', '卡其色', '蓝色', '绿色', '棕色', '其他'];
/**
 * Keeps the order of the table, so an index into the drawn makes is also valid for make.select.
 */
const makes = CarBrandIconTable.map(({ carBrand }) => carBrand);

/**
 * One of some texts, which begins as the known one. The last opens a field, whose text takes its
 * place once it is typed in.
 */
function useChoice(texts: string[], known = '') {
  // Undefined until the user touches the choice. Up to then the known text is read on each render,
  // so one that arrives late still shows.
  const [chosen, setChosen] = useState<{ at: number; typed?: string }>();
  const last = texts.length - 1;
  const begin = () => {
    // An empty known text falls back to the first option: no known colour gives '白色' at 0.
    const at = texts.indexOf(known || texts[0] || '');
    // A known text outside the list is treated as typed in. '紫色' is not among the colours, so it
    // gives position 9, the last, with the field already holding '紫色'.
    return at < 0 ? { at: last, typed: known } : { at, typed: undefined };
  };
  const { at, typed } = chosen ?? begin();
  // False unless the last option is chosen, which lets the caller use it both as the condition and
  // as the props of the row.
  const field = at === last && {
    value: typed ?? '',
    // The position is kept along with the text; the field exists only at the last one.
    onChangeText: (text: string) => setChosen({ at, typed: text }),
  };
  // Drops whatever was typed, so going to another option and back opens an empty field.
  const select = (index: number) => setChosen({ at: index });
  // Choosing '其他' without typing yields '其他' itself. Text typed and then deleted is '', which ??
  // keeps, so submit sees an empty choice.
  return { at, select, field, text: typed ?? texts[at] ?? '' };
}

interface AddCarInfoModalProps {
  carNumber: string;
  /**
   * Optional as a whole, because a car may not be known yet.
   */
  known?: Pick<ScannerCarBrandRespData, 'car_color' | 'car_name' | 'models'>;
  ref: Ref<ModalHandle>;
}

/** Anybody may correct what is known of a car. What was chosen stays for the next opening. */
export function AddCarInfoModal({ carNumber, known, ref }: AddCarInfoModalProps) {
  const color = useChoice(colors, known?.car_color);
  const make = useChoice(makes, known?.car_name);
  // Undefined means untouched, which differs from a field the user has emptied.
  const [typedModel, setModel] = useState<string>();
  // An emptied field stays '' here. With || in place of ??, deleting the last character would
  // bring the known model back.
  const model = typedModel ?? known?.models ?? '';

  const submit = async (dialog: ModalHandle) => {
    // The alert leaves the dialog open with the choices intact.
    if (!color.text || !make.text || !model) return showAlert('请确认提交信息完整');
    // The names need care: car_brand carries the car's number, while the make goes into car_name.
    const save = () =>
      new ServiceCarBrand().callUpdateCarBrandInfo({
        car_brand: carNumber,
        car_name: make.text,
        models: model,
        color: color.text,
        type: ScanUpdateMode.commonUpdate,
      });
    // A falsy result ends here, so the dialog stays open for another try and nobody is told of a
    // change.
    if (!(await submitOnce(save, { onSuccess: () => toast('提交成功') }))) return;
    // Sent only after a successful save, so that listeners reading the car again can find the new
    // data.
    AppEvents.emit(EventNames.meetDataRefresh, true);
    dialog.dismiss();
  };

  // Taps are handled while the keyboard is up, so a button reacts to the first press and does not
  // merely close the keyboard.
  const renderContent = (dialog: ModalHandle) => (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.layer}
      contentContainerStyle={styles.content}
    >
      <ZText style={styles.title}>汽车颜色</ZText>
      <View role="radiogroup" accessibilityLabel="汽车颜色" style={styles.choices}>
        {colors.map((text, at) => (
          <Pressable
            key={text}
            role="radio"
            aria-checked={at === color.at}
            style={styles.cell}
            onPress={() => color.select(at)}
          >
            <ZText style={[styles.name, styles.chip, at === color.at && styles.chosen]}>
              {text}
            </ZText>
          </Pressable>
        ))}
      </View>
      {color.field ? <FormRow title="填写颜色" {...color.field} style={styles.field} /> : null}
      <ZText style={styles.title}>汽车品牌</ZText>
      <View role="radiogroup" accessibilityLabel="汽车品牌" style={styles.choices}>
        {CarBrandIconTable.map(({ carBrand, carIconImage }, at) => (
          <Pressable
            key={carBrand}
            role="radio"
            aria-checked={at === make.at}
            style={styles.cell}
            onPress={() => make.select(at)}
          >
            <Image source={carIconImage} accessible={false} style={styles.logo} />
            <ZText style={[styles.name, at === make.at && styles.chosen]}>{carBrand}</ZText>
          </Pressable>
        ))}
      </View>
      {make.field ? <FormRow title="填写品牌" {...make.field} style={styles.field} /> : null}
      <FormRow
        title="型号"
        placeholder="请输入型号"
        value={model}
        onChangeText={setModel}
        style={styles.field}
      />
      <View style={styles.buttons}>
        <Button kind="plain" name="取消" style={styles.button} onPress={dialog.dismiss} />
        <Button name="确定" style={styles.button} onPress={() => submit(dialog)} />
      </View>
    </ScrollView>
  );

  // The content style is a constant flex of 1, so the dark layer fills the whole dialog.
  return (
    <ModalBase
      ref={ref}
      renderContent={renderContent}
      contentPosition={styles.whole}
      getContentInterpolate={() => ({ flex: 1 })}
    />
  );
}

/**
 * Cells of 20% put five in a line: ten colours take two lines, seventeen makes take four. The
 * chosen style comes last where it is applied, so its colours override those of name and chip.
 */
const styles = StyleSheet.create({
  whole: { alignItems: 'stretch' },
  layer: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    padding: 20,
    paddingTop: edges.top + 20,
    paddingBottom: edges.bottom + 20,
    rowGap: 12,
  },
  title: { ...TextStyles.heading, color: Colors.surface },
  choices: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', paddingVertical: 6, rowGap: 4 },
  name: { fontSize: 13, textAlign: 'center', color: Colors.surface },
  chip: {
    marginHorizontal: 3,
    lineHeight: 30,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.muted,
  },
  chosen: { color: Colors.brand, borderColor: Colors.brand, fontWeight: '700' },
  logo: { width: 38, height: 38, alignSelf: 'center' },
  field: { borderRadius: 8 },
  buttons: { marginTop: 10, flexDirection: 'row', columnGap: 15 },
  button: { flex: 1 },
});
