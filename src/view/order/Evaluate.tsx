/*
 * Collects a review text, pictures, an anonymity mark and two scores for one order, and sends them
 * in a single request. A RequestEvaluateOrder supplies the form's starting values, and the same
 * fields are sent later; useUploadedPictures keeps the pictures apart, and their ids are added at
 * the end. Success refreshes the buyer's lists, tells the user and goes back one screen.
 */
import { Image, StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import { OrderState } from '@/core/orderStates';
import type { OrderIdParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { RequestEvaluateOrder, ServiceOrderList } from '@/service/ServiceOrderList';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { ScoreChoice } from '@/widget/form/ScoreChoice';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { lookAtOrder, refreshBuyerLists } from '@/widget/order/OrderActions';
import { useHeader } from '@/widget/page/useHeader';
import { minePicture } from '@/widget/picture/servedPictures';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * True just for OrderOk, the state that _commitEvaluate has lookAtOrder test this order for.
 */
const isFinished = ({ order_status }: { order_status: number }) =>
  order_status === OrderState.OrderOk;

/** What a buyer thinks of the goods that they have received, and of the store. */
export default function Evaluate({ route }: ScreenProps<Partial<OrderIdParam>>) {
  const { OrderId: order_id = '' } = route.params;
  const form = useForm(new RequestEvaluateOrder());
  const { evaluate_context, is_anonymity } = form.values;
  // Each picture is uploaded by its uri in a call of its own, under the order's id.
  const pictures = useUploadedPictures(({ uri }) =>
    new ServiceOrderList().callEvaluateImage({ order_id }, [uri]),
  );
  useHeader({ title: '发表评价' });

  // The form values are spread first, so that order_id and evaluate_image replace whatever the
  // form holds under those names. The ids are awaited before the call, which means that no review
  // goes out while they are pending, and none at all if ids() rejects.
  const _commitEvaluate = () =>
    submitOnce(
      async () =>
        new ServiceOrderList().ifLost(lookAtOrder(order_id, isFinished)).callEvaluateOrder({
          ...form.values,
          order_id,
          evaluate_image: await pictures.ids(),
        }),
      {
        onSuccess() {
          refreshBuyerLists();
          toast('评论成功');
        },
        back: 1,
      },
    );

  // Blanks do not make a review: a text of three spaces trims to nothing and leaves the button
  // off. What is sent is the text as typed, without the trim.
  return (
    <FormPage action="发布" disabled={!evaluate_context.trim()} onSubmit={_commitEvaluate}>
      <Section>
        <View>
          <FormRow
            multiline
            accessibilityLabel="评价"
            placeholder="评价宝贝"
            inputStyle={styles.text}
            {...form.text('evaluate_context')}
          />
          <PhotoPickerGrid {...pictures.grid} />
        </View>
        <View style={styles.anonymity}>
          <CheckBox
            text="匿名"
            isChoice={is_anonymity}
            onValueChange={form.field('is_anonymity').onChange}
          >
            <Image
              source={minePicture(is_anonymity ? 'choice.png' : 'unchoice.png')}
              style={styles.mark}
            />
          </CheckBox>
          <ZText style={TextStyles.note}>您的评价能帮助其他小伙伴哟</ZText>
        </View>
      </Section>
      <Section>
        <Row title="店铺评分" icon={minePicture('shopImage.png')} />
        <Hearts title="物流服务" {...form.field('logistics_service')} />
        <Hearts title="服务态度" {...form.field('service_attitude')} />
      </Section>
    </FormPage>
  );
}

/**
 * form.field supplies value and onChange, so the caller adds just the title.
 */
interface HeartsProps {
  title: string;
  value: number;
  onChange: (score: number) => void;
}

/**
 * It stands outside Evaluate so that its identity stays the same between renders; a component made
 * inside would be mounted anew whenever the form changes. The title is used twice, for the visible
 * line and, through the spread, for ScoreChoice.
 */
const Hearts = (props: HeartsProps) => (
  <FormLine title={props.title}>
    <ScoreChoice
      {...props}
      unit="分"
      full={minePicture('hert.png')}
      empty={minePicture('unhert.png')}
      size={26}
    />
  </FormLine>
);

const styles = StyleSheet.create({
  text: { height: 180 },
  anonymity: {
    height: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  mark: { width: 20, height: 20 },
});
