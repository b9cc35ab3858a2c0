import { type ImageSourcePropType, StyleSheet } from 'react-native';

import { showAlert } from '@/platform/alert';
import { ImageButton } from '../ImageButton';
import { WidgetIcons } from '../picture/WidgetIcons';
import { InputRow, type InputRowProps } from './InputRow';

interface PhoneInputProps extends Omit<InputRowProps, 'children' | 'keyboardType'> {
  showPhoneDownIcon?: ImageSourcePropType;
}

export function PhoneInput({
  showPhoneDownIcon = WidgetIcons.downPhone,
  ...props
}: PhoneInputProps) {
  return (
    <InputRow placeholder="请输入手机号" {...props} keyboardType="number-pad">
      <ImageButton
        source={showPhoneDownIcon}
        label="手机号码列表"
        style={styles.icon}
        onPress={() => showAlert('手机号码列表')}
      />
    </InputRow>
  );
}

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
