/*
 * Draws the code, name and price of a thing, then a row for its pictures and one for each sheet of
 * further details. The values live in `form`, where pictures and texts are kept apart by type. The
 * handlers write under the current `type` only, so what was entered for another kind survives.
 */
import { useRef } from 'react';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { FormLine } from '@/widget/form/FormRow';
import { UnreadBadge } from '@/widget/list/UnreadBadge';
import { MoneyInput } from '@/widget/money/MoneyInput';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { ZText } from '@/widget/ZText';
import { AddInfoSheet } from './AddInfoSheet';
import { picturesOf } from './contribution';
import type { LibraryKind, Sheet } from './libraryKinds';
import { CodeRow, type FormProps, InputRow } from './rows';

/** The form of goods, books and medicine. */
export function LibraryForm({ code, form, kind }: FormProps & { kind: LibraryKind }) {
  const { type, price, texts } = form.values;
  const pictures = picturesOf(form.values);
  // One sheet serves all the rows; the tapped row passes its own `Sheet` to `show`.
  const sheet = useRef<ModalHandle<Sheet>>(null);

  const openPictures = () =>
    NavigationService.gotoAddPicScreen({
      commonType: type,
      paramImageData: pictures,
      // The updater builds on what is held when the callback runs, not on what was there when the
      // picture screen opened.
      callBack: (list) => form.set((held) => ({ pictures: { ...held.pictures, [type]: list } })),
    });

  // Copies each level it passes through, so other names and other types are kept. The first text
  // of a type creates its entry.
  const changeText = (name: string, text: string) =>
    form.set((held) => ({
      texts: { ...held.texts, [type]: { ...held.texts[type], [name]: text } },
    }));

  // A price of 0 is shown as an empty input, which lets the placeholder appear.
  return (
    <>
      <Section>
        <CodeRow title="条码:" code={code} />
        <InputRow title="名称" {...form.text('name')} />
        <FormLine title="价格:" right={<ZText>元</ZText>}>
          <MoneyInput
            label="价格"
            placeholder="请输入价格"
            value={price ? shortYuan(price) : ''}
            onActualMoney={form.field('price').onChange}
          />
        </FormLine>
      </Section>
      <Section>
        <Row title="图片上传" onPress={openPictures}>
          <UnreadBadge count={pictures.length} />
        </Row>
        {kind.sheets.map((one) => (
          <Row
            key={one.line}
            title={one.line}
            onPress={() => sheet.current?.show(undefined, one)}
          />
        ))}
      </Section>
      <AddInfoSheet ref={sheet} texts={texts[type] ?? {}} onChange={changeText} />
    </>
  );
}
