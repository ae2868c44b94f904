/*
 * Supplies the lettering of the card panels as text. Some words are a plain table of names, while
 * others become families, each pairing a pattern for a picture's path with a drawing. Amounts come
 * from the card tables, so the pictures follow the numbers that the tables hold.
 */
import { write } from '../../sandbox/pictures/draw';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { number } from '../../sandbox/server/tables';

/**
 * Reads row 1, and does so while this module loads, because the tables of words below are built at
 * once.
 */
const of = (table: string, column: string): number => number(table, 1, column);

export const words: Record<string, string> = {
  kapian_meiriyuanbao: '每日元宝',
  kapian_yuanbaotequan: '元宝特权',
  kapian_tiaozhantequan: '挑战特权',
  kapian_chengzhangtequan: '成长特权',
  kapian_yuekajihuo: '激活好礼',
  kapian_zhongshenjihuo: '激活好礼',
  kapian_zhongshenyuanbao: '每日元宝',
  kapian_xufeitixing: '续费提醒',
  yuekameiri: `每天${of('welfare_month_card', 'goldEveryday')}元宝`,
  yuekaxufei: '到期前提醒',
  zhongshenmeiri: `每天${of('welfare_life_long_card', 'goldEveryday')}元宝`,
  zhouka_meiriyuanbao: '每日元宝',
  zhouka_zhandoujiasu: '战斗加速',
  zhouka_liaotianbiaoqing: '聊天表情',
  zhouka_lingjieshouling: '灵界首领',
  sibeizhandousudu: '四倍战斗速度',
  zhuanshubiaoqing: '专属聊天表情',
  lingjieguishujiangli: '更多归属奖励',
};
/** What a privilege brings, and below it what it is about. */
const amounts: Record<string, string> = {
  yuekaxiaoshi: `+${of('welfare_month_card', 'offlineBenefit')}小时`,
  yuekarongliang: `+${of('welfare_month_card', 'bagCapacity')}格`,
  yuekayuanbao: `${of('welfare_month_card', 'goldEveryday')}元宝`,
  gengduocishu: '更多次数',
  mianfeitiaozhan: '免费挑战',
  zidongbuzhuo: '自动捕捉',
  zhongshenrongliang: `+${of('welfare_life_long_card', 'bagCapacity')}格`,
  zhongshenyuanbao: `${of('welfare_life_long_card', 'goldEveryday')}元宝`,
};
const subjects: Record<string, string> = {
  yuekatouxian: '月卡标识',
  lixianshouyi: '离线收益',
  beibaorongliang: '背包容量',
  feishengshilian: '飞升试炼',
  zhenbaoshouling: '珍宝首领',
  meirilingqu: '每日领取',
  daoqitixing: '到期提醒',
  lingchong: '野外灵宠',
  yongjiuyouxiao: '永久有效',
};
/**
 * Three steps: the first call fixes text and colour, the second takes what the family is given and
 * ignores it, and the third draws. At a height of 64 the letters are about 40 high.
 */
const plain =
  (text: string, colour: string): Family[3] =>
  () =>
  (pen, width, height) =>
    write(pen, text, width / 2, height / 2, height * 0.62, colour, '', width);
/**
 * Names go into the pattern unescaped, so they must hold no characters special to a regular
 * expression. The closing \b keeps a name from matching a longer one that starts with it.
 */
const lettered = (texts: Record<string, string>, colour: string): Family[] =>
  Object.entries(texts).map(([name, text]) => [new RegExp(`^ui/meishuzi/${name}\\b`), 220, 64, plain(text, colour)]);
export const families: Family[] = [...lettered(amounts, '#ffd86b'), ...lettered(subjects, '#d8ebe2')];
export const tags = { shouqing: '已售罄' };
