import { toast } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import { showAlert } from '@/platform/alert';
import { fillDeviceReport } from '@/platform/DeviceInfo';
import { dial } from '@/platform/openAddress';
import { DeviceReport } from '@/service/records/DeviceReport';
import { ServiceProtect } from '@/service/ServiceProtect';

/** In milliseconds. What the phone has not told of itself by then, the alarm goes without. */
const patience = 200;

const deviceReport = () =>
  new Promise<DeviceReport>((resolve) => {
    const report = new DeviceReport();
    setTimeout(resolve, patience, report);
    fillDeviceReport(report).then(resolve, () => resolve(report));
  });

let running: Promise<void> | undefined;

/** Covers nothing while it waits: whoever needs help can still dial. There is one at a time. */
export function raiseAlarm(): Promise<void> {
  running ??= sendAlarm().finally(() => {
    running = undefined;
  });
  return running;
}

async function sendAlarm(): Promise<void> {
  const reply = await new ServiceProtect().callOneClickAlarm(await deviceReport());
  if (reply.success) return toast('已发送短信');
  // A toast would be gone before somebody in fear has read it.
  showAlert(isOutcomeUnknown(reply) ? '报警可能没有发出' : '报警没有发出', '请直接拨打110求助', [
    { text: '取消' },
    { text: '拨打110', onPress: () => void dial('110') },
  ]);
}
