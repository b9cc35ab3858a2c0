import { ImageRoots } from '@/core/config';
import { ScanCodeType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { ImageUrl } from '@/service/ImageUrl';
import {
  MyRecommendSourceType,
  type ResponseMyRecommendData,
  ServiceBargainRecommend,
} from '@/service/ServiceBargainRecommend';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { AddToMyCollection } from '@/widget/thing/collect';
import { RecommendRow } from './RecommendRow';

const standIns: Record<number, string | undefined> = {
  [ScanCodeType.ScanCode_Type_Goods]: 'defaultGoods.png',
  [ScanCodeType.ScanCode_Type_Medicine]: 'defaultMedicine.png',
  [ScanCodeType.ScanCode_Type_Books]: 'defaultBooks.png',
};

function _getGoodsImage({ img, type, scanner_type }: ResponseMyRecommendData) {
  // Where `type` names the collection, the kind of code stands beside it.
  const standIn = standIns[type] ?? standIns[scanner_type];
  return !img && standIn ? ImageRoots.MINE_ICON + standIn : ImageUrl.getCommonGoodsImage(img);
}

function AddToMyVote({ goods_id }: ResponseMyRecommendData) {
  const { MyRecommendSourceType_Random: votes } = MyRecommendSourceType;
  void AddToMyCollection(votes, goods_id, '投票成功');
}

interface CollectedGoodsProps {
  title: string;
  /** `MyRecommendSourceType` */
  source: number;
  deletedText?: string;
}

/** The scanned goods of one of the user's collections. */
export function CollectedGoods({ title, source, deletedText }: CollectedGoodsProps) {
  useHeader({ title });
  const load = (timestamp: number) =>
    new ServiceBargainRecommend().callGetMyRecommend({ timestamp, recommend_type: source });
  const goods = usePagedList({
    load,
    cursor: (last) => last?.time ?? 0,
    idOf: ({ id }) => id,
  });

  const deleteMyRecommend = ({ id }: ResponseMyRecommendData) =>
    submitOnce(() => new ServiceBargainRecommend().callDeleteMyRecommend({ id }), {
      onSuccess() {
        goods.setRows((rows) => rows.filter((row) => row.id !== id));
        toast(deletedText);
      },
    });

  const swipes = useSwipeActions((row: ResponseMyRecommendData) => [
    { ...deleteAction(() => deleteMyRecommend(row)), width: 55 },
    { name: '投票', onPress: () => AddToMyVote(row), width: 55 },
  ]);

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...goods.list}
        {...swipes}
        renderItem={({ item }) => (
          <RecommendRow of={item}>
            <Picture uri={_getGoodsImage(item)} size={64} />
          </RecommendRow>
        )}
      />
    </PageContainer>
  );
}
