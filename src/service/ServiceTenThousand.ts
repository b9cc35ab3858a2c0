import { dataClient, link, post, postForReply } from '@/core/dataClient';

/** What a turntable shows. */
export class TenThousandActivityInfo {
  advertisement_image: string[] = [];
  /** The pictures of the table's face and of its start button. */
  back = '';
  button = '';
  /** The rules. */
  text = '';
}

/** What one draw has won. */
export class TenThousandAwardInfo {
  have_over = false;
  /** The won sector, in degrees. */
  bingo_corner_start = -1;
  bingo_corner_end = 0;
  prize_name = '';
  prize_id = '';
  prize_image = '';
  /** The draws that are left. */
  residue_degree = 0;
  /** 0 while the activity runs. */
  activate_state = 0;
}

/** The turntables and their prizes. */
export class ServiceTenThousand extends dataClient('serviceTenThousand', {
  callGetTenThousand: post('GetTenThousand').giving(() => new TenThousandActivityInfo()),
  callTenThousandClick: post('TenThousandClick').giving(() => new TenThousandAwardInfo()),
  callPrizesList: post('PrizesList', (create_time = 0) => ({ create_time })),
  callDisplayPrizeList: post('DisplayPrizeList'),
  callTenThousandClickV2: postForReply('TenThousandClickV2', () => ({ rules: '', password: '' })),
  callGetPrizeInfo: post('GetPrizeInfo', (prize_id = '') => ({ prize_id })),
  callPrizeRelevancyAddress: post('PrizeRelevancyAddress', (request: object = {}) => request),
  urlDownloadImg: link('DownLoadTurnTableImg'),
  urlDownloadPrizeImg: link('DownLoadPrizeImg'),
}) {}
