/*
 * Shows a claimed car to whoever scans its code, passes the wish to have it moved to its owner,
 * and carries the owner's answer back. Request and answer both travel through messageBox, and an
 * answer counts only if it matches a request in the owner's own box. The times in `asked` link the
 * first two steps: the lookup reports the wait that is left, and a new request is refused until it
 * has run out.
 */
import { MoveCarMessageType, PushMessageType } from '@/core/pushMessages';
import { codeBoundToNoCar, MoveCarAnswer, ServiceAppMoveCar } from '@/service/ServiceAppMoveCar';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { claimedCars } from '../world/cars';
import { messageBox } from '../world/messageBox';

/** In milliseconds; so long nobody may ask for the same car again. */
const pause = 60_000;
const asked = new Map<string, number>();

/**
 * A car nobody has asked for counts as asked at time 0, so its wait is 0. One asked for 45 seconds
 * ago gives 60000 - 45000 = 15000.
 */
const waitOf = (carId: string) => Math.max(0, (asked.get(carId) ?? 0) + pause - Date.now());

const answers: Record<number, string> = {
  [MoveCarAnswer.Now]: '车主会立刻挪车',
  [MoveCarAnswer.Later]: '车主稍后挪车',
  [MoveCarAnswer.Cannot]: '车主无法挪车',
};

export default serve(ServiceAppMoveCar, {
  GetCarInfo({ request }) {
    const car = claimedCars.byCode(request.url);
    if (!car) throw new Refusal('此二维码尚未绑定！', codeBoundToNoCar);
    if (car.isStopped) throw new Refusal('车主已停用此车牌');
    return {
      car_brand_id: car.id,
      car_brand: car.plate,
      // The app takes a whole minute for none.
      wait_second: Math.min(59, Math.ceil(waitOf(car.id) / 1000)),
      authenticationed: car.isCertified,
    };
  },

  MoveCarByApp({ user, request }) {
    const car = claimedCars.findShown(request.car_brand_id);
    if (!car) throw new Refusal('未找到车主');
    if (waitOf(car.id) > 0) throw new Refusal('请稍后再通知车主');
    asked.set(car.id, Date.now());
    messageBox.send(car.ownerId, {
      title: '挪车请求',
      text: `您的车${car.plate}挡住了别人的路，请尽快挪车`,
      type: PushMessageType.MessageType_MoveCar,
      data: { type: MoveCarMessageType.request, user_id: user.id },
    });
  },

  ReadMoveCarMess({ user, request: { message_id, user_id, type, reason } }) {
    const message = messageBox.of(user.id).find(({ id }) => id === message_id);
    const data = { type: MoveCarMessageType.request, user_id };
    // Compared as text, so `data` must list its keys in the same order as MoveCarByApp does. The
    // match also ties `user_id` to the person who really asked.
    if (!message || JSON.stringify(message.envelope.data) !== JSON.stringify(data)) {
      throw new Refusal('挪车请求不存在');
    }
    const answer = answers[type];
    if (!answer) throw new Refusal('请选择回复');
    if (type !== MoveCarAnswer.Now && !reason) throw new Refusal('请填写原因');
    // Set after all the checks, so that a refused answer leaves the request unread.
    message.isRead = true;
    messageBox.send(user_id, {
      title: '挪车通知',
      text: reason ? `${answer}：${reason}` : answer,
      type: PushMessageType.MessageType_MoveCar,
      // Here too it names who asked: the owner stays unknown.
      data: { type: MoveCarMessageType.notice, user_id },
    });
  },
});
