import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceMarketPayment } from '@/service/ServiceMarketPayment';
import { PhotoPickerGrid } from '@/widget/form/PhotoPickerGrid';
import { useUploadedPictures } from '@/widget/form/useUploadedPictures';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface Shop {
  pay_shop_name: string;
  branch_name: string;
}

/** A shop and its branch; what is passed in ends the line. */
export const ShopLine = ({ of, children }: { of: Shop; children?: ReactNode }) => (
  <View style={styles.shopLine}>
    <ZText style={styles.shop} numberOfLines={1}>
      {of.pay_shop_name}
    </ZText>
    <ZText style={styles.branch} numberOfLines={1}>
      {of.branch_name}
    </ZText>
    {children}
  </View>
);

/** Heads a page about an offer or an order. */
export const ShopHeading = ({ of, below }: { of: Shop; below?: string }) => (
  <View style={styles.heading}>
    <ShopLine of={of} />
    {below ? <ZText style={TextStyles.detail}>{below}</ZText> : null}
  </View>
);

/** The words of a concession, with their figures standing out. */
export function Figures({ text, size = 18 }: { text: string; size?: number }) {
  if (!text) return null;
  return (
    <ZText style={styles.words}>
      {text.split(/(\d+\.\d+)/).map((piece, at) =>
        at % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: both figures may be the same
          <ZText key={at} style={[TextStyles.price, { fontSize: size }]}>
            {piece}
          </ZText>
        ) : (
          piece
        ),
      )}
    </ZText>
  );
}

/** Ends the facts of a page with the concession that they are about. */
export const ConcessionLine = ({ text }: { text: string }) => (
  <View style={styles.concession}>
    <Figures text={text} size={26} />
  </View>
);

export const Remark = ({ title, text }: { title: string; text: string }) => (
  <Block style={styles.remark}>
    <ZText style={TextStyles.detail}>{title}</ZText>
    {text ? <ZText style={styles.remarkText}>{text}</ZText> : null}
  </Block>
);

interface ShownPicturesProps {
  ids: string[];
  addressOf?: (id: string) => string;
}

/** Pictures that can only be looked at; those of a bill unless said otherwise. */
export function ShownPictures({
  ids,
  addressOf = ImageUrl.getMarketPaymengImage,
}: ShownPicturesProps) {
  if (ids.length === 0) return null;
  return <PhotoPickerGrid key={ids.join()} imageUrl={ids.map(addressOf)} isShowAdd={false} />;
}

export const BillBlock = ({ ids }: { ids: string[] }) =>
  ids.length > 0 ? (
    <Section>
      <ShownPictures ids={ids} />
    </Section>
  ) : null;

/** Heads the form of an offer that exists: its shop stays as it is. */
export const EditedShop = ({ name }: { name: string }) => (
  <Block>
    <ZText style={TextStyles.heading}>{`店铺名称:\u2002${name}`}</ZText>
  </Block>
);

export const useBillPictures = (ids: string[] = []) =>
  useUploadedPictures(({ path }) => new ServiceMarketPayment().callUploadBillImg({}, [path]), {
    ids,
    addressOf: ImageUrl.getMarketPaymengImage,
  });

export type BillPictures = ReturnType<typeof useBillPictures>;

/** The title of a form's row that needs the whole width for itself. */
export const RowHeading = ({ title, hint }: { title: string; hint?: string }) => (
  <ZText style={styles.rowHeading}>
    {title} {hint ? <ZText style={TextStyles.note}>{hint}</ZText> : null}
  </ZText>
);

interface PicturesRowProps {
  title?: string;
  hint?: string;
  pictures: BillPictures;
  most?: number;
}

/** A row of a form in which pictures are picked. */
export const PicturesRow = ({ title, hint, pictures, most }: PicturesRowProps) => (
  <View>
    {title ? <RowHeading title={title} hint={hint} /> : null}
    <PhotoPickerGrid {...pictures.grid} maxImageNum={most} />
  </View>
);

/** A box, so that two numbers in one row are told apart. */
export const fieldStyle = {
  flex: 1,
  minWidth: 0,
  height: 36,
  paddingHorizontal: 10,
  borderRadius: 6,
  fontSize: 16,
  backgroundColor: Colors.ground,
};

/** Follows a number in a form. */
export const Unit = ({ text }: { text: string }) => <ZText style={styles.unit}>{text}</ZText>;

/** For the header of a list of offers or orders. */
export const PublishButton = () => (
  <HeaderPicture
    source={{ uri: `${ImageRoots.ORVANE_ICON}fabuIcon.png` }}
    label="发布"
    onPress={NavigationService.gotoAddMarketPaymentDetail}
  />
);

/** Of a row in such a list. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'column',
    alignItems: 'stretch',
    rowGap: 6,
    paddingVertical: 12,
    paddingHorizontal: 15,
  },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  text: { fontSize: 13, color: Colors.muted },
  filling: { flex: 1, fontSize: 13, color: Colors.muted },
});

const styles = StyleSheet.create({
  shopLine: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  shop: { ...TextStyles.heading, flexShrink: 1 },
  branch: { flex: 1, fontSize: 13, color: Colors.muted },
  heading: { padding: 15, paddingBottom: 4, rowGap: 6, backgroundColor: Colors.surface },
  words: { fontSize: 14, textAlign: 'right', color: Colors.danger },
  concession: {
    paddingHorizontal: 15,
    paddingBottom: 12,
    alignItems: 'flex-end',
    backgroundColor: Colors.surface,
  },
  remark: { rowGap: 8 },
  remarkText: { ...TextStyles.body, lineHeight: 22 },
  rowHeading: { ...TextStyles.body, fontSize: 16, paddingHorizontal: 15, paddingTop: 14 },
  unit: { ...TextStyles.body, marginHorizontal: 6 },
});
