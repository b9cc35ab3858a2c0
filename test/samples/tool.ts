/*
 * Seeds one shopping slip and one receipt for `me`, then returns values built on them. The slip
 * comes first because what it returns goes into the receipt as a picture.
 */
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const goods = [
    { code_id: '2100000000012', goods_name: '鲜牛奶 950ml' },
    { code_id: '', goods_name: '红富士苹果' },
  ];
  // The total matches the two amounts in `lines`, 1980 + 2360 = 4340, so change them together.
  const bill = { shop_name: '青禾超市', pay_price: 4340 };
  const lines = [
    ['鲜牛奶 950ml', 1980],
    ['红富士苹果', 2360],
  ];
  const pictures = [await control<string>('slip', { owner: me.id, shop: bill.shop_name, lines })];
  const { id } = await control<{ id: string }>('receipt', {
    owner: me.id,
    ...bill,
    goods,
    pictures,
  });
  const car = { car_brand: '沪A12345', place: '上海', car_name: '小蓝', models: '小型轿车' };
  return {
    AddInVoice: { data: { id, ...bill, goods_code_id_list: goods, ticket_data: pictures } },
    InvoiceDetail: { data: { id } },
    CarCodeInteraction: { carBrandDetail: car },
    ParkingSpecification: { websiteDetail: { description: '请把车停在白线以内' } },
  };
};
export default samples;
