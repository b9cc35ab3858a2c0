import { toast } from '@/core/events';
import { type BaseResponse, mayHaveActed } from '@/core/records';
import { showAlert } from '@/platform/alert';
import { fillDeviceReport } from '@/platform/DeviceInfo';
import { dial } from '@/platform/openAddress';
import { DeviceReport } from '@/service/records/DeviceReport';
import { ServiceProtect } from '@/service/ServiceProtect';

/** In milliseconds. What the phone has not told of itself by then, the alarm goes without. */
const patience = 200;
/** Without an answer by then, whoever needs help is told to call it. */
const longestWait = 5000;

const noAnswerYet = () =>
  new Promise<undefined>((resolve) => setTimeout(resolve, longestWait, undefined));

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
  const answer = new ServiceProtect().callOneClickAlarm(await deviceReport());
  const inTime = await Promise.race([answer, noAnswerYet()]);
  tell(inTime);
  // A late answer is told all the same, but nobody waits for it with another alarm.
  if (!inTime) void answer.then((late) => mayHaveActed(late) || tell(late));
}

function tell(reply: BaseResponse | undefined) {
  if (reply?.success) return toast('已发送短信');
  const isOpen = !reply || mayHaveActed(reply);
  // A toast would be gone before somebody in fear has read it.
  showAlert(isOpen ? '报警可能没有发出' : '报警没有发出', '请直接拨打110求助', [
    { text: '取消' },
    { text: '拨打110', onPress: () => void dial('110') },
  ]);
}
