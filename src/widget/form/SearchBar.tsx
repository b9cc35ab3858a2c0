/*
 * Draws a search field on a padded strip, led by a magnifier or by whatever node the owner passes.
 * The owner holds the text: `value` and `onChangeText` go straight through to `ZTextInput`, along
 * with the few input props that are picked. Nothing is searched here, so the owner acts on each
 * change or on `onSubmitEditing`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, type TextInputProps, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Colors } from '../theme';
import { ZTextInput } from './ZTextInput';

export interface SearchBarProps
  extends Pick<TextInputProps, 'maxLength' | 'autoFocus' | 'onSubmitEditing'> {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** Stands before the field in place of the magnifier. */
  before?: ReactNode;
}

/**
 * The placeholder is also what a screen reader calls the field. Only a null or undefined `before`
 * brings the magnifier.
 */
export function SearchBar({ placeholder = '搜索', before, ...input }: SearchBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        {before ?? (
          <Image source={{ uri: `${ImageRoots.CHAT_ICON}search.png` }} style={styles.magnifier} />
        )}
        <ZTextInput
          {...input}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          returnKeyType="search"
          style={styles.input}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 15, paddingVertical: 8, backgroundColor: Colors.ground },
  field: {
    height: 36,
    paddingHorizontal: 10,
    borderRadius: 6,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    backgroundColor: Colors.surface,
  },
  magnifier: { width: 16, height: 16 },
  input: { flex: 1, minWidth: 80, height: 36, fontSize: 15 },
});
