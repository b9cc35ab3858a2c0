/*
 * Lists what the user has collected, filtered by one source at a time, and lets entries be opened
 * or deleted. A table of sources drives the page: the chosen one sets the filter of the request,
 * and each row looks up its own for the picture and the screen to open. Pages are fetched by the
 * time of the last row, and a deleted row is taken out locally once the service has agreed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DevelopmentReturn } from '@/core/config';
import { ScanCodeType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { isDemanded, isProvided } from '@/core/offerTerms';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import {
  type ResponseMyRecommendData as Entry,
  MyRecommendSourceType,
  ServiceBargainRecommend,
} from '@/service/ServiceBargainRecommend';
import { ask } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeDelete } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { PressRow } from '@/widget/row/PressRow';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { CollectionCategoriesPopup } from './CollectionCategoriesPopup';

/**
 * Everything that differs between the kinds of entry sits here, so a further kind needs one more
 * item in sources and no change to the list.
 */
interface Source {
  /** `MyRecommendSourceType` */
  type: number;
  text: string;
  pictureOf: (id: string) => string;
  open: (entry: Entry) => void;
}

/**
 * Only codes of these types open the list of goods; pressing an entry of another type does
 * nothing.
 */
const explorable: number[] = [
  ScanCodeType.ScanCode_Type_Goods,
  ScanCodeType.ScanCode_Type_Shared_Bicycles,
  ScanCodeType.ScanCode_Type_Books,
  ScanCodeType.ScanCode_Type_Medicine,
  ScanCodeType.ScanCode_Type_Train,
];

/**
 * The tuple type promises at least one source, which lets sources[0] be the initial choice without
 * a check for undefined. The ImageUrl functions are passed on unbound, so they must not count on
 * ImageUrl being their this.
 */
const sources: [Source, ...Source[]] = [
  {
    type: MyRecommendSourceType.MyRecommendSourceType_Store,
    text: '市场',
    pictureOf: ImageUrl.getStoreImage,
    open: ({ goods_id: id, title, img: goodImage }) =>
      NavigationService.gotoOrvaneCardDetail({ id, title, goodImage }),
  },
  {
    type: MyRecommendSourceType.MyRecommendSourceType_Explore,
    text: '探索',
    pictureOf: ImageUrl.getCommonGoodsImage,
    open({ code_id: code, scanner_type: scannerType }) {
      if (explorable.includes(scannerType))
        NavigationService.gotoExploreGoodsList({ code, scannerType });
    },
  },
  {
    type: MyRecommendSourceType.MyRecommendSourceType_Payment,
    text: '代付/拼单',
    pictureOf: ImageUrl.getMarketPaymengImage,
    // An entry that is neither provided nor demanded opens nothing. The two screens spell their
    // parameter differently, paymentId and paymentID.
    open({ goods_id: id, data_type: kind }) {
      if (isProvided(kind)) NavigationService.gotoMarketProvideDetail({ paymentId: id });
      if (isDemanded(kind)) NavigationService.gotoMarketDemandDetail({ paymentID: id });
    },
  },
  {
    type: MyRecommendSourceType.MyRecommendSourceType_Seller,
    text: '店铺',
    pictureOf: ImageUrl.getStoreImage,
    open: ({ goods_id: sellerId }) => NavigationService.gotoSellerStore({ sellerId }),
  },
];

const states = [{ text: '降价中' }, { text: '低库存' }, { text: '失效' }, { text: '全部状态' }];

/** The service cannot filter by state, so only testers are offered this menu. */
function StateMenu() {
  // The choice stays inside this menu and never reaches the request.
  const [state, setState] = useState(states[0] as { text: string });
  return <CollectionCategoriesPopup options={states} chosen={state} onChoose={setState} />;
}

/** What the user has marked on other screens, one source at a time. */
export default function Collection() {
  const [source, setSource] = useState(sources[0]);
  const { list, setRows, reload } = usePagedList<Entry>({
    load: (timestamp) =>
      new ServiceBargainRecommend().callGetMyRecommend({ recommend_type: source.type, timestamp }),
    // The next page is asked for with the time of the last row held; without any row it starts
    // from 0.
    cursor: (last) => last?.time ?? 0,
    idOf: ({ id }) => id,
    // Only an empty page ends the list.
    pageLength: 1,
    keys: [source.type],
  });
  useHeader({ title: '收藏' });

  // Nothing is sent unless the user confirms. The row goes only on success, so a failed deletion
  // leaves the list as it was.
  async function remove({ id }: Entry) {
    if (!(await ask('确定删除?'))) return;
    await submitOnce(() => new ServiceBargainRecommend().callDeleteMyRecommend({ id }), {
      onSuccess() {
        setRows((rows) => rows.filter((row) => row.id !== id));
        toast('删除成功');
      },
    });
  }

  // Setting the same source again would change no state and fetch nothing, so choosing the current
  // one calls reload instead.
  return (
    <PageContainer>
      <View style={styles.menus}>
        <CollectionCategoriesPopup
          options={sources}
          chosen={source}
          onChoose={(chosen) => (chosen === source ? reload() : setSource(chosen))}
        />
        {DevelopmentReturn() ? <StateMenu /> : null}
      </View>
      <ZFlatList
        {...list}
        {...useSwipeDelete(remove)}
        bounceFirstRowOnMount={false}
        renderItem={({ item }) => <EntryRow entry={item} />}
        ItemSeparatorComponent={ZSplitLine}
      />
    </PageContainer>
  );
}

function EntryRow({ entry }: { entry: Entry }) {
  // Looked up by the entry's own type and not by the menu's choice, so a row still on display from
  // the previous source keeps its right picture and target. With an unknown type the title
  // remains, but there is no picture and a press has no effect.
  const source = sources.find(({ type }) => type === entry.type);
  return (
    <PressRow style={styles.row} onPress={() => source?.open(entry)}>
      {source ? <Picture uri={source.pictureOf(entry.img)} size={64} /> : null}
      <ZText style={styles.title} numberOfLines={2}>
        {entry.title}
      </ZText>
    </PressRow>
  );
}

const styles = StyleSheet.create({
  menus: { flexDirection: 'row' },
  row: { paddingHorizontal: 15, paddingVertical: 12, columnGap: 12 },
  title: { ...TextStyles.body, flex: 1, fontSize: 16 },
});
