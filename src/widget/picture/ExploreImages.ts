import type { ImageSourcePropType } from 'react-native';
import { ImageRoots } from '../../core/config';

const remote = (name: string) => ({ uri: ImageRoots.EXPLORE_ICON + name });

const remove = require('../../view/icon/explore/Delete.png');
const like = require('../../view/icon/explore/like.png');
const liked = require('../../view/icon/explore/liked.png');
const comment = require('../../view/icon/explore/comment.png');
const question = require('../../view/icon/explore/question.png');
const certified = require('../../view/icon/mine/authentication.png');

const ball1 = require('../../view/icon/explore/ball1.png');
const burst1 = require('../../view/icon/explore/explodeV1.gif');

/** The pictures of scanning, claims, certification, comments and the guardian, by what they are for. */
export const ExploreImages = {
  house: require('../../view/icon/explore/index.png'),
  addPic: require('../../view/icon/explore/addPic.png'),
  addPicBig: require('../../view/icon/explore/addPicBig.png'),
  addPicCamera: require('../../view/icon/explore/addPicCamera.png'),
  arrow: require('../../view/icon/explore/arrow.png'),
  subscribe: require('../../view/icon/explore/subscribe.png'),
  chaDeleteIcon: require('../../view/icon/explore/chaDeleteIcon.png'),
  crying: require('../../view/icon/explore/crying.png'),
  select: remote('button02.png'),
  noselect: remote('button.png'),

  childDelete: remove,
  claimDelete: remove,
  childlike: like,
  claimlike: like,
  scanlike: like,
  childlikeUse: liked,
  claimliked: liked,
  childcomment: comment,
  claimcomment: comment,
  scancomment: comment,
  childQuestion: question,
  claimquestion: question,
  claimanswer: require('../../view/icon/explore/answer.png'),
  scanphoto: require('../../view/icon/explore/photo.png'),

  claimCompany: require('../../view/icon/mine/company.png'),
  claimTax: require('../../view/icon/mine/tax.png'),
  claimAuthentication: certified,
  claimauthentication: certified,
  claimBusinessHour: require('../../view/icon/mine/businessHour.png'),
  claimRecruiting: require('../../view/icon/mine/recruiting.png'),
  claimAdvertisement: require('../../view/icon/mine/advertisement.png'),
  claimaddress: require('../../view/icon/mine/address.png'),
  claimhouseOwner: require('../../view/icon/mine/houseOwner.png'),
  claimhouseForRent: require('../../view/icon/mine/houseForRent.png'),
  claimbusying: require('../../view/icon/mine/busying.png'),
  claimactivity: require('../../view/icon/mine/activity.png'),
  claimpet: require('../../view/icon/mine/pet.png'),
  claimphoto: require('../../view/icon/mine/photo.png'),
  claimcontactMan: require('../../view/icon/mine/contactMan.png'),
  claimarchive: require('../../view/icon/mine/archive.png'),
  claimsurgery: require('../../view/icon/mine/surgery.png'),
  claimcarBrand: require('../../view/icon/mine/carBrand.png'),
  claimfamily: require('../../view/icon/mine/family.png'),

  claimUncertified: require('../../view/icon/explore/claimUncertified.png'),
  claimCertifying: require('../../view/icon/explore/claimCertifying.png'),
  claimCertifyFailed: require('../../view/icon/explore/claimCertifyFailed.png'),
  claimCertifySuccess: require('../../view/icon/explore/claimCertifySuccess.png'),

  goodListcarOwner: require('../../view/icon/explore/carOwner.png'),
  goodListchat: require('../../view/icon/explore/chat.png'),
  goodListleaveMessage: require('../../view/icon/explore/leaveMessage.png'),
  goodListmoveCar: require('../../view/icon/explore/moveCar.png'),
  goodListhealthKeeper: require('../../view/icon/explore/healthKeeper.png'),
  goodListhealthKeeperGrey: require('../../view/icon/explore/healthKeeperGrey.png'),
  goodListambulance: require('../../view/icon/explore/ambulance.png'),
  goodListambulanceGrey: require('../../view/icon/explore/ambulanceGrey.png'),
  goodListambulanceWhite: require('../../view/icon/explore/ambulanceWhite.png'),
  goodListpolice: require('../../view/icon/explore/police.png'),
  goodListpoliceGrey: require('../../view/icon/explore/policeGrey.png'),
  goodListpoliceWhite: require('../../view/icon/explore/policeWhite.png'),

  historyRecord: require('../../view/icon/explore/historyRecord.png'),
  healthyFile: require('../../view/icon/explore/healthyFile.png'),
  guardian: require('../../view/icon/explore/guardian.png'),
  Locked: require('../../view/icon/explore/Locked.png'),
  Unlock: require('../../view/icon/explore/Unlock.png'),
  protectIcon: require('../../view/icon/explore/protectIcon.png'),
  protectIconV2: require('../../view/icon/explore/protectIconV2.png'),
  protectIconGrey: require('../../view/icon/explore/protectIconGrey.png'),
  noneFamilyInfo: require('../../view/icon/explore/noneFamilyInfo.png'),
  noneHealthfileInfo: require('../../view/icon/explore/noneHealtyfileInfo.png'),
  greenCycle: require('../../view/icon/explore/greenCycle.png'),
  redCycle: require('../../view/icon/explore/redCycle.png'),

  idCardFront: require('../../view/icon/explore/idCardFrontV2.png'),
  idCardBack: require('../../view/icon/explore/idCardBackV2.png'),
  idCardWithHand: require('../../view/icon/explore/idCardWithHand.png'),
  vehicleLicense: require('../../view/icon/explore/vehicleLicenseV2.png'),
  driveLicense: require('../../view/icon/explore/driveLicenseV2.png'),
  houseCertification: require('../../view/icon/explore/houseCertification.png'),
  companyCertification: require('../../view/icon/explore/companyCertification.png'),
  selfieWithCertification: require('../../view/icon/explore/selfieWithCertification.png'),

  commonGoodIcon: remote('exploreGoodsName.png'),
  commonBookIcon: remote('book.png'),
  commonMedIcon: remote('medicine.png'),
  commonCarIcon: remote('carBrand.png'),
  commonTrainIcon: remote('train.png'),
  commonShareBikeIcon: remote('shareBicycle.png'),
  commonOrderFoodIcon: remote('orderFood.png'),
  commonWechatPublicIcon: remote('WechatPublic.png'),
  commonWebsiteIcon: remote('website.png'),

  /** Six crystal balls; the fourth looks and bursts like the first. */
  advertisement: [
    ball1,
    require('../../view/icon/explore/ball2.png'),
    require('../../view/icon/explore/ball3.png'),
    ball1,
    require('../../view/icon/explore/ball4.png'),
    require('../../view/icon/explore/ball5.png'),
  ] as ImageSourcePropType[],
  explodeGif1: burst1,
  explodeGif2: require('../../view/icon/explore/explodeV2.gif'),
  explodeGif3: require('../../view/icon/explore/explodeV3.gif'),
  explodeGif4: burst1,
  explodeGif5: require('../../view/icon/explore/explodeV4.gif'),
  explodeGif6: require('../../view/icon/explore/explodeV5.gif'),
};
