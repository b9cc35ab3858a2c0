/*
 * Renders a phone number row with an icon button at its right end that opens an alert.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';

import { showAlert } from '@/platform/alert';
import { ImageButton } from '../ImageButton';
import { WidgetIcons } from '../picture/WidgetIcons';
import { BareRow, type FormRowProps } from './FormRow';

interface PhoneInputProps extends Omit<FormRowProps, 'right' | 'keyboardType'> {
  /** Null leaves its place empty. */
  showPhoneDownIcon?: ImageSourcePropType | null;
}

export function PhoneInput({
  showPhoneDownIcon = WidgetIcons.downPhone,
  ...props
}: PhoneInputProps) {
  // The digit settings and the button follow the spread, so passed props cannot replace them; the
  // placeholder precedes it and can be replaced.
  return (
    <BareRow
      placeholder="请输入手机号"
      {...props}
      isDigits
      keyboardType="number-pad"
      right={
        <ImageButton
          source={showPhoneDownIcon ?? WidgetIcons.downPhone}
          label="手机号码列表"
          style={[styles.icon, !showPhoneDownIcon && styles.unseen]}
          onPress={() => showAlert('手机号码列表')}
        />
      }
    />
  );
}

/**
 * For a null icon the default picture is still laid out, at zero opacity, so the input keeps its
 * width.
 */
const styles = StyleSheet.create({ icon: { width: 20, height: 20 }, unseen: { opacity: 0 } });
