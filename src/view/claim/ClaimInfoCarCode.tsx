/*
 * Sets up the claim form for a car plate. The table of fields and the starting values, partly
 * taken from the route, go to ClaimForm, which hands the values back to be checked and sent.
 */
import { validators } from '@/core/validators';
import type { CarCodeParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CarIdentity, RequestUpdateCarBrandInfo, ServiceCarBrand } from '@/service/ServiceCarBrand';
import { claimKinds } from '@/widget/claim/claimKinds';
import { ClaimForm, incomplete } from './form/ClaimForm';
import { type Fields, isFilled } from './form/fields';

/**
 * Turns ' 京a12345 ' into '京A12345'.
 */
const inCapitals = (plate: string) => plate.trim().toUpperCase();

const fields: Fields<RequestUpdateCarBrandInfo> = {
  car_brand: {
    title: '车牌号',
    placeholder: '京A12345',
    autoCapitalize: 'characters',
    tidy: inCapitals,
    check: [validators.IsCarCode, '请输入车牌号'],
    tip: '信息输入错误请重新输入',
  },
  identity: { title: '与车主关系', options: ['车主', '出租'], first: CarIdentity.owner },
  contact: {
    title: '联系电话',
    placeholder: '13800000000',
    isDigits: true,
    check: [validators.IsCorrectPhone, '请输入联系电话'],
  },
  models: { title: '车型', placeholder: '两厢 1.5L', check: [isFilled, '请输入车型'] },
  color: { title: '颜色', placeholder: '银色', check: [isFilled, '请输入颜色'] },
};

/** Claims a car plate. One that was scanned comes filled in. */
export default function ClaimInfoCarCode({ route }: ScreenProps<CarCodeParam>) {
  const { carInfo } = route.params;
  // The scanned record says car_color where the form says color. Without a record the three start
  // empty.
  const { car_brand = '', models = '', car_color: color = '' } = carInfo ?? {};
  // Declared as a number, so that the value type inferred from `initial` takes other choices than
  // the owner too.
  const identity: number = CarIdentity.owner;
  return (
    <ClaimForm
      kind={claimKinds.car}
      title="认领信息(车牌)"
      initial={{ ...new RequestUpdateCarBrandInfo(), identity, car_brand, models, color }}
      sections={[fields]}
      given={carInfo && ['car_brand', 'color', 'models']}
      refusal={(car) => !validators.IsCarCode(inCapitals(car.car_brand)) && incomplete}
      send={(values) => {
        // Tidied here just as in the refusal, so the plate that is sent is the very text that
        // passed the check.
        const car = { ...values, car_brand: inCapitals(values.car_brand) };
        return new ServiceCarBrand().callUpdateCarBrandInfo(car);
      }}
    />
  );
}
