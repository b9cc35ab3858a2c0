import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Button } from '../Button';
import { WidgetIcons } from '../picture/WidgetIcons';
import { TextStyles } from '../theme';
import { ZText } from '../ZText';

interface ListNoticeProps {
  children: ReactNode;
  picture?: ImageSourcePropType;
  /** What the user can do about it. */
  action?: { name: string; onPress: () => void };
}

/** What stands in the middle where a list has no rows: a picture and a text. */
export const ListNotice = ({ children, picture = WidgetIcons.noRows, action }: ListNoticeProps) => (
  <View style={styles.notice}>
    <Image source={picture} accessible={false} resizeMode="contain" style={styles.picture} />
    <ZText style={styles.text}>{children}</ZText>
    {action ? (
      <Button
        size="medium"
        kind="outline"
        name={action.name}
        onPress={action.onPress}
        style={styles.action}
      />
    ) : null}
  </View>
);

interface LoadFailureProps {
  text?: string;
  retryText?: string;
  onRetry: () => void;
}

/** What stands in place of rows or a record that could not be loaded. */
export const LoadFailure = ({
  text = '加载失败',
  retryText = '点击重新加载',
  onRetry,
}: LoadFailureProps) => (
  <ListNotice picture={WidgetIcons.noAnswer} action={{ name: retryText, onPress: onRetry }}>
    {text}
  </ListNotice>
);

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    paddingHorizontal: 30,
    paddingTop: 30,
    paddingBottom: 70,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 10,
  },
  picture: { width: 72, height: 72 },
  text: { ...TextStyles.detail, lineHeight: 20, textAlign: 'center' },
  action: { marginTop: 10 },
});
