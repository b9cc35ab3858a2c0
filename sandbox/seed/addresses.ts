/*
 * Fills each listed person's address book from one table, splitting a spaced text into region
 * fields and street.
 */
import { addressesOf } from '../world/addresses';
import { cast, type Name } from './people';

/** Whose it is, who receives, where. Each person's first is the default. */
const addresses: [Name, string, string][] = [
  ['小雨', '林小雨', '上海市 上海市 徐汇区 桂花路18号302室'],
  ['小雨', '林小雨', '上海市 上海市 静安区 梧桐里创意园B座5楼'],
  ['小雨', '林妈妈', '浙江省 杭州市 西湖区 青竹巷7号2单元101'],
  ['阿杰', '王杰', '上海市 上海市 静安区 晨光路66弄9号601室'],
  ['安琪', '安琪', '上海市 上海市 黄浦区 南星街120号一楼咖啡馆'],
  ['陈默', '陈默', '上海市 上海市 浦东新区 云帆路500弄12号1803室'],
];

export default function seedAddresses(): void {
  for (const [name, receive_name, place] of addresses) {
    // The text must hold exactly three spaces: a further one inside the street would cut off what
    // follows it.
    const [receive_province, receive_city, receive_county, detail_address] = place.split(' ');
    const { id, phone } = cast[name];
    const book = addressesOf(id);
    const region = { receive_province, receive_city, receive_county };
    // The flag is true only while the book has no default, so a person's later rows don't replace
    // the first.
    book.save({ receive_name, phone, ...region, detail_address }, !book.default);
  }
}
