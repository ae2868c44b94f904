/*
 * Supplies the pictures of the welfare panel and its service staff. `families` matches image paths
 * by pattern and draws them as portraits, while `parts` finds a drawing by its exact name. The
 * tabs there are captioned parts with a colour, a symbol and a text; four privilege labels, made
 * from a small table, are spread in after them.
 */
import { captionedPart } from '../pictures/hudIcons';
import { lettering, portrait } from '../pictures/icons';
import type { KitPart } from '../pictures/kit';
import type { Family } from '../pictures/ofFeatures';

/** The service staff. */
export const families: Family[] = [[/^image\/kefu\//, 460, 720, portrait]];

/**
 * The keys are the ends of part names and must match them exactly; only the values are drawn.
 */
const privileges = { zhuanshutongdao: '专属通道', youxianquan: '优先权', zhizunlibao: '至尊礼包', wangzhelibao: '王者礼包' };
/**
 * Turns `youxianquan` into the part `243youxianquan`, lettered 优先权.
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
