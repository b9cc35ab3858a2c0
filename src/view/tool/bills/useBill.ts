import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { UploadState } from '@/core/enumerations';
import { EventNames, toast } from '@/core/events';
import type { ResponseTexts } from '@/core/records';
import { Util } from '@/core/Util';
import type { InvoiceParam } from '@/navigation/params/tool';
import type { PickedPicture } from '@/platform/ImagePicker';
import { type BarCodeStruct, ServiceInvoice } from '@/service/ServiceInvoice';
import { failedStep, submitOnce } from '@/widget/form/submitOnce';
import { useAppEvent } from '@/widget/useAppEvent';

export interface InvoiceImageItem {
  imgUri: string;
  uploadState: (typeof UploadState)[keyof typeof UploadState];
  uploadedImageId: string;
}

const service = new ServiceInvoice();

const receiveImages = (ids: string[] = []) =>
  ids.map(
    (id): InvoiceImageItem => ({
      imgUri: service.getUrlInvoiceImage(id),
      uploadState: UploadState.success,
      uploadedImageId: id,
    }),
  );

/** A bill on the server, whose pictures and goods change there as soon as they do on the form. */
export function useBill(data: InvoiceParam['data']) {
  const [pictures, setPictures] = useState(() => receiveImages(data?.ticket_data));
  const [goods, setGoods] = useState<BarCodeStruct[]>(data?.goods_code_id_list ?? []);
  // A row of the older list has only the head of its bill.
  const billId = useRef(data?.ticket_data ? Promise.resolve(data.id) : undefined);

  /** Shows the bill as the server has it. Without an id this begins a new one. */
  async function readBill(id: string) {
    const reply = await service.callInvoiceDetail({ id });
    if (!reply.success) return undefined;
    const { ticket_data, goods_code_id_list } = reply.data;
    setPictures((held) => [
      ...receiveImages(ticket_data),
      ...held.filter(({ uploadedImageId }) => !uploadedImageId),
    ]);
    setGoods(goods_code_id_list);
    return reply.data;
  }

  async function begin() {
    const bill = await readBill(data?.id ?? '');
    if (!bill?.id) billId.current = undefined;
    return bill?.id ?? '';
  }

  /** Waits for the bill, and asks again where it has not come. */
  function getId() {
    billId.current ??= begin();
    return billId.current;
  }
  const open = useEffectEvent(getId);
  useEffect(() => void open(), []);
  useAppEvent(EventNames.serverAnswersAgain, async () => {
    const id = await billId.current;
    if (id) await readBill(id);
  });

  /** Nothing is sent without the id. */
  const withId =
    <Reply>(call: (id: string) => Promise<Reply>) =>
    async () => {
      const id = await getId();
      return id ? call(id) : failedStep('参数错误');
    };

  return {
    pictures,
    goods,

    async uploadImage(picture: PickedPicture) {
      const tile: InvoiceImageItem = {
        imgUri: Util.ImageBase64Data(picture.data),
        uploadState: UploadState.uploading,
        uploadedImageId: '',
      };
      setPictures((held) => [...held, tile]);
      const file = Util.isIOSPlatform() ? picture.uri : picture.path;
      const upload = withId((id) => service.callInvoiceUpload({ id }, [file]));
      // It may have arrived: the bill shows that once it is read again.
      const onUnknown = () => setPictures((held) => held.filter((one) => one !== tile));
      const reply = file
        ? await submitOnce<ResponseTexts>(upload, { isStep: true, onUnknown })
        : undefined;
      const uploadedImageId = reply?.data[0] ?? '';
      const uploadState = uploadedImageId ? UploadState.success : UploadState.fail;
      setPictures((held) =>
        held.map((one) => (one === tile ? { ...tile, uploadState, uploadedImageId } : one)),
      );
    },

    deleteImage(tile: InvoiceImageItem) {
      const onSuccess = () => setPictures((held) => held.filter((one) => one !== tile));
      if (tile.uploadState === UploadState.fail) return onSuccess();
      const ticket_pic_id = tile.uploadedImageId;
      const remove = withId((id) => service.callDeleteInvoicePic({ id, ticket_pic_id }));
      void submitOnce(remove, { onSuccess });
    },

    addGoods: ({ code_id, goods_name }: BarCodeStruct) =>
      submitOnce(
        withId((id) => service.callAddGoods({ id, code_id, code_name: goods_name })),
        {
          failure: '请求失败!',
          onSuccess: () => setGoods((held) => [...held, { code_id, goods_name }]),
        },
      ),

    /** Goods typed by name have no code, so the server may delete another of them. */
    deleteGoods(line: BarCodeStruct) {
      const countIn = (lines: BarCodeStruct[]) =>
        lines.filter(({ goods_name }) => goods_name === line.goods_name).length;
      async function onSuccess() {
        const held = (await readBill(await getId()))?.goods_code_id_list;
        if (!held) setGoods((shown) => shown.filter((one) => one !== line));
        else if (countIn(held) === countIn(goods)) toast('该商品没有条码，删除的是另一件');
      }
      return submitOnce(
        withId((id) => service.callDeleteGoods({ code_id: line.code_id, id })),
        { failure: '请求失败！', onSuccess },
      );
    },

    /** Closes the form. Answers nothing when the bill was not saved. */
    bindInvoice: (shop_name: string, pay_price: number) =>
      submitOnce(
        withId((id) => service.callBindInvoice({ id, shop_name, pay_price, goods_info: [] })),
        { back: 1 },
      ),
  };
}
