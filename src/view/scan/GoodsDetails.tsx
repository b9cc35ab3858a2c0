/*
 * Shows a goods record that arrives in the route parameters: a sideways strip of pictures, then a
 * box with name and maker, then one with price, unit, size and country. It starts no request for
 * the record itself.
 */
import { ScrollView } from 'react-native';
import { DataSourceType, ScanCodeType } from '@/core/enumerations';
import { shortYuan } from '@/core/money';
import type { GoodsDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ResponseCommonGoodsDetailData } from '@/service/ServiceCommonGoods';
import { LargePicture } from '@/widget/picture/LargePicture';
import { InfoRows } from '@/widget/record/InfoRows';
import { objectPicture } from '@/widget/thing/objectKinds';
import { FactBox, FactPage } from './FactPage';

export default function GoodsDetails({ route }: ScreenProps<Partial<GoodsDetailsParam>>) {
  // The defaults stand in for undefined only, not for null. The blank record must bring an array
  // of picture ids, since the strip maps over it unchecked.
  const {
    goodsDetails: goods = new ResponseCommonGoodsDetailData(),
    dataSourceType = DataSourceType.DataSourceType_From_UserUpdate,
  } = route.params;
  // The source goes along with each id, so an opener whose record came from elsewhere than a user
  // update must say so.
  const addressOf = (id: string) =>
    objectPicture(ScanCodeType.ScanCode_Type_Goods, id, dataSourceType);
  return (
    <FactPage title="商品详情">
      <ScrollView horizontal contentContainerStyle={{ columnGap: 10 }}>
        {goods.goods_image_ids.map((id) => (
          <LargePicture key={id} url={addressOf(id)} size={100} />
        ))}
      </ScrollView>
      <FactBox>
        <InfoRows
          hasLines
          labelWidth={76}
          rows={[
            ['商品名：', goods.goods_name],
            ['厂家：', goods.place],
          ]}
        />
      </FactBox>
      <FactBox>
        <InfoRows
          hasLines
          labelWidth={76}
          rows={[
            ['价格：', shortYuan(goods.price)],
            ['单位：', goods.unit],
            ['尺寸：', goods.size],
            ['国家信息：', goods.country],
          ]}
        />
      </FactBox>
    </FactPage>
  );
}
