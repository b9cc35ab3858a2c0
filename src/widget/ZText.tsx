import { StyleSheet, Text, type TextProps } from 'react-native';
import { Colors } from './theme';

/** The app's text: the same size whatever the phone's font-size setting. */
export function ZText({ style, ...props }: TextProps) {
  return (
    <Text
      role={props.onPress ? 'link' : undefined}
      {...props}
      allowFontScaling={false}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({ text: { color: Colors.text } });
