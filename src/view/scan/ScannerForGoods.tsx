/*
 * Looks up a scanned code in the library that belongs to its kind and shows the entry found. The
 * scanner type picks the library, the library loads the entry, and the entry's details decide
 * which rows and pictures Facts draws. The bar at the bottom works on the same entry: three
 * actions add it to a collection under different sources, and the fourth recommends it to a
 * friend. Without a library for the type, an empty page stands above the bar.
 */
import { StyleSheet, View } from 'react-native';
import { DataSourceType, QuestionType, ScanCodeType } from '@/core/enumerations';
import { EventNames } from '@/core/events';
import { shortYuan, yuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { ExploreGoodsListParam, ScannedDetails } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { LargePicture } from '@/widget/picture/LargePicture';
import { Picture } from '@/widget/picture/Picture';
import { type InfoRow, InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { CommentSummary } from '@/widget/thing/CommentSummary';
import { AddToMyCollection } from '@/widget/thing/collect';
import { type Library, type LibraryEntry, objectKinds } from '@/widget/thing/objectKinds';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';
import { GoodsBar } from './GoodsBar';

/**
 * Picks the rows by which detail is present, not by the scanner type. Goods are tested first, then
 * books.
 */
function rowsOf({ goodsDetail, BooksDetail, MedicineDetail }: ScannedDetails): InfoRow[] {
  if (goodsDetail) {
    return [
      ['规        格：', goodsDetail.size],
      ['推荐价格：', yuan(goodsDetail.price)],
      ['产        地：', goodsDetail.place],
      ['单        位：', goodsDetail.unit],
    ];
  }
  if (BooksDetail) {
    return [
      ['作 者：', BooksDetail.author],
      ['出版商：', BooksDetail.publisher],
    ];
  }
  // Medicine is the remaining case, so details with none of the three also land here, giving an
  // undefined ingredient and a price of 0.
  return [
    ['成分：', MedicineDetail?.element],
    ['价格：', shortYuan(MedicineDetail?.price ?? 0)],
  ];
}

/** Goods, a book or a medicine by its code: to subscribe to, wish for, vote for and recommend. */
export default function ScannerForGoods({ route }: ScreenProps<ExploreGoodsListParam>) {
  // These defaults apply when the route leaves a parameter out. An empty code is still looked up
  // if the type has a library.
  const {
    code = '',
    scannerType = ScanCodeType.ScanCode_Type_Unknown,
    dataSourceType = DataSourceType.DataSourceType_From_UserUpdate,
  } = route.params;
  // Undefined for a type that objectKinds does not list or that has no library. The load,
  // recommend and the page each test for this.
  const library = objectKinds[scannerType]?.library;
  // Without a library the load resolves to undefined instead of failing. The event named here is
  // the one AddCarInfoModal emits after a successful save.
  const loaded = useLoaded(async () => library?.byCode(code), {
    events: [EventNames.meetDataRefresh],
  });
  const entry = loaded.data;
  // An entry without a name counts as not found: id '7' with name '' gives ''. The comment summary
  // is then left out, since it would have no object to ask about.
  const objectId = entry?.name ? entry.id : '';
  // One guard is shared by the header button and the three collection actions. Recommending does
  // not pass through it.
  const tap = useSingleTap();

  // Sends the scanned code as the id, not the entry's own id, so it also works for a code that no
  // entry was found for.
  const modifyGoodsInfo = () =>
    NavigationService.gotoAddCommonGoodsInfo({ id: code, type: scannerType, dataSourceType });
  useHeader({
    title: '商品详情',
    right: <HeaderButton text="补充信息" onPress={() => tap(modifyGoodsInfo)} />,
  });

  // Called during rendering with a source, it returns the press handler for that source. Writing
  // add(source) in the bar therefore adds nothing yet; objectId is the one of that render.
  const add = (source: number) => () => tap(() => AddToMyCollection(source, objectId, '添加成功'));
  // Does nothing without a library. While the entry is still absent, the friend list gets the code
  // with an empty picture id and name.
  const recommend = () =>
    library &&
    NavigationService.gotoFriendList({
      comeType: scannerType,
      qrCode: code,
      imageId: entry?.pictureId ?? '',
      goodsName: entry?.name ?? '',
    });

  return (
    <PageContainer>
      {library ? (
        <LoadedPage of={loaded}>
          {(found) => (
            <>
              <Facts entry={found} library={library} />
              <SeparatorBar />
              {objectId ? (
                <CommentSummary
                  goodsID={objectId}
                  commentType={QuestionType.comment}
                  objectType={ScanCodeType.ScanCode_Type_Goods}
                />
              ) : null}
            </>
          )}
        </LoadedPage>
      ) : (
        <PageContainer>
          <SeparatorBar />
        </PageContainer>
      )}
      <GoodsBar
        actions={{
          订阅: add(MyRecommendSourceType.MyRecommendSourceType_Subscribe),
          心愿清单: add(MyRecommendSourceType.MyRecommendSourceType_WishShop),
          投票: add(MyRecommendSourceType.MyRecommendSourceType_Random),
          推荐: recommend,
        }}
      />
    </PageContainer>
  );
}

/**
 * An empty picture id leads to the library's default image, for the cover and for the smaller
 * pictures alike.
 */
function Facts({ entry, library }: { entry: LibraryEntry; library: Library }) {
  // The goods service hands out the pictures of all three kinds.
  const addressOf = (id: string) => (id ? ImageUrl.getCommonGoodsImage(id) : library.defaultImage);
  // Present only for goods, and it switches three things: the title over the rows, a label width
  // of 80 instead of 62 for the padded labels, and the picture section. The picture ids there
  // double as React keys, so they have to differ from one another.
  const goods = entry.details.goodsDetail;
  return (
    <>
      <Picture uri={addressOf(entry.pictureId)} resizeMode="contain" style={styles.cover} />
      <ZText style={styles.name}>{entry.name}</ZText>
      <SeparatorBar style={styles.band} />
      <InfoRows title={goods && '详情'} labelWidth={goods ? 80 : 62} rows={rowsOf(entry.details)} />
      {goods ? (
        <>
          <ZText role="heading" style={styles.heading}>
            图片信息
          </ZText>
          <View style={styles.pictures}>
            {goods.goods_image_ids.map((id) => (
              <LargePicture key={id} url={addressOf(id)} size={80} />
            ))}
          </View>
        </>
      ) : null}
    </>
  );
}

/**
 * Small pictures wrap onto further lines, with a gap of 10 both between them and between the
 * lines.
 */
const styles = StyleSheet.create({
  cover: {
    width: '100%',
    height: 200,
    marginTop: 15,
    borderRadius: 0,
    backgroundColor: Colors.surface,
  },
  name: { ...TextStyles.heading, padding: 15 },
  band: { height: 15 },
  heading: { ...TextStyles.body, paddingHorizontal: 15, fontWeight: '600' },
  pictures: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
