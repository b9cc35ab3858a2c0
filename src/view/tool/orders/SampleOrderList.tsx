import { FlatList } from 'react-native';
import { Band, SampleOrderCard, SampleOrderItem } from './SampleOrderCard';

/** Two made-up orders of one status. */
export const SampleOrderList = ({ status }: { status: SampleOrderItem['orderStatus'] }) => (
  <FlatList
    data={[new SampleOrderItem(status), new SampleOrderItem(status)]}
    ListHeaderComponent={Band}
    renderItem={({ item }) => <SampleOrderCard data={item} />}
  />
);
