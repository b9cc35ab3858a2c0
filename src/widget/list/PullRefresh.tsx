/** The pull indicator of a list: `refreshControl={<PullRefresh refreshing={…} onRefresh={…} />}`. */
export { RefreshControl as PullRefresh } from 'react-native';
