/*
 * Waits for a message that somebody asks the user to move the car, opens a dialog with its text
 * and sends back the chosen answer. The event handler stores the message before it shows the
 * dialog, and the content is drawn from that state. Submitting checks the reason, sends the answer
 * under the message's id and closes the dialog if the same request is still the current one.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { EventNames, type MoveCarMessage, toast } from '@/core/events';
import { MoveCarAnswer, ServiceAppMoveCar } from '@/service/ServiceAppMoveCar';
import { Button } from '../Button';
import { RadioButtonGroup } from '../form/RadioButtonGroup';
import { submitOnce } from '../form/submitOnce';
import { ZTextInput } from '../form/ZTextInput';
import { ImageButton } from '../ImageButton';
import { WidgetIcons } from '../picture/WidgetIcons';
import { Colors } from '../theme';
import { useAppEvent } from '../useAppEvent';
import { useLatest } from '../useLatest';
import { ZText } from '../ZText';
import { ModalBase, type ModalHandle } from './ModalBase';

/** What the owner of a car is told: somebody asks, or an owner has answered. */
const requestType = 3001;
/** In the order of `MoveCarAnswer`. */
const answers = ['立刻挪车', '稍后挪车', '无法挪车'];

/** Opens over any screen when somebody asks the user to move the car, and sends the answer. */
export function MoveCarReplyModal() {
  const dialog = useRef<ModalHandle>(null);
  // Empty until the first message arrives. The whole message is kept, as its id and the user_id in
  // its data go back with the answer.
  const [request, setRequest] = useState<MoveCarMessage>({});
  // One number serves as the selected position in the radio group and as the type that is sent, so
  // the labels must keep the order of the enum.
  const [answer, setAnswer] = useState<number>(MoveCarAnswer.Now);
  const [reason, setReason] = useState('');
  const { width, height } = useWindowDimensions();
  // A submit under way keeps the request of the render it was pressed in; this ref lets it see a
  // newer one.
  const latestRequest = useLatest(request);
  const needsReason = answer !== MoveCarAnswer.Now;

  useAppEvent(EventNames.requestMoveCar, (message) => {
    // A message without a type counts as a request, since the fallback is the very number compared
    // with; a type of 3002, say, is ignored.
    if ((message.data?.type ?? requestType) !== requestType) return;
    setRequest(message);
    // A reason typed for an earlier request must not go out with this one.
    setReason('');
    dialog.current?.show();
  });

  const submit = async () => {
    // Spaces alone do not count as a reason. An immediate move needs none, and then an empty one
    // is sent even if text was typed before.
    if (needsReason && !reason.trim()) return toast('请填写原因');
    const reply = await submitOnce(
      () =>
        new ServiceAppMoveCar().callReadMoveCarMess({
          message_id: request.id,
          user_id: request.data?.user_id ?? '',
          type: answer,
          reason: needsReason ? reason : '',
        }),
      { toast: '发送成功', failure: '发送失败，稍后再试' },
    );
    // Somebody else may have asked meanwhile.
    if (reply && request === latestRequest.current) dialog.current?.dismiss();
  };

  // Nine tenths of the shorter edge, so the box also fits a phone held sideways: on 400 by 800 it
  // is 360 wide, and the reason field 270 by 80.
  const side = Math.min(width, height) * 0.9;
  return (
    <ModalBase
      ref={dialog}
      renderContent={({ dismiss }) => (
        <View style={[styles.box, { width: side }]}>
          <View style={styles.close}>
            <ImageButton
              source={WidgetIcons.delete}
              label="关闭"
              style={styles.cross}
              onPress={() => dismiss()}
            />
          </View>
          <ZText style={styles.content}>{request.content || '有人请您挪车'}</ZText>
          <RadioButtonGroup
            radioButtonTexts={answers}
            currentChoiceIndex={answer}
            currentChoiceFun={setAnswer}
          />
          {needsReason ? (
            <View style={styles.reason}>
              <ZText>原因</ZText>
              <ZTextInput
                accessibilityLabel="原因"
                multiline
                value={reason}
                onChangeText={setReason}
                style={[styles.input, { width: side * 0.75, height: height * 0.1 }]}
              />
            </View>
          ) : null}
          <Button name="确定" onPress={submit} style={styles.submit} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: { padding: 15, borderRadius: 5, backgroundColor: Colors.surface },
  close: { alignItems: 'flex-end' },
  cross: { width: 20, height: 20 },
  content: { marginTop: 4, marginBottom: 20, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  reason: { marginTop: 20, flexDirection: 'row', justifyContent: 'space-between' },
  input: {
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.disabled,
    borderRadius: 3,
    fontSize: 15,
    textAlignVertical: 'top',
  },
  submit: {
    marginTop: 24,
    marginBottom: 5,
    alignSelf: 'center',
    width: '40%',
    backgroundColor: '#63b3fb',
  },
});
