/** Pictures of the chat that ship with the app. */
export const ChatIcons = {
  handImageUser1: require('./icon/user1.jpg'),
  detailMore: require('./icon/detailMore.png'),
  shop: require('../icon/shop.png'),
  selected: require('./icon/weixinyixuan.png'),
  noSelect: require('./icon/weixinweixuan.png'),
  /** The other side's voice messages while they play, frame by frame. */
  leftVoiceImags: [
    require('./icon/icoVoice01.png'),
    require('./icon/icoVoice02.png'),
    require('./icon/icoVoice03.png'),
  ],
  /** The same for the user's own. */
  rightVoiceImags: [
    require('./icon/icoVoiceRight01.png'),
    require('./icon/icoVoiceRight02.png'),
    require('./icon/icoVoiceRight03.png'),
  ],
  /** How loud the voice is that is being recorded. */
  VoiceStrength: [
    require('./icon/icoVoiceStrength01.png'),
    require('./icon/icoVoiceStrength02.png'),
    require('./icon/icoVoiceStrength03.png'),
    require('./icon/icoVoiceStrength04.png'),
  ],
  DefaultChatImage: require('./icon/defaultChatHeaderImage.png'),
};
