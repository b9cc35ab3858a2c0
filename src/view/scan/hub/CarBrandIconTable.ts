import type { ImageSourcePropType } from 'react-native';

/** The makes that the dialog offers. The last one is typed in. */
export const CarBrandIconTable: { carBrand: string; carIconImage: ImageSourcePropType }[] = [
  { carBrand: '大众', carIconImage: require('@assets/icons/explore/carMake1.png') },
  { carBrand: '现代', carIconImage: require('@assets/icons/explore/carMake2.png') },
  { carBrand: '福特', carIconImage: require('@assets/icons/explore/carMake3.png') },
  { carBrand: '别克', carIconImage: require('@assets/icons/explore/carMake4.png') },
  { carBrand: '宝马', carIconImage: require('@assets/icons/explore/carMake5.png') },
  { carBrand: '奔驰', carIconImage: require('@assets/icons/explore/carMake6.png') },
  { carBrand: '本田', carIconImage: require('@assets/icons/explore/carMake7.png') },
  { carBrand: '奥迪', carIconImage: require('@assets/icons/explore/carMake8.png') },
  { carBrand: '标致', carIconImage: require('@assets/icons/explore/carMake9.png') },
  { carBrand: '英菲尼迪', carIconImage: require('@assets/icons/explore/carMake10.png') },
  { carBrand: '雷克萨斯', carIconImage: require('@assets/icons/explore/carMake11.png') },
  { carBrand: '马自达', carIconImage: require('@assets/icons/explore/carMake12.png') },
  { carBrand: '尼桑', carIconImage: require('@assets/icons/explore/carMake13.png') },
  { carBrand: '起亚', carIconImage: require('@assets/icons/explore/carMake14.png') },
  { carBrand: '路虎', carIconImage: require('@assets/icons/explore/carMake15.png') },
  { carBrand: '捷豹', carIconImage: require('@assets/icons/explore/carMake16.png') },
  { carBrand: '其他', carIconImage: require('@assets/icons/explore/carMakeOther.png') },
];
