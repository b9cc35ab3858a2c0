/*
 * Returns fixed entries, with Url built so that its query starts with the same date as startTime.
 */
import { sandbox } from '../support';
import type { MakeSamples } from '../sweep';

const startTime = '2099-05-01';
const Url = `${sandbox.url}/flights/international/hangzhou-paris-hgh-par?${startTime}&y_s`;

const samples: MakeSamples = async () => ({
  CityList: { country: '中国' },
  TicketInquirestList: { Url, startTime },
});
export default samples;
