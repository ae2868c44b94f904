/*
 * Draws the captions of hall buttons and exports texts keyed by picture name. The file pattern is
 * built from the keys of the caption table, so a new entry there is matched without a second
 * change.
 */
import { write } from '../../sandbox/pictures/draw';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/**
 * The keys go into a regular expression unescaped, so they must not contain its special
 * characters.
 */
const buttonWords: Readonly<Record<string, string>> = {
  '98yabiaoshangdian': '押镖商店',
  '98datishangdian': '答题商店',
  '98xianshishangdian': '限时商店',
  '159xiuluoshangdian': '修罗商店',
  '65paihangbang': '排行榜',
  '313chakanjiangli': '查看奖励',
};
/** On the buttons of a row of the hall. */
export const families: Family[] = [
  [
    new RegExp(`^ui/meishuzi/(${Object.keys(buttonWords).join('|')})`),
    96,
    28,
    (name) => (pen, w, h) => write(pen, buttonWords[name] ?? '', w / 2, h / 2, 22, '#fffaf0'),
  ],
];
export const words = {
  yabiaohusong: '押镖护送',
  kejudati: '科举答题',
  bangpaiBOSS: '仙盟首领',
  feishengshilianmeishuzi: '飞升试炼',
  diaoyuhuodong: '钓鱼大赛',
  dafuweng: '周末富翁',
  bangpaishaokao: '仙盟烤肉',
  cangqiongzhidian: '苍穹之巅',
  bangpaizhan: '仙盟之战',
  kuafuzhengba: '跨服争霸',
  xiuluoshilian: '修罗试炼',
  diaoyufangjian2: '瑶池渔场',
  huanjingxunbao04: '幻境寻宝',
  lingjieBOSS: '灵界妖王',
  binglinchengxia: '兵临城下',
};
