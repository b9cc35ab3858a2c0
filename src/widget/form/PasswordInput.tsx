/*
 * Renders a password row whose masking starts from `secureTextEntry` and is flipped through the
 * ref.
 */
import { type Ref, useImperativeHandle } from 'react';
import { useFollowed } from '../useFollowed';
import { BareRow, type FormRowProps } from './FormRow';

interface PasswordInputProps extends FormRowProps {
  /** `onPress` shows the typed characters, or masks them again. */
  ref?: Ref<{ onPress(): void }>;
}

export function PasswordInput({ secureTextEntry = true, ref, ...props }: PasswordInputProps) {
  const [isMasked, setIsMasked] = useFollowed(secureTextEntry);
  // Without a dependency list the handle is rebuilt on every render; a handle kept from the first
  // would go on negating an old `isMasked`.
  useImperativeHandle(ref, () => ({ onPress: () => setIsMasked(!isMasked) }));
  return (
    <BareRow
      placeholder="请输入密码"
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      secureTextEntry={isMasked}
    />
  );
}
