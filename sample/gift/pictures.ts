import { packs } from '../../src/shop/gift/packs';
import { box, type Drawing, fill, stroke, write } from '../../sandbox/pictures/draw';
import { captionedPart } from '../../sandbox/pictures/hudIcons';
import { itemLike, lettering } from '../../sandbox/pictures/icons';
import { kit, type KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { column, number, rowIds } from '../../sandbox/server/tables';

/** The tabs of the daily purchases, and the town's icon for the zero-yuan gift. */
const icons: Record<string, Drawing> = {
  '01meiribigou': captionedPart(['red', 'tag', '每日必购']).draw,
  '01meirishouchong': captionedPart(['jade', 'ingot', '每日充值']).draw,
  '01yiyuanbao1': captionedPart(['amber', 'coins', '一元宝']).draw,
  '01lingyuanlibao': captionedPart(['plum', 'gift', '零元礼包']).draw,
};
export const families: Family[] = [
  [/^ui\/activityicon\/01(meiri|yiyuan|lingyuan)/, 144, 168, (name) => icons[name]!],
  [/^ui\/meishuzi\/236\w+baoxiang/, 96, 96, () => itemLike('chest', 12)],
  [/^image\/showImg\//, 200, 200, () => itemLike('lotus', 30)],
  [/^ui\/meishuzi\/gift_zero/, 440, 64, () => lettering(`售价${number('zero_yuan_gift_details', 1, 'price')}元宝，全部返还`)],
];

/** Around the gift that is chosen. */
const frame: KitPart = {
  size: [60, 60],
  grid: [20, 20, 20, 20],
  draw: (pen, w, h) => {
    box(pen, 3, 3, w - 6, h - 6, 8);
    stroke(pen, '#ffd86b', 4);
  },
};
const limit: KitPart = {
  size: [52, 26],
  draw: (pen, w, h) => {
    fill(box(pen, 0, 0, w, h, 6), '#8a4fb0');
    write(pen, '限购', w / 2, h / 2, 18, '#fffaf0');
  },
};
/** Through a former price. */
const strike: KitPart = { size: [12, 6], grid: [4, 2, 4, 2], draw: (pen, w, h) => fill(box(pen, 0, 0, w, h), '#e0523e') && undefined };
export const parts: Record<string, KitPart> = {
  '60anniu040': kit.tab_off!,
  '60anniu041': kit.tab_on!,
  gift_frame: frame,
  gift_limit: limit,
  gift_strike: strike,
};

const names = Object.keys(packs).flatMap((id) => [
  [`gift_title${id}`, column<string | undefined>('activitylist', id, 'name') ?? '特惠礼包'],
  [`gift_biaoyu${id}`, '限时超值'],
]);
const days = rowIds('createrole_everydaybuy').flatMap((day) => [
  [`zhigou${day}tian`, `第${day}天直购`],
  [`zhigou_lihe${day}`, '十元礼盒'],
  [`zhigou_miaoshu${day}`, `只要${number('createrole_everydaybuy', day, 'money')}元`],
]);
const lineNames = ['坐骑', '羽翼', '精灵', '神兵', '法阵', '仙位', '通灵'];
const lines = rowIds('kaifu_directUpgrade').map((day, i) => [`zhishengyijiezi${day}`, `${lineNames[i % lineNames.length]}直升一阶`]);
const zeroYuan = rowIds('zero_yuan_gift_details').map((id) => column<string>('zero_yuan_gift_details', id, 'gift_name'));
const rewardNames = ['144meishuzi4', '144meishuzi33', '144meishuzi6', '144meishuzi7', '144meishuzi8', '144meishuzi9'].map((file, i) => [
  file,
  zeroYuan[i],
]);
const slogans = ['10', '32', '12', '13', '14', '15'].map((file) => [`144meishuzi${file}`, '价格全返']);
const prices: [number, string, string][] = [
  [1, 'yi', '一'],
  [3, 'san', '三'],
  [5, 'wu', '五'],
  [6, 'liu', '六'],
];
const boxes = prices.flatMap(([price, pinyin, numeral]) => [
  [`236${pinyin}yuanlibao_yeqian`, `${numeral}元礼包`],
  [`236meishuzi${price}`, `仅需${price}元`],
]);
export const words: Record<string, string> = {
  ...Object.fromEntries([...names, ...days, ...lines, ...rewardNames, ...slogans, ...boxes]),
  ...Object.fromEntries([300, 680, 980, 1280, 3880].map((worth) => [`gift_worth${worth}`, `价值${worth}元宝`])),
  gift_xianshi: '限时超值',
  gift_tomorrow: '明日可领',
  gift_each: '次日起每天返',
  gift_five: '连返五天',
};
