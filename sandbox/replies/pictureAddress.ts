import { LQUrl } from '@/core/config';
import type { Call } from '../serve';

/** For replies that hold a picture's whole address instead of its id. It opens for the caller only. */
export const pictureAddress = ({ origin, token }: Call<unknown>, id: string) =>
  id &&
  `${origin}/${LQUrl.urlUploadRoot}/${LQUrl.urlServerApp}/serviceShopManager/DownloadStoreImage?user_token=${token}&file_id=${id}`;
