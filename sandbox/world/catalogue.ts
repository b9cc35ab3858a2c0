/*
 * Splits a fixed list of names into goods, found by part of a name or by exact id.
 */
import { Refusal } from '../refusal';

const names = `
挂耳咖啡 冻干咖啡 咖啡豆 咖啡滤纸 咖啡杯 咖啡手冲壶 咖啡磨豆机 冷萃咖啡液 咖啡密封罐 咖啡量勺
咖啡分享壶 咖啡奶泡器 茉莉花茶 龙井茶 乌龙茶 陶瓷茶杯 保温杯 玻璃水杯 帆布包 双肩包 折叠雨伞
香薰蜡烛 护手霜 手工皂 纯棉毛巾 棉袜 围巾 笔记本 钢笔 台历 明信片 台灯 蓝牙耳机 充电宝 数据线
瑜伽垫 跳绳 运动水壶 多肉盆栽 蜂蜜 坚果礼盒 黄油曲奇 红枣 大米
`
  .trim()
  .split(/\s+/);

/**
 * Ids follow position, 挂耳咖啡 being goods-1, so a name inserted midway shifts every later id.
 */
const entries = names.map((goods_name, at) => ({ id: `goods-${at + 1}`, goods_name }));

/** The kinds of goods that stores may sell. */
export const catalogue = {
  // Blank text finds all goods.
  search: (text: string) => entries.filter(({ goods_name }) => goods_name.includes(text.trim())),

  nameOf(id: string): string {
    const entry = entries.find((one) => one.id === id);
    if (!entry) throw new Refusal('请选择正确的商品');
    return entry.goods_name;
  },
};
