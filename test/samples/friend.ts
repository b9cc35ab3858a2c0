import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const { id: userId } = await control('person');
  await control('friends', { one: me.id, other: userId });
  return {
    DetailedInformations: { userId },
    FriendVerification: { userId },
    InformationSetting: { paramInformations: { userId } },
    SearchResultList: { searchText: '咖啡' },
  };
};
export default samples;
