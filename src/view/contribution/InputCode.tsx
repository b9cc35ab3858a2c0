/*
 * Asks for a barcode through the shared one-text form; nothing is looked up.
 */
import { OneTextForm } from './OneTextForm';

export default function InputCode() {
  return (
    <OneTextForm
      title="商品条码"
      placeholder="请输入商品条码"
      action="根据条码 --> 请求接口 --> 商品详情"
      whenEmpty="请输入商品条码"
      answer="未调试"
    />
  );
}
