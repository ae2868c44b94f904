import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';

const kunDots = (rule: string, kind: number): DotRow[] =>
  TheKunCfg.ins()
    .getKunIds()
    .map((kun) => dot(rule, DotUtil.genHuaKunDotType(kun, kind), kun));
export const reg_shenqiUI_subKun = (): DotRow[] => [
  ...kunDots('Dot_theKunUI_puzzleUI_draw', 0),
  ...kunDots('Dot_theKunUI_lvUpUI_draw', 1),
  ...kunDots('Dot_theKunUI_abilityUI_draw', 2),
  ...kunDots('Dot_theKunUI_pillItem_draw', 6),
  ...TheKunCfg.ins()
    .getKunIds()
    .map((kun) => comp(DotUtil.genHuaKunDotType(kun, 3), 'reg_subTheKunUI_illusBtn', kun)),
  comp(1372, 'reg_subTheKunUI_strangeFireBtn'),
];
/** All skins of a kun share the badge for composing. */
export function reg_subTheKunUI_illusBtn(kun: number): DotRow[] {
  const skins = TheKunCfg.ins().getSkinIds(kun);
  return [
    ...skins.map((skin) => dot('Dot_theKunUI_illusUI_active_draw', DotUtil.genHuaKunDotType(kun, 4, skin), kun, skin)),
    ...skins.map((skin) => dot('Dot_theKunUI_illusUI_lvUp_draw', DotUtil.genHuaKunDotType(kun, 5, skin), kun, skin)),
    ...skins.map((skin) => comp(DotUtil.genHuaKunDotType(kun, 7), 'reg_subTheKunUI_composeBtn', kun, skin)),
  ];
}
export const reg_subTheKunUI_composeBtn = (kun: number, skin: number): DotRow[] => [
  dot('Dot_theKunUI_illusUI_compose_draw', DotUtil.genHuaKunDotType(kun, 8, skin), kun, skin),
];
/** Three fires a kun, under one badge for wearing and one for raising. */
export const reg_subTheKunUI_strangeFireBtn = (): DotRow[] => [
  ...TheKunCfg.ins()
    .getKunIds()
    .flatMap((kun) =>
      [1, 2, 3].flatMap((slot) => [
        dot('Dot_theKunUI_strangeFireUI_dress_draw', DotUtil.genHuaKunDotType(kun, 9), kun, slot),
        dot('Dot_theKunUI_strangeFireUI_slotUp_draw', DotUtil.genHuaKunDotType(kun, 10), kun, slot),
      ]),
    ),
  comp(1373, 'reg_subTheKunUI_dot_subTheKunUI_strangeFireUI_SyntheticBtn'),
];
