/*
 * Builds one goods record with pictures, lets another person scan it and comment on it, and
 * returns entries for goods, medicine, books, cars and people. The goods entries depend on the
 * seeded code, while the medicine, book and car objects are plain data that goes straight into the
 * parameters without being stored here.
 */
import { ScanCodeType } from '@/core/enumerations';
import { newGoods } from '../steps/scan';
import { sandbox } from '../support';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const facts = { size: '10克×12袋', unit: '盒', price: 5980, place: '云南普洱', country: '中国' };
  const goods_image_ids = await control<string[]>('photos', { name: '挂耳咖啡', count: 3 });
  // The first of the three photos doubles as the cover, so the cover is one of the goods' own
  // images.
  const pictures = { goods_image_ids, cover_image: goods_image_ids[0] };
  // The code has to exist first, because the scan, the comment and the lookup for GoodsDetails all
  // name it.
  const code = await newGoods('慢火挂耳咖啡', { ...facts, ...pictures });
  const other = await control('person', {
    nickname: '安琪',
    sex: 1,
    birthday: '1995-01-08',
    constellation: 6,
    profession: '咖啡师',
    self_signature: '一周七天，一天一支豆子',
    labels: [{ label: '爱喝咖啡', comments: 5 }],
  });
  // The scan is made by the other person, and its result is the id that MeetPersonDetails takes.
  const meetId = await control('scan', { person: other.id, code });
  await control('comment', { author: other.id, code, text: '水温 90 度左右最合适。' });
  const goods = { code, scannerType: ScanCodeType.ScanCode_Type_Goods };
  const medicine = {
    goods_name: '清嗓含片',
    company_name: '白鹭制药',
    element: '薄荷、胖大海、甘草',
    functions: '清凉润喉。用于咽干、声音嘶哑。',
    notice: '这是虚构的样品，不能作为用药依据。',
    storage: '密封，置阴凉干燥处。',
    usage: '含服。一次1片，一日4次。',
    taboo: '对本品成分过敏者禁用。',
  };
  // Holds neither name nor code: BooksDetails adds a code, ScannerForBooks adds a name.
  const book = {
    author: '沈知远',
    author_abstract: '（1968— ）现居苏州。',
    publisher: '灯下出版社',
    publication_time: '2021-05',
    book_abstract: '十二个发生在夜班渡轮上的故事。',
    price: 3990,
  };
  const car = {
    car_brand: '沪A8K215',
    car_name: '大众',
    models: '两厢',
    car_color: '银色',
    place: '沪',
  };
  return {
    BooksDetails: { booksDetails: { ...book, code: '9787000000018' } },
    CarDetails: { carDetails: car, carBrandNumber: car.car_brand },
    ExploreGoodsList: goods,
    GoodsDetails: { goodsDetails: await control('known', { shelf: 'goods', code }) },
    LicensePlate: { carBrandDetail: car },
    MedicineDetail: medicine,
    MedicineDetails: { medicineDetails: medicine },
    MedicineIntroduction: { medicineDetails: medicine },
    MeetPersonDetails: { id: meetId },
    QRcode: { addFriend: true },
    QRFeedBack: { CardId: await control('card', { owner: me.id, shop: '慢火咖啡' }) },
    ScannerForBooks: { BooksDetail: { ...book, name: '夜航的灯' } },
    ScannerForGoods: goods,
    ScannerForMedicine: { MedicineDetail: medicine },
    WebDetails: { webUrl: `${sandbox.url}/agreement` },
  };
};
export default samples;
