/*
 * Lays out the badge trees of the shenqi, the kun and the awakening event; the tests themselves
 * live elsewhere. A `dot` row is a leaf that names a rule, and a `comp` row is a branch that names
 * the function giving its children. The values after the name go to that rule or function, which
 * is how an id travels down the tree. Both names are strings, so renaming a `reg_` function means
 * changing the rows that mention it.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { ShenqiCfg } from '../../growth/god/shenqi/ShenqiCfg';

/**
 * Kind 0 is the branch of one shenqi; kinds 1 to 10 below it are handed out in `reg_shenqi` and
 * its two sub-branches.
 */
export const reg_shenqiUI_subShenqiUI = (): DotRow[] =>
  ShenqiCfg.ins()
    .getShenqiIds()
    .map((id) => comp(DotUtil.genShenqiDotType(id, 0), 'reg_shenqi', id));
/**
 * Kinds 3 and 6 are branches, and the numbers skipped after them, 4 and 5, then 7 and 8, belong to
 * their children. A new row needs a kind that none of the three functions uses.
 */
export const reg_shenqi = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_up', DotUtil.genShenqiDotType(id, 1), id),
  dot('Dot_shenqiUI_active', DotUtil.genShenqiDotType(id, 2), id),
  comp(DotUtil.genShenqiDotType(id, 3), 'reg_shenqi_yuanhun_comp', id),
  comp(DotUtil.genShenqiDotType(id, 6), 'reg_shenqi_shenyuan_comp', id),
  dot('Dot_shenqiUI_awake', DotUtil.genShenqiDotType(id, 9), id),
  dot('Dot_shenqiUI_jiling', DotUtil.genShenqiDotType(id, 10), id),
];
export const reg_shenqi_yuanhun_comp = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_yuanhun_up', DotUtil.genShenqiDotType(id, 4), id),
  dot('Dot_shenqiUI_yuanhun_skillComp', DotUtil.genShenqiDotType(id, 5), id),
];
export const reg_shenqi_shenyuan_comp = (id: number): DotRow[] => [
  dot('Dot_shenqiUI_shenyuan_shenyuanBtn', DotUtil.genShenqiDotType(id, 7), id),
  dot('Dot_shenqiUI_shenyuan_lianshenBtn', DotUtil.genShenqiDotType(id, 8), id),
];

/**
 * One leaf for each kun, with the kind setting apart the numbers of the same kun.
 */
const kunDots = (rule: string, kind: number): DotRow[] =>
  TheKunCfg.ins()
    .getKunIds()
    .map((kun) => dot(rule, DotUtil.genHuaKunDotType(kun, kind), kun));

/**
 * Kind 3 opens the skins of one kun, whereas 1372 is one fixed branch for the fires of every kun.
 * The kinds 4, 5 and 7 to 10 are taken further down.
 */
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
  // Activating and levelling have a number for each skin, but kind 7 leaves the skin out. A kun
  // with skins 5 and 6 thus yields two branches under one number, which lead to separate leaves of
  // kind 8.
  const skins = TheKunCfg.ins().getSkinIds(kun);
  return [
    ...skins.map((skin) => dot('Dot_theKunUI_illusUI_active_draw', DotUtil.genHuaKunDotType(kun, 4, skin), kun, skin)),
    ...skins.map((skin) => dot('Dot_theKunUI_illusUI_lvUp_draw', DotUtil.genHuaKunDotType(kun, 5, skin), kun, skin)),
    ...skins.map((skin) => comp(DotUtil.genHuaKunDotType(kun, 7), 'reg_subTheKunUI_composeBtn', kun, skin)),
  ];
}
/**
 * The skin is part of the number here, so the leaves under the shared branch stay distinct.
 */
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

/** The event in which the same beasts awake. */
export const reg_animalsAwakeUI_subAnimalsAwakeUI = (): DotRow[] =>
  TheKunCfg.ins()
    .getKunIds()
    .map((id) => comp(DotUtil.genAnimalsAwakeDotType(id, 4), 'reg_animalsAwakeUI_subAnimalsAwakeUI_tab', id));
/**
 * Kinds 1 to 3 are the leaves of the branch that carries kind 4 for the same id.
 */
export const reg_animalsAwakeUI_subAnimalsAwakeUI_tab = (id: number): DotRow[] => [
  dot('Dot_AnimalsAwakeUI_subAnimalsAwakeUI_lottery', DotUtil.genAnimalsAwakeDotType(id, 1), id),
  dot('Dot_AnimalsAwakeUI_subAnimalsAwakeUI_awake', DotUtil.genAnimalsAwakeDotType(id, 2), id),
  dot('Dot_animalsAwakeUI_subAnimalsAwakeUI_draw', DotUtil.genAnimalsAwakeDotType(id, 3), id),
];
