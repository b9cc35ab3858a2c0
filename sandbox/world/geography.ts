/*
 * Turns coordinates into a plausible Chinese address without asking a map service. The text table
 * is parsed once, on loading, into a flat list of districts that each carry their city.
 * `addressAt` takes the nearest district and computes street and number from the coordinates
 * alone, so nothing has to be stored for the answers to stay the same. `centreOf` goes the other
 * way, from a city's name to a district with coordinates.
 */
import type { Address } from '@/platform/location';

/** Province, city and its code; then a district a line: name, code, centre, main street, quarter. */
const atlas = `
上海市 上海市 289
  黄浦区 310101 31.2304 121.4737 人民大道 人民广场
  徐汇区 310104 31.1886 121.4365 衡山路 徐家汇
  长宁区 310105 31.2204 121.4246 愚园路 中山公园
  静安区 310106 31.2286 121.4484 南京西路 静安寺
  普陀区 310107 31.2495 121.3956 兰溪路 曹杨
  虹口区 310109 31.2646 121.4851 四川北路 鲁迅公园
  杨浦区 310110 31.3005 121.5148 淞沪路 五角场
  浦东新区 310115 31.2397 121.4998 世纪大道 陆家嘴
  闵行区 310112 31.1128 121.3817 都市路 莘庄
北京市 北京市 131
  东城区 110101 39.9150 116.4110 王府井大街 王府井
  西城区 110102 39.9123 116.3740 西单北大街 西单
  朝阳区 110105 39.9085 116.4600 建国路 国贸
  海淀区 110108 39.9830 116.3160 中关村大街 中关村
  丰台区 110106 39.8585 116.2871 丰台北路 丽泽
天津市 天津市 332
  和平区 120101 39.1171 117.2010 南京路 滨江道
重庆市 重庆市 132
  渝中区 500103 29.5570 106.5770 邹容路 解放碑
  江北区 500105 29.5750 106.5340 建新北路 观音桥
广东省 广州市 257
  越秀区 440104 23.1250 113.2700 北京路 北京路
  天河区 440106 23.1320 113.3270 天河路 体育中心
  海珠区 440105 23.0930 113.2730 江南大道中 江南西
广东省 深圳市 340
  福田区 440304 22.5400 114.0570 深南大道 市民中心
  罗湖区 440303 22.5450 114.1190 东门中路 东门
  南山区 440305 22.5400 113.9480 科苑路 科技园
浙江省 杭州市 179
  上城区 330102 30.2500 120.1640 解放路 湖滨
  西湖区 330106 30.2760 120.1300 文三路 黄龙
  滨江区 330108 30.2084 120.2121 江南大道 滨江
江苏省 南京市 315
  玄武区 320102 32.0480 118.7900 中山路 新街口
  秦淮区 320104 32.0220 118.7890 贡院街 夫子庙
江苏省 苏州市 224
  姑苏区 320508 31.3114 120.6240 人民路 观前街
湖北省 武汉市 218
  江汉区 420103 30.5810 114.2900 江汉路 江汉路
  武昌区 420106 30.5390 114.3310 中南路 中南
四川省 成都市 75
  锦江区 510104 30.6570 104.0810 春熙路 春熙路
  武侯区 510107 30.6180 104.0670 人民南路 桐梓林
陕西省 西安市 233
  碑林区 610103 34.2580 108.9430 南大街 钟楼
  雁塔区 610113 34.2223 108.9443 长安中路 小寨
湖南省 长沙市 158
  芙蓉区 430102 28.1960 112.9800 五一大道 五一广场
山东省 青岛市 236
  市南区 370202 36.0650 120.3850 香港中路 五四广场
福建省 厦门市 194
  思明区 350203 24.4570 118.0780 中山路 中山路
辽宁省 沈阳市 58
  和平区 210102 41.7940 123.4000 中山路 太原街
云南省 昆明市 104
  五华区 530102 25.0410 102.7070 东风西路 南屏街
`;

const sideStreets = [
  ...['解放路', '建设路', '和平路', '文化路', '新华路', '光明路', '幸福路', '友谊路'],
  ...['青年路', '学府路', '滨河路', '公园路', '春晖路', '银杏路', '红枫路', '梧桐路'],
];

interface District {
  province: string;
  city: string;
  cityCode: string;
  district: string;
  adCode: string;
  latitude: number;
  longitude: number;
  street: string;
  quarter: string;
}

/**
 * Stays in the order of the table, on which `centreOf` relies: "上海" finds 黄浦区 because its line
 * comes first.
 */
const districts: District[] = [];
/**
 * The heading read last; the district lines below it take it over, so a city has to stand before
 * its districts.
 */
let city = { province: '', city: '', cityCode: '' };
for (const line of atlas.trim().split('\n')) {
  // Both kinds of line are split alike, and the third word is a city code in one and a latitude in
  // the other. Words are parted by exactly one space, since a second would shift all that follow.
  const [first = '', second = '', third = '', fourth = '', street = '', quarter = ''] = line
    .trim()
    .split(' ');
  // The untrimmed line is tested, because only its indentation tells a district from a city.
  if (!line.startsWith(' ')) city = { province: first, city: second, cityCode: third };
  else {
    const centre = { latitude: Number(third), longitude: Number(fourth) };
    districts.push({ ...city, district: first, adCode: second, ...centre, street, quarter });
  }
}

/** The first district of a city, whose name may lack its "市". */
export const centreOf = (name: string) =>
  districts.find((district) => name !== '' && district.city.startsWith(name));

/** Some 500 metres: as long as a street keeps its name. */
const block = 0.005;

/** The address of a place: always the same one, and its neighbours live around it. */
export function addressAt(latitude: number, longitude: number): Address {
  // Measured in plain degrees, which is enough for comparing; it is no length in metres.
  const distance = (other: District) =>
    Math.hypot(other.latitude - latitude, other.longitude - longitude);
  // There is no outer limit, so even a far-off point gets a district. On a tie the earlier one
  // stays.
  const nearest = districts.reduce((one, other) => (distance(other) < distance(one) ? other : one));
  const { province, city, cityCode, district, adCode, quarter } = nearest;

  const row = Math.floor(latitude / block);
  // A block further north moves 7 names on, one further east 3, so adjoining blocks differ. At
  // 31.2404, 121.4837 the blocks are 6248 and 24296, the sum is 116624, and the remainder 0 picks
  // 解放路. The 16 must equal the length of `sideStreets`.
  const side = sideStreets[Math.abs(row * 7 + Math.floor(longitude / block) * 3) % 16] as string;
  const street = distance(nearest) < block ? nearest.street : side;
  // Runs from 1 to 300, a step for each 0.0001 degrees. The centre of 黄浦区 gives 1527041 % 300 =
  // 41, hence 42号.
  const streetNumber = `${1 + (Math.round(Math.abs(latitude + longitude) * 10_000) % 300)}号`;
  // A municipality is its own province and is named only once.
  const place = province === city ? city : province + city;
  return {
    address: `${place}${district}${street}${streetNumber}`,
    country: '中国',
    countryCode: '0',
    province,
    city,
    cityCode,
    district,
    adCode,
    street,
    streetNumber,
    businessCircle: quarter,
    description: `${quarter}附近`,
  };
}
