/*
 * Binds a scanned move-car code to one of the user's claimed plates. The user's cars are loaded
 * page by page and handed to the shared binding page together with the texts, a default name for
 * the code and the bind call. This part supplies what is particular to cars, including how a plate
 * looks in the list.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ExploreGoodsListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type ResponseCarBrandDetailData, ServiceCarBrand } from '@/service/ServiceCarBrand';
import { CertifyState } from '@/service/ServiceClaimCertFile';
import { claimKinds } from '@/widget/claim/claimKinds';
import { usePagedList } from '@/widget/list/usePagedList';
import { explorePicture } from '@/widget/picture/servedPictures';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { BindCodePage } from './BindCodePage';
import { codeId } from './codes';

/** By a plate's `auth_status`. */
const PlateAuthStatusTexts = ['未认证', '认证中', '认证失败', '已认证', '授权'];

/**
 * Wording handed as a whole to the binding page, which is shared between kinds and so gets its
 * car-specific texts from here.
 */
const texts = {
  placeholder: '请输入二维码名称',
  note: '说明：如果还没有认领的车牌，请先进入Orvane-领地添加认领车牌！',
  heading: '车牌',
  unnamed: '请输入一个二维码名称！',
  success: '绑定成功！现已支持扫码挪车！',
};

/** Binds a move-car code to one of the user's plates. */
export default function LicensePlateList({ route }: ScreenProps<ExploreGoodsListParam>) {
  // Used twice: as the code sent when binding, and inside the suggested name. A missing code is
  // treated as an empty string, so the page still renders.
  const scene = codeId(route.params.code ?? '');
  const service = new ServiceCarBrand();
  // Pages by creation time. The cursor takes create_time from the last car held, so the next
  // request starts from there; with an empty list it is 0. If the last car has create_time 500,
  // the next call sends 500. The id tells entries apart, as creation times alone need not be
  // unique.
  const cars = usePagedList<ResponseCarBrandDetailData>({
    load: (create_time) => service.callGetClaimCarBrandList({ create_time }),
    cursor: (last) => last?.create_time ?? 0,
    idOf: ({ id }) => id,
  });
  // The binding page chooses the car and the name, while the code stays fixed from the route. It
  // also passes in the button, which the row only places beside the plate.
  return (
    <BindCodePage
      kind={claimKinds.car}
      texts={texts}
      defaultLabel={`挪车码${scene}`}
      claims={cars}
      bind={({ id: car_brand_id }, scene_label) =>
        service.callBindSmallProgram({ scene, scene_label, car_brand_id })
      }
      renderClaim={(car, button) => (
        <View style={styles.row}>
          <Plate car={car} />
          {button}
        </View>
      )}
    />
  );
}

/**
 * Missing details are dropped before joining, so a car with a model and a colour but no name shows
 * the two with a single gap.
 */
function Plate({ car }: { car: ResponseCarBrandDetailData }) {
  // One code is enough to count as bound, and the text beside the mark gives the number. With a
  // count of 2 the mark is qrbind.png and the text reads 2个 in the link colour.
  const isBound = car.bind_code_count > 0;
  // Only an exact match with Success lights the mark. Each other status keeps noconfirm.png and
  // the plain colour, and is told apart by its text alone.
  const isCertified = car.auth_status === CertifyState.Success;
  return (
    <View style={styles.texts}>
      <View style={styles.line}>
        <Image source={explorePicture('carBrandBlack.png')} style={styles.car} />
        <ZText style={TextStyles.heading}>{car.car_brand}</ZText>
      </View>
      <ZText numberOfLines={1} style={TextStyles.detail}>
        {[car.models, car.car_name, car.car_color].filter(Boolean).join('\u2003')}
      </ZText>
      <View style={styles.line}>
        <Image
          source={explorePicture(isBound ? 'qrbind.png' : 'qrunbind.png')}
          style={styles.mark}
        />
        <ZText style={[styles.state, isBound && styles.lit]}>{`${car.bind_code_count}个`}</ZText>
        <Image
          source={explorePicture(isCertified ? 'confirm.png' : 'noconfirm.png')}
          style={styles.mark}
        />
        <ZText style={[styles.state, isCertified && styles.lit]}>
          {PlateAuthStatusTexts[car.auth_status]}
        </ZText>
      </View>
    </View>
  );
}

/**
 * The bound and the certified text share the lit colour, so a change to it affects both.
 */
const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.surface },
  texts: { flex: 1, rowGap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  car: { width: 22, height: 22 },
  mark: { width: 16, height: 16 },
  state: { ...TextStyles.note, marginRight: 12 },
  lit: { color: Colors.link },
});
