/*
 * Gathers picture sources into one object, from which other code picks a picture by key. Most
 * entries come from `require`, which the bundler resolves while building: the path must stay a
 * literal string, and a wrong one breaks the build instead of leaving a gap at run time. The
 * others hand a file name to `explorePicture`. Some pictures that stand under more than one key
 * are loaded into constants first, so that their keys share one source and a replacement reaches
 * them together. The balls and the `explodeGif` keys run in the same order.
 */
import type { ImageSourcePropType } from 'react-native';
import { explorePicture } from './servedPictures';

/**
 * Serves both `childDelete` and `claimDelete`. The capital D in the path must be kept, since some
 * file systems tell upper from lower case.
 */
const remove = require('@assets/icons/explore/Delete.png');
/**
 * Shared by `childlike`, `claimlike` and `scanlike`, so changing this one path alters all three.
 */
const like = require('@assets/icons/explore/like.png');
/**
 * Stands under `childlikeUse` and `claimliked`. These keys follow no common pattern, and there is
 * none for `scan`, so a key cannot be built from a prefix and a fixed ending.
 */
const liked = require('@assets/icons/explore/liked.png');
/**
 * The keys `childcomment`, `claimcomment` and `scancomment` differ in their prefix alone.
 */
const comment = require('@assets/icons/explore/comment.png');
/**
 * Both `childQuestion` and `claimquestion` use it, one with a capital and one without;
 * `claimanswer` has a picture of its own.
 */
const question = require('@assets/icons/explore/question.png');
/**
 * Kept under two keys that differ only in the case of one letter, `claimAuthentication` and
 * `claimauthentication`. Keys are case-sensitive, so dropping either would leave its readers with
 * undefined.
 */
const certified = require('@assets/icons/mine/authentication.png');

/**
 * Fills the first and the fourth place of `advertisement`. After the repeat the file numbers lag
 * one behind the places: the fifth ball is `ball4.png` and the sixth is `ball5.png`.
 */
const ball1 = require('@assets/icons/explore/ball1.png');
/**
 * Goes with `ball1`, so `explodeGif1` and `explodeGif4` both point here. The ball at index i
 * belongs to the key numbered i + 1: index 4 leads to `explodeGif5`, whose file is
 * `explodeV4.gif`. Whoever adds, drops or moves a ball must move the bursts along with it, or a
 * ball ends in another's burst.
 */
const burst1 = require('@assets/icons/explore/explodeV1.gif');

/** The pictures of scanning, claims, certification, comments and the guardian, by what they are for. */
export const ExploreImages = {
  house: require('@assets/icons/explore/index.png'),
  addPic: require('@assets/icons/explore/addPic.png'),
  addPicBig: require('@assets/icons/explore/addPicBig.png'),
  addPicCamera: require('@assets/icons/explore/addPicCamera.png'),
  arrow: require('@assets/icons/explore/arrow.png'),
  subscribe: require('@assets/icons/explore/subscribe.png'),
  chaDeleteIcon: require('@assets/icons/explore/chaDeleteIcon.png'),
  crying: require('@assets/icons/explore/crying.png'),
  // The names are crossed: `noselect` is the filled mark.
  select: explorePicture('button02.png'),
  noselect: explorePicture('button.png'),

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
  claimanswer: require('@assets/icons/explore/answer.png'),
  scanphoto: require('@assets/icons/explore/photo.png'),

  claimCompany: require('@assets/icons/mine/company.png'),
  claimTax: require('@assets/icons/mine/tax.png'),
  claimAuthentication: certified,
  claimauthentication: certified,
  claimBusinessHour: require('@assets/icons/mine/businessHour.png'),
  claimRecruiting: require('@assets/icons/mine/recruiting.png'),
  claimAdvertisement: require('@assets/icons/mine/advertisement.png'),
  claimaddress: require('@assets/icons/mine/address.png'),
  claimhouseOwner: require('@assets/icons/mine/houseOwner.png'),
  claimhouseForRent: require('@assets/icons/mine/houseForRent.png'),
  claimbusying: require('@assets/icons/mine/busying.png'),
  claimactivity: require('@assets/icons/mine/activity.png'),
  claimpet: require('@assets/icons/mine/pet.png'),
  claimphoto: require('@assets/icons/mine/photo.png'),
  claimcontactMan: require('@assets/icons/mine/contactMan.png'),
  claimarchive: require('@assets/icons/mine/archive.png'),
  claimsurgery: require('@assets/icons/mine/surgery.png'),
  claimcarBrand: require('@assets/icons/mine/carBrand.png'),
  claimfamily: require('@assets/icons/mine/family.png'),

  claimUncertified: require('@assets/icons/explore/claimUncertified.png'),
  claimCertifying: require('@assets/icons/explore/claimCertifying.png'),
  claimCertifyFailed: require('@assets/icons/explore/claimCertifyFailed.png'),
  claimCertifySuccess: require('@assets/icons/explore/claimCertifySuccess.png'),

  goodListcarOwner: require('@assets/icons/explore/carOwner.png'),
  goodListchat: require('@assets/icons/explore/chat.png'),
  goodListleaveMessage: require('@assets/icons/explore/leaveMessage.png'),
  goodListmoveCar: require('@assets/icons/explore/moveCar.png'),
  goodListhealthKeeper: require('@assets/icons/explore/healthKeeper.png'),
  goodListhealthKeeperGrey: require('@assets/icons/explore/healthKeeperGrey.png'),
  goodListambulance: require('@assets/icons/explore/ambulance.png'),
  goodListambulanceGrey: require('@assets/icons/explore/ambulanceGrey.png'),
  goodListambulanceWhite: require('@assets/icons/explore/ambulanceWhite.png'),
  goodListpolice: require('@assets/icons/explore/police.png'),
  goodListpoliceGrey: require('@assets/icons/explore/policeGrey.png'),
  goodListpoliceWhite: require('@assets/icons/explore/policeWhite.png'),

  historyRecord: require('@assets/icons/explore/historyRecord.png'),
  healthyFile: require('@assets/icons/explore/healthyFile.png'),
  guardian: require('@assets/icons/explore/guardian.png'),
  Locked: require('@assets/icons/explore/Locked.png'),
  Unlock: require('@assets/icons/explore/Unlock.png'),
  protectIcon: require('@assets/icons/explore/protectIcon.png'),
  protectIconV2: require('@assets/icons/explore/protectIconV2.png'),
  protectIconGrey: require('@assets/icons/explore/protectIconGrey.png'),
  noneFamilyInfo: require('@assets/icons/explore/noneFamilyInfo.png'),
  noneHealthfileInfo: require('@assets/icons/explore/noneHealtyfileInfo.png'),
  greenCycle: require('@assets/icons/explore/greenCycle.png'),
  redCycle: require('@assets/icons/explore/redCycle.png'),

  idCardFront: require('@assets/icons/explore/idCardFrontV2.png'),
  idCardBack: require('@assets/icons/explore/idCardBackV2.png'),
  idCardWithHand: require('@assets/icons/explore/idCardWithHand.png'),
  vehicleLicense: require('@assets/icons/explore/vehicleLicenseV2.png'),
  driveLicense: require('@assets/icons/explore/driveLicenseV2.png'),
  houseCertification: require('@assets/icons/explore/houseCertification.png'),
  companyCertification: require('@assets/icons/explore/companyCertification.png'),
  selfieWithCertification: require('@assets/icons/explore/selfieWithCertification.png'),

  commonGoodIcon: explorePicture('exploreGoodsName.png'),
  commonBookIcon: explorePicture('book.png'),
  commonMedIcon: explorePicture('medicine.png'),
  commonCarIcon: explorePicture('carBrand.png'),
  commonTrainIcon: explorePicture('train.png'),
  commonShareBikeIcon: explorePicture('shareBicycle.png'),
  commonOrderFoodIcon: explorePicture('orderFood.png'),
  commonWechatPublicIcon: explorePicture('WechatPublic.png'),
  commonWebsiteIcon: explorePicture('website.png'),

  /** Six crystal balls; the fourth looks and bursts like the first. */
  advertisement: [
    ball1,
    require('@assets/icons/explore/ball2.png'),
    require('@assets/icons/explore/ball3.png'),
    ball1,
    require('@assets/icons/explore/ball4.png'),
    require('@assets/icons/explore/ball5.png'),
  ] as ImageSourcePropType[],
  explodeGif1: burst1,
  explodeGif2: require('@assets/icons/explore/explodeV2.gif'),
  explodeGif3: require('@assets/icons/explore/explodeV3.gif'),
  explodeGif4: burst1,
  explodeGif5: require('@assets/icons/explore/explodeV4.gif'),
  explodeGif6: require('@assets/icons/explore/explodeV5.gif'),
};
