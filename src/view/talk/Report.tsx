/*
 * Lets a user complain about something written: it shows an excerpt of the reported text if one
 * was passed, takes a reason and collects pictures. The form's action runs `submit`, which insists
 * on a picture and then hands `send` to `submitOnce`; `send` uploads the pictures and files the
 * report with the image data that comes back. What goes to the server as the reason is the text in
 * `content`; the index in `reason` only drives the drop-down.
 */
import { useState } from 'react';
import { toast } from '@/core/events';
import type { ReportParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ReportType, ServiceUserReport } from '@/service/ServiceUserReport';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { failedStep, submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { Block, Section } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';
import { PictureStrip, usePickedPictures } from './PickedPictures';
import { threadStyles } from './thread/ThreadEntry';

const reasons = ['辱骂他人', '传播敏感信息', '发表不当言论', '传播淫秽信息'];

/** Reports what somebody has written, with a picture as evidence. */
export default function Report({ route }: ScreenProps<Partial<ReportParam>>) {
  // The params are partial. Without a `reportType` the report counts as one about a comment, for
  // the upload as well as for the report itself.
  const {
    commentId = '',
    reportContent,
    reportType: report_type = ReportType.Comment,
  } = route.params;
  // -1 means that nothing is chosen yet, since 0 is already the first reason.
  const [reason, setReason] = useState(-1);
  const [content, setContent] = useState('');
  const pictures = usePickedPictures();
  useHeader({ title: '举报投诉' });

  const send = async () => {
    const service = new ServiceUserReport();
    // The upload has to come first, because the report carries the `images` it returns. If it
    // fails, `send` ends here and no report is filed without its evidence.
    const { success, data: images } = await pictures.upload((paths) =>
      service.callUploadImage({ report_type }, paths),
    );
    if (!success) return failedStep('上传图片失败，请重试');
    return service.callReportUserComment({ id: commentId, report_type, content, images });
  };

  const submit = async () => {
    if (pictures.imageData.length === 0) return toast('请上传一张图片作为证据');
    if (await submitOnce(send, { back: 1, failure: '提交失败，请重试' })) toast('提交成功');
  };

  const choose = (index: number) => {
    setReason(index);
    // Choosing overwrites what was typed: index 1 puts '传播敏感信息' into the field, where it can still
    // be edited. An index outside the list empties the field.
    setContent(reasons[index] ?? '');
  };

  return (
    <FormPage action="提交" onSubmit={submit}>
      {reportContent ? (
        <Block>
          <ZText style={threadStyles.text} numberOfLines={5}>
            {reportContent}
          </ZText>
        </Block>
      ) : null}
      <Section>
        <FormLine title="举报理由">
          <DropDown
            label="举报理由"
            placeholder="选择举报理由"
            options={reasons}
            value={reason}
            onChange={choose}
          />
        </FormLine>
        <FormRow
          multiline
          placeholder="输入你的举报理由"
          value={content}
          onChangeText={setContent}
        />
        <PictureStrip of={pictures} />
      </Section>
    </FormPage>
  );
}
