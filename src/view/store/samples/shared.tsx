import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';

export const homePicture = (name: string) => ({ uri: ImageRoots.HOME_ICON + name });

/** A small picture beside a text that says the same. */
export const Mark = ({ name, size = 14 }: { name: string; size?: number }) => (
  <Image source={homePicture(name)} accessible={false} style={{ width: size, height: size }} />
);

/** The sample pages tell which merchant they were opened for. */
export function useMerchantAlert(id: number | undefined) {
  useEffect(() => {
    if (id !== undefined) showAlert(`商家id=${id}`);
  }, [id]);
}

export const layout = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  apart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  beside: { flexDirection: 'row', columnGap: 12 },
  texts: { flex: 1, rowGap: 5 },
  filling: { flex: 1 },
});
