import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme';
import { TabIcon, type TabIconProps } from './TabIcon';
import { useUnreadCount } from './useUnreadCount';

/** A tab's picture with a red dot while messages wait to be read. */
export function UnreadTabIcon(props: TabIconProps) {
  const hasUnread = useUnreadCount() > 0;
  return (
    <View>
      <TabIcon {...props} />
      {hasUnread && <View role="img" aria-label="有未读消息" style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: -8,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Colors.red,
  },
});
