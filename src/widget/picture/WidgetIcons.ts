/** Pictures shipped with the app that the shared widgets draw. */
export const WidgetIcons = {
  addWhite: require('@assets/icons/widget/addWhite.png'),
  delete: require('@assets/icons/widget/delete.png'),
  redDelete: require('@assets/icons/base/delete.png'),
  voice: require('@assets/icons/widget/voice.png'),
  emoji: require('@assets/icons/widget/emoji.png'),
  more: require('@assets/icons/widget/more.png'),
  coupon: require('@assets/icons/widget/coupon.png'),
  chousePhoto: require('@assets/icons/widget/chousePhoto.png'),
  file: require('@assets/icons/widget/file.png'),
  location: require('@assets/icons/widget/location.png'),
  groupcChat: require('@assets/icons/widget/groupcChat.png'),
  certificate: require('@assets/icons/widget/certificate.png'),
  add: require('@assets/icons/home/add.png'),
  downPhone: require('@assets/icons/base/downPhone.png'),
  defaultImage: require('@assets/icons/widget/defaultImage.png'),
};
