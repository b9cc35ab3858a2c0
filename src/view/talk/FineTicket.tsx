/*
 * Fills in the shared report form for bicycles, with the route's parameter as the scanned code.
 */
import type { ScreenProps } from '@/navigation/stack';
import { ReportType } from '@/service/ServiceUserReport';
import { CodeReportForm } from './CodeReportForm';

/**
 * Keys are the options shown, values the types sent; the first is preselected.
 */
const kinds = {
  乱停乱放: ReportType.DoubleParking,
  二维码人为破坏: ReportType.QRCodeDestory,
  人为上锁: ReportType.Lock,
  张贴小广告: ReportType.PutAdvertiseMent,
};

/** A ticket for what was done to a shared bicycle. */
export default function FineTicket({ route }: ScreenProps<string>) {
  return (
    <CodeReportForm
      code={route.params}
      title="虚拟罚单"
      question="罚单类型"
      kinds={kinds}
      placeholder="吐槽星人式留言"
    />
  );
}
