import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { ServiceUserReport } from '@/service/ServiceUserReport';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { PictureBox, PictureStrip, usePickedPictures } from './PickedPictures';

interface CodeReportFormProps {
  /** The scanned text. A screen that was opened without one is given an empty record. */
  code: string | object;
  title: string;
  question: string;
  /** The `ReportType` of each option; the first is chosen at the start. */
  kinds: Record<string, number>;
  /** The placeholder of the user's own words. Without it there is only room for one picture. */
  placeholder?: string;
}

/** Reports what is wrong with the thing behind a code. */
export function CodeReportForm({ code, title, question, kinds, placeholder }: CodeReportFormProps) {
  const [chosen, setChosen] = useState(0);
  const [content, setContent] = useState('');
  const pictures = usePickedPictures();
  useHeader({ title });

  const send = async () => {
    const service = new ServiceUserReport();
    const report_type = Object.values(kinds)[chosen] ?? 0;
    const upload = await pictures.upload((paths) =>
      service.callUploadImage({ report_type }, paths),
    );
    if (!upload.success) return upload;
    const words = { code: typeof code === 'string' ? code : '', content };
    return service.callInsertUserReport({ ...words, report_type, upload_images_id: upload.data });
  };
  const submit = async () => {
    if (await submitOnce(send, { back: 1 })) showAlert('添加成功');
  };

  return (
    <FormPage action="提交" onSubmit={submit}>
      <Section>
        <FormLine title={question}>
          <DropDown
            label={question}
            options={Object.keys(kinds)}
            value={chosen}
            onChange={setChosen}
          />
        </FormLine>
        {placeholder ? (
          <>
            <FormRow
              multiline
              placeholder={placeholder}
              value={content}
              onChangeText={setContent}
            />
            <PictureStrip of={pictures} />
          </>
        ) : (
          <PictureBox of={pictures} />
        )}
      </Section>
    </FormPage>
  );
}
