/*
 * Draws the pictures of the welfare pages. The families match picture paths by pattern and give a
 * size and a drawing made from the name, while parts lists single pictures by their exact names.
 * Most of the drawing is left to the shared scenery, tree, symbol and caption helpers.
 */
import { at, type Drawing } from '../../sandbox/pictures/draw';
import { captionedPart } from '../../sandbox/pictures/hudIcons';
import { lettering, portrait } from '../../sandbox/pictures/icons';
import type { KitPart } from '../../sandbox/pictures/kit';
import type { Family } from '../../sandbox/pictures/ofFeatures';
import { tree } from '../../sandbox/pictures/plants';
import { scenery } from '../../sandbox/pictures/scenery';
import { symbol } from '../../sandbox/pictures/symbols';

/** In front of the mountains, full of coins. */
const moneyTree =
  (name: string): Drawing =>
  (pen, w, h) => {
    // The landscape fills the ground, so it has to come before the tree and the coins.
    scenery(name)(pen, w, h);
    // The foot of the tree stands a little above the lower edge.
    at(pen, w / 2, h * 0.92, () => tree(pen, 30), 0, 4);
    // The first number is an offset from the middle, the second a share of the height. At 584 by
    // 560 the first coins lie at 292 - 90 = 202 and 560 * 0.3 = 168.
    for (const [x, y] of [
      [-90, 0.3],
      [-20, 0.2],
      [70, 0.28],
      [-60, 0.48],
      [40, 0.46],
      [110, 0.44],
    ] as const)
      at(pen, w / 2 + x, h * y, () => symbol('coins')(pen), 0, 1.2);
  };
/** The service staff, the tree, and the landscapes above the pages. */
export const families: Family[] = [
  [/^image\/kefu\//, 460, 720, portrait],
  [/^ui\/bg\/yaoqianshu/, 584, 560, moneyTree],
  [/^ui\/bg\/(dengjixiangou|meizhoujuhui)/, 584, 150, scenery],
  [/^ui\/bg\/(jihuomadatu|xiaoyouxifuli)/, 584, 420, scenery],
];

/**
 * The keys are the ends of picture names, so a changed key leaves its picture unmatched.
 */
const privileges = { zhuanshutongdao: '专属通道', youxianquan: '优先权', zhizunlibao: '至尊礼包', wangzhelibao: '王者礼包' };
/**
 * Builds entries such as 243youxianquan, which are spread into parts below.
 */
const words = Object.entries(privileges).map(([name, text]): [string, KitPart] => [`243${name}`, { size: [220, 64], draw: lettering(text) }]);

/** The tabs of the welfare panel. */
export const parts: Record<string, KitPart> = {
  '89zaixianhaoli': captionedPart(['jade', 'clock', '在线好礼']),
  '89dengjixiangou': captionedPart(['red', 'tag', '等级限购']),
  '89meizhoujuhui': captionedPart(['plum', 'shop', '每周聚惠']),
  '89yaoqianshu': captionedPart(['amber', 'coins', '摇钱树']),
  '89zhongshenka': captionedPart(['plum', 'crown', '终身卡']),
  '89yueka': captionedPart(['blue', 'medal', '月卡']),
  '89zhouka_yeqian': captionedPart(['blue', 'download', '微端周卡']),
  '89qiandaojiangli': captionedPart(['red', 'calendar', '签到奖励']),
  '89dengjilibao': captionedPart(['jade', 'up', '等级礼包']),
  '89baiwanyuanbao': captionedPart(['amber', 'ingot', '百万元宝']),
  '89xiyoufuli': captionedPart(['blue', 'compass', '世界等级']),
  '89jihuoma': captionedPart(['jade', 'scroll', '激活码']),
  '89zhouka': captionedPart(['red', 'medal', '周卡']),
  '89chaojivip': captionedPart(['plum', 'star', '超级VIP']),
  '01wxzhuanshufuli': captionedPart(['jade', 'gift', '专属福利']),
  '89youxigonggao': captionedPart(['red', 'horn', '游戏公告']),
  ...Object.fromEntries(words),
};
