import type { MakeSamples } from '../sweep';

const location = { latitude: 31.2304, longitude: 121.4737, desc: '人民广场' };

const samples: MakeSamples = async () => ({
  ChatLocationDetails: { data: { location } },
  ChatShowLargePic: { url: '/mobile/chat/icon/header.png' },
  SearchLocation: { location, callback: () => {} },
});
export default samples;
