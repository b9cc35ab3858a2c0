/*
 * One form for two tasks, told apart by whether the route brought a drawn message. With one, its
 * text is shown above the field and the words are sent as an answer to it; without one, they are
 * posted as a new message.
 */
import { useState } from 'react';
import { QuestionType } from '@/core/enumerations';
import { toast } from '@/core/events';
import type { MessageForAdvertisementParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { FormPage } from '@/widget/form/FormPage';
import { submitOnce } from '@/widget/form/submitOnce';
import { TextField } from '@/widget/form/TextField';
import { useHeader } from '@/widget/page/useHeader';
import { Block } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';
import { threadStyles } from './thread/ThreadEntry';

/** Writes an anonymous message, or answers one that a crystal ball held. */
export default function MessageForAdvertisement({
  route,
}: ScreenProps<Partial<MessageForAdvertisementParam>>) {
  // Undefined when the route has no message data; each later choice between answering and posting
  // rests on this.
  const drawn = route.params.messageData?.main_comment;
  // `||` also replaces an empty name, which `??` would let through.
  const name = drawn?.owner_name || '匿名用户';
  const [content, setContent] = useState('');
  useHeader({ title: '留言' });

  // An answer needs the drawn message's id, while a new message is marked by its `question_type`
  // alone.
  const send = () => {
    const service = new ServicePoseQuestion();
    return drawn
      ? service.callInsertQuestionAnswerClosely({ answer_id: drawn.id, content })
      : service.callPutQuestion({ put_question: content, question_type: QuestionType.message });
  };

  const _submit = async () => {
    if (!content) return toast('内容不能为空');
    // The notice waits for a successful send; otherwise `content` is left as typed.
    if (await submitOnce(send, { back: 1 })) toast(drawn ? '回复成功' : '留言成功');
  };

  return (
    <FormPage action="提 交" onSubmit={_submit}>
      {drawn ? (
        <Block>
          <ZText style={threadStyles.text}>{`${name}:${drawn.content}`}</ZText>
        </Block>
      ) : null}
      <TextField
        isMultiline
        maxLength={144}
        placeholder={drawn ? `回复:@${name}` : '在这里写下你的留言'}
        value={content}
        onChangeText={setContent}
      />
    </FormPage>
  );
}
