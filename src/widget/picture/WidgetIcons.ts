/** Pictures shipped with the app that the shared widgets draw. */
export const WidgetIcons = {
  addWhite: require('../icon/addWhite.png'),
  delete: require('../icon/delete.png'),
  redDelete: require('../base/icon/delete.png'),
  voice: require('../icon/voice.png'),
  emoji: require('../icon/emoji.png'),
  more: require('../icon/more.png'),
  coupon: require('../icon/coupon.png'),
  chousePhoto: require('../icon/chousePhoto.png'),
  file: require('../icon/file.png'),
  location: require('../icon/location.png'),
  groupcChat: require('../icon/groupcChat.png'),
  certificate: require('../icon/certificate.png'),
  add: require('../../view/home/icon/add.png'),
  downPhone: require('../base/icon/downPhone.png'),
  defaultImage: require('../icon/defaultImage.png'),
};
