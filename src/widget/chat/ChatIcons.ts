/** Pictures of the chat that ship with the app. */
export const ChatIcons = {
  handImageUser1: require('@assets/icons/chat/user1.jpg'),
  detailMore: require('@assets/icons/chat/detailMore.png'),
  shop: require('@assets/icons/common/shop.png'),
  selected: require('@assets/icons/chat/weixinyixuan.png'),
  noSelect: require('@assets/icons/chat/weixinweixuan.png'),
  /** The other side's voice messages while they play, frame by frame. */
  leftVoiceImags: [
    require('@assets/icons/chat/icoVoice01.png'),
    require('@assets/icons/chat/icoVoice02.png'),
    require('@assets/icons/chat/icoVoice03.png'),
  ],
  /** The same for the user's own. */
  rightVoiceImags: [
    require('@assets/icons/chat/icoVoiceRight01.png'),
    require('@assets/icons/chat/icoVoiceRight02.png'),
    require('@assets/icons/chat/icoVoiceRight03.png'),
  ],
  /** How loud the voice is that is being recorded. */
  VoiceStrength: [
    require('@assets/icons/chat/icoVoiceStrength01.png'),
    require('@assets/icons/chat/icoVoiceStrength02.png'),
    require('@assets/icons/chat/icoVoiceStrength03.png'),
    require('@assets/icons/chat/icoVoiceStrength04.png'),
  ],
  DefaultChatImage: require('@assets/icons/chat/defaultChatHeaderImage.png'),
};
