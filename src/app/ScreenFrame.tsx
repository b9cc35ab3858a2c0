/*
 * Shows its children until one of them throws while rendering, then a message with a way back.
 * Errors in event handlers or promises don't reach it, as React hands a boundary only those of
 * rendering and of the lifecycle.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { ZText } from '@/widget/ZText';

/** A screen that fails leaves the rest of the app standing. */
export class ScreenFrame extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * Nothing sets this back to false, so the message stays until the frame is mounted anew.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <PageContainer style={styles.page}>
        <ZText>页面打开失败，请稍后重试</ZText>
        <Button name="返回" onPress={NavigationService.goBack} />
      </PageContainer>
    );
  }
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 20 },
});
