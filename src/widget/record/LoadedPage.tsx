import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ListLoading } from '../list/ListLoading';
import { LoadFailure } from '../list/ListNotice';
import { PullRefresh } from '../list/PullRefresh';
import { PageContainer } from '../page/PageContainer';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import type { Loaded } from './useLoaded';

type Source<Data> = Omit<Loaded<Data>, 'setData'>;

interface LoadedPageProps<Data> {
  of: Source<Data>;
  /** Drawn only once there is a record: nothing in it can show or send a default. */
  children: (data: Data) => ReactNode;
  /** Stays at the bottom while the rest scrolls, as a bar of buttons. */
  footer?: (data: Data) => ReactNode;
  /** False for content that scrolls by itself: a list, a form, tabs, a map. It cannot be pulled. */
  scrolls?: boolean;
  /** For pages made of white blocks. */
  isGrey?: boolean;
  /** Of what holds the content. */
  style?: StyleProp<ViewStyle>;
  failureText?: string;
}

/** In the place of a record that has not come: a wheel, or the server's reason with a retry. */
export const NotLoaded = ({
  of,
  failureText,
}: Pick<LoadedPageProps<unknown>, 'of' | 'failureText'>) =>
  of.isLoading ? (
    <ListLoading />
  ) : (
    <LoadFailure text={failureText ?? (of.reason || undefined)} onRetry={of.reload} />
  );

/** The body of a screen about one record: a wheel, a failure with its retry, or the content. */
export function LoadedPage<Data>(props: LoadedPageProps<Data>) {
  const { of, children, footer, scrolls = true, isGrey, style, failureText } = props;
  const { data, isFailed, reload } = of;
  const [isPulled, setIsPulled] = useState(false);

  if (data === undefined) {
    return (
      <PageContainer isGrey={isGrey}>
        <NotLoaded {...{ of, failureText }} />
      </PageContainer>
    );
  }

  const pull = async () => {
    setIsPulled(true);
    await reload();
    setIsPulled(false);
  };
  return (
    <PageContainer isGrey={isGrey}>
      {isFailed ? <ReloadBanner of={of} text="刷新失败，点击重试" /> : null}
      {scrolls ? (
        <ScrollView
          refreshControl={<PullRefresh refreshing={isPulled} onRefresh={pull} />}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, style]}
        >
          {children(data)}
        </ScrollView>
      ) : (
        <PageContainer isGrey={isGrey} style={style}>
          {children(data)}
        </PageContainer>
      )}
      {footer?.(data)}
    </PageContainer>
  );
}

/** Over a page that is of use although a load has failed. */
export const ReloadBanner = ({ of, text }: { of: Source<unknown>; text: string }) => (
  <Pressable role="button" disabled={of.isLoading} style={styles.stale} onPress={of.reload}>
    <ZText style={styles.staleText}>{of.isLoading ? '正在刷新…' : text}</ZText>
  </Pressable>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  stale: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brandTint,
  },
  staleText: { fontSize: 14, color: Colors.link },
});
