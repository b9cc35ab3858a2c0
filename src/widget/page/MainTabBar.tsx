import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet, View } from 'react-native';
import { ZText } from '../ZText';

/** The tab bar of the main tabs: the middle tab stands out of it as a round button. */
export function MainTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const middle = (state.routes.length - 1) / 2;
  const tabs = state.routes.map((route, index) => {
    const options = descriptors[route.key]?.options;
    const focused = index === state.index;
    const tint = focused ? options?.tabBarActiveTintColor : options?.tabBarInactiveTintColor;
    const color = tint ?? '';
    return (
      <Pressable
        key={route.key}
        role="tab"
        aria-selected={focused}
        style={index === middle ? styles.disc : styles.slot}
        // With its parameters, or the tab would lose what it has put there.
        onPress={() => navigation.navigate(route.name, route.params)}
      >
        {options?.tabBarIcon?.({ focused, color, size: 25 })}
        <ZText style={[styles.label, { color }]}>{String(options?.tabBarLabel)}</ZText>
      </Pressable>
    );
  });
  const disc = tabs[middle];
  tabs[middle] = <View key="middle" style={styles.slot} />;

  return (
    <View role="tablist" style={styles.bar}>
      <View style={styles.row}>{tabs}</View>
      {disc}
    </View>
  );
}

const height = 58;
const raised = 22;

const styles = StyleSheet.create({
  // As high as the disc, or phones would give touches on its upper part to the screen behind.
  bar: {
    height: height + raised,
    marginTop: -raised,
    justifyContent: 'flex-end',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  row: {
    width: '100%',
    height,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    borderTopWidth: 0.5,
    borderColor: '#e1e1e1',
    backgroundColor: '#ebebeb',
  },
  slot: {
    width: 60,
    height: '100%',
    paddingBottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    position: 'absolute',
    bottom: 8,
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ebebeb',
  },
  label: { marginTop: 3, fontSize: 14, lineHeight: 16 },
});
