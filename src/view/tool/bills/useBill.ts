import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { UploadState } from '@/core/enumerations';
import { toast } from '@/core/events';
import type { ResponseTexts } from '@/core/records';
import { Util } from '@/core/Util';
import type { InvoiceParam } from '@/navigation/params/tool';
import type { PickedPicture } from '@/platform/ImagePicker';
import {
  type BarCodeStruct,
  type ResponseInvoiceDetailData,
  ServiceInvoice,
} from '@/service/ServiceInvoice';
import { cancelled, submitOnce } from '@/widget/form/submitOnce';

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
  const billId = useRef(data ? Promise.resolve(data.id) : undefined);

  async function getNewInvoiceId() {
    const reply = await service.callInvoiceDetail({ id: '' });
    if (!reply.success || !reply.data.id) {
      billId.current = undefined;
      return '';
    }
    setPictures((picked) => [...receiveImages(reply.data.ticket_data), ...picked]);
    return reply.data.id;
  }

  /** Waits for a new bill's id, and asks again where it has not come. */
  function getId() {
    billId.current ??= getNewInvoiceId();
    return billId.current;
  }
  const begin = useEffectEvent(getId);
  useEffect(() => void begin(), []);

  /** Nothing is sent without the id. */
  const withId =
    <Reply>(call: (id: string) => Promise<Reply>) =>
    async () => {
      const id = await getId();
      if (id) return call(id);
      toast('参数错误');
      return cancelled;
    };

  async function readBill() {
    const id = await billId.current;
    const reply = id ? await service.callInvoiceDetail({ id }) : undefined;
    return reply?.success ? reply.data : undefined;
  }

  /** A client that looks at the bill should the answer to its change be lost. */
  const changing = (find: (held: ResponseInvoiceDetailData) => unknown) => new ServiceInvoice();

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
      const upload = withId((id) =>
        changing(({ ticket_data }) => {
          const added = ticket_data.filter((held) =>
            pictures.every(({ uploadedImageId }) => uploadedImageId !== held),
          );
          return added.length > 0 && added.slice(-1);
        }).callInvoiceUpload({ id }, [file]),
      );
      const reply = file ? await submitOnce<ResponseTexts>(upload, { isStep: true }) : undefined;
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
      void submitOnce(
        withId((id) =>
          changing((held) => !held.ticket_data.includes(ticket_pic_id)).callDeleteInvoicePic({
            id,
            ticket_pic_id,
          }),
        ),
        { onSuccess },
      );
    },

    addGoods: ({ code_id, goods_name }: BarCodeStruct) =>
      submitOnce(
        withId((id) =>
          changing((held) => held.goods_code_id_list.length > goods.length).callAddGoods({
            ...{ id, code_id },
            code_name: goods_name,
          }),
        ),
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
        const held = (await readBill())?.goods_code_id_list;
        setGoods((shown) => held ?? shown.filter((one) => one !== line));
        if (held && countIn(held) === countIn(goods)) toast('该商品没有条码，删除的是另一件');
      }
      return submitOnce(
        withId((id) =>
          changing((held) => held.goods_code_id_list.length < goods.length).callDeleteGoods({
            code_id: line.code_id,
            id,
          }),
        ),
        { failure: '请求失败！', onSuccess },
      );
    },

    /** Closes the form. Answers nothing when the bill was not saved. */
    bindInvoice: (shop_name: string, pay_price: number) =>
      submitOnce(
        withId((id) =>
          changing(
            (held) => held.shop_name === shop_name && held.pay_price === pay_price,
          ).callBindInvoice({ id, shop_name, pay_price, goods_info: [] }),
        ),
        { back: 1 },
      ),
  };
}
