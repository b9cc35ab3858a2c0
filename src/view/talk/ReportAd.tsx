import type { ScreenProps } from '@/navigation/stack';
import { ReportType } from '@/service/ServiceUserReport';
import { CodeReportForm } from './CodeReportForm';

const kinds = { 二维码: ReportType.Scanner, 图片: ReportType.Photo, 电话: ReportType.PhoneNumber };

/** Reports a small advertisement that is stuck on a shared bicycle. */
export default function ReportAd({ route }: ScreenProps<string>) {
  return (
    <CodeReportForm
      code={route.params}
      title="小广告纠察"
      question="选择小广告举报方式"
      kinds={kinds}
    />
  );
}
