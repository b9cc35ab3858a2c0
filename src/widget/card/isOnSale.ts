import { ServiceCardBagManager } from '@/service/ServiceCardBagManager';

/** For `ifLost`: whether the user's store offers a card of the card bag. Several go in together. */
export const isOnSale = (id?: string) => async () => {
  const { success, data } = await new ServiceCardBagManager().callGetCardDetailInfoById({ id });
  return success ? data.is_sale : undefined;
};
