import { messageBox } from '../world/messageBox';
import { cast } from './people';

export default function seedMessages(): void {
  for (const { id, profile } of Object.values(cast)) {
    messageBox.send(id, {
      title: '欢迎来到Lumo',
      text: `${profile.nick_name}，把会员卡放进卡包，附近的优惠就不会错过了`,
    });
  }
}
