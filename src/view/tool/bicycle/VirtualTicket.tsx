/*
 * Collects an address, a kind of problem, a description and a picture in one `useForm` state,
 * beside a fixed bicycle name and number. The address rule and the chosen label together unlock
 * the submit button; description and picture are optional. Submitting passes none of these values
 * on: it only leads back through `getVirtualTicket`.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { flashLoading } from '../standIns';

const bikeName = '青柠单车';
const bikeNumber = '02100386517';
/**
 * The form keeps the chosen `name`, not the `id`, and compares names to find the selected choice,
 * so names must differ from one another. The `id` serves as React key.
 */
const labelQuestion = [
  { id: 1, name: '故障车' },
  { id: 2, name: '乱停乱放' },
  { id: 3, name: '其他问题' },
];
/**
 * Shared by the field's `maxLength`, the alert's threshold and the counter below the field. The
 * alert's wording spells out its own 120, so the two must be changed together.
 */
const longest = 120;

/**
 * Needs nothing from the form, so it can stand outside the component. Going back is handed down as
 * a callback, first within `tapBack` and then to `flashLoading`, which decide when it runs.
 */
const getVirtualTicket = () =>
  NavigationService.tapBack(() => flashLoading(() => NavigationService.goBack()));

/** A report about a shared bicycle. The server has no method that would take it. */
export default function VirtualTicket() {
  // The cast on `photoData` widens its type: from a bare `undefined` the form would infer that no
  // picture can ever be set.
  const form = useForm(
    {
      address: '',
      chooseLabel: '',
      detailRecommendations: '',
      photoData: undefined as PickedPicture | undefined,
    },
    {
      // A rule yields its message for a refused value and `false` for an accepted one.
      address: (address) => !Util.IsAddress(address) && '请输入详细地址',
    },
  );
  const { chooseLabel, detailRecommendations } = form.values;
  useHeader({ title: '虚拟罚单' });

  function onChangeRecommendations(text: string) {
    form.set({ detailRecommendations: text });
    // The test is `>=` because `maxLength` holds the text to the same 120, where a test for more
    // would not come true. At 119 characters nothing happens; the 120th is kept and brings the
    // alert.
    if (text.length >= longest) showAlert('提示', '文字不能超过120');
  }

  // One element serves four lines of the form. React elements are immutable descriptions, so the
  // same one may stand in several places.
  const icon = (
    <Image source={require('@assets/icons/explore/shareBike.jpg')} style={styles.icon} />
  );
  // Submitting needs both a passing address and a label. Pressing the selected label again sets
  // `chooseLabel` back to '', so after choosing 故障车 twice no choice is marked and the button is
  // disabled again.
  return (
    <FormPage action="提交" disabled={!form.passes() || !chooseLabel} onSubmit={getVirtualTicket}>
      <Section>
        <FormLine left={icon} title={bikeName}>
          <ZText style={[TextStyles.detail, styles.right]}>{bikeNumber}</ZText>
        </FormLine>
        <FormRow
          left={icon}
          title="位置"
          placeholder="上海市徐汇区桂花路18号"
          inputStyle={styles.right}
          right={<Image source={require('@assets/icons/explore/next.png')} style={styles.arrow} />}
          {...form.text('address')}
        />
        <View>
          <FormLine left={icon} title="问题类型">
            {null}
          </FormLine>
          <View role="radiogroup" style={styles.labels}>
            {labelQuestion.map(({ id, name }) => (
              <Pressable
                key={id}
                role="radio"
                aria-checked={name === chooseLabel}
                style={styles.choice}
                onPress={() => form.set({ chooseLabel: name === chooseLabel ? '' : name })}
              >
                <ThumbRoom />
                <ZText style={[styles.label, name === chooseLabel && styles.selected]}>
                  {name}
                </ZText>
              </Pressable>
            ))}
          </View>
        </View>
        <View>
          <FormRow
            multiline
            placeholder="提供更详细的建议，便于我们更好地解决您的问题"
            maxLength={longest}
            value={detailRecommendations}
            onChangeText={onChangeRecommendations}
          />
          <ZText style={styles.count}>{`${detailRecommendations.length}/${longest}`}</ZText>
        </View>
        <View>
          <FormLine left={icon} title="添加图片">
            {null}
          </FormLine>
          <View style={styles.labels}>
            <ImageButton
              label="添加图片"
              source={{ uri: `${ImageRoots.MINE_ICON}camera.png` }}
              style={styles.camera}
              onPress={() => showImagePicker((photoData) => form.set({ photoData }))}
            />
          </View>
        </View>
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, marginRight: 10, borderRadius: 12 },
  right: { textAlign: 'right' },
  arrow: { width: 20, height: 20, marginRight: -4 },
  labels: { paddingHorizontal: 15, paddingBottom: 15, flexDirection: 'row', columnGap: 12 },
  choice: { flex: 1 },
  label: {
    lineHeight: 32,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 6,
    color: Colors.disabled,
    borderColor: Colors.disabled,
  },
  selected: { color: Colors.brand, borderColor: Colors.brand },
  count: { ...TextStyles.note, paddingRight: 15, paddingBottom: 10, textAlign: 'right' },
  camera: { width: 80, height: 80 },
});
