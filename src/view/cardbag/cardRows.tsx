/*
 * Holds what forms for entering a card share: a row for its number and a lookup of known cards by
 * name.
 */
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ScanResultMode } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { type RequestGetCardInfoByName, ServiceCommonSearch } from '@/service/ServiceCommonSearch';
import { FormRow, type FormRowProps } from '@/widget/form/FormRow';
import { ImageButton } from '@/widget/ImageButton';

/** A card's number, typed or scanned. */
export function CardNumberRow(row: FormRowProps & { onChangeText: (number: string) => void }) {
  // A scanned number goes through the same `onChangeText` as typing, so the form handles both
  // alike.
  const scan = () =>
    NavigationService.gotoQRcode({ tag: ScanResultMode.DirectReturn, callback: row.onChangeText });
  // The caller's props come after the defaults and may override them, but before `right`, so the
  // scan button stays in place.
  return (
    <FormRow
      placeholder="请填入会员卡号"
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      {...row}
      right={
        <ImageButton
          source={{ uri: `${ImageRoots.MINE_ICON}scan.png` }}
          label="扫描卡号"
          style={styles.scan}
          onPress={scan}
        />
      }
    />
  );
}

/** The cards that the server knows by such a name; nothing when it could not be asked. */
export async function findKnownCards(request: Partial<RequestGetCardInfoByName>) {
  const reply = await new ServiceCommonSearch().callGetCardInfoByName(request);
  // Callers can tell a failed request, `undefined`, from a successful one that found no cards.
  return reply.success ? reply.data : undefined;
}

const styles = StyleSheet.create({ scan: { width: 25, height: 25 } });
