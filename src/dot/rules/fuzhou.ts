/*
 * Builds the badge rows of the three talisman tabs and the rules behind them. A `reg_` function
 * makes one row for each talisman id, and that id comes back to the rule as its `type`. The three
 * rules by type share the frame made by `about`; taking apart and the expeditions stand under
 * other functions and so write out their own.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import * as lines from '../../growth/magic/fuzhou/lines';
import { Dot_Equip, Dot_Qiangzhou, Dot_Zhouyin } from '../../growth/magic/fuzhou/tabs';
import { XiuchanCfg } from '../../growth/magic/xiuchan/XiuchanCfg';
import { canCollectOrSend } from '../../growth/magic/xiuchan/chuzheng/tasks';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_Xiuchan, Func_XiuchanChuZheng, Func_XiuchanFuzhou, Func_XiuchanLingneng } from '../../ids/functions';

/** One badge for each kind of talisman. */
const ofTypes = (rule: string, kind: number) => (): DotRow[] =>
  XiuchanCfg.ins()
    .getFuzhouIds()
    .map((type) => dot(rule, DotUtil.genXiuchanDotType(kind, type), type));
/**
 * `ofTypes` returns a function, so the ids are read when the rows are asked for and not on import.
 * The string repeats the name of a rule exported below, and the two must be renamed together.
 */
export const reg_xiuchanUI_juningUI_subJuningUI = ofTypes('Dot_xiuchanUI_subFuzhouUI_equip', Dot_Equip);
export const reg_xiuchanUI_juningUI_subQiangzhouUI = ofTypes('Dot_xiuchanUI_subFuzhouUI_qiangzhou', Dot_Qiangzhou);
export const reg_xiuchanUI_juningUI_subZhouyinUI = ofTypes('Dot_xiuchanUI_subFuzhouUI_zhouyin', Dot_Zhouyin);

/**
 * Adds the common talisman event in front of the given ones, so a caller passes just what is
 * special to it. `items` stays undefined when no item matters.
 */
const about = (test: () => boolean, events: readonly number[], items?: readonly number[]): Rule => ({
  func: [Func_Xiuchan, Func_XiuchanFuzhou],
  events: [Dot.DotEvent_XiuchanFuzhou, ...events],
  items,
  test,
});
export const Dot_xiuchanUI_subFuzhouUI_equip = rule((type: number) => about(() => lines.canEquip(type), [Dot.DotEvent_XiuchanFuzhouBag]));
/**
 * Tempering needs no further event, but it depends on the stock of its upgrade item, which goes in
 * as the third argument.
 */
export const Dot_xiuchanUI_subFuzhouUI_qiangzhou = rule((type: number) =>
  about(() => lines.canTemper(type), [], [XiuchanCfg.ins().getQiangzhouUpgradeItemId()]),
);
export const Dot_xiuchanUI_subFuzhouUI_zhouyin = rule((type: number) => about(() => lines.canSeal(type), [Dot.DotEvent_XiuchanLingneng]));
/** What it yields are energies. */
export const Dot_xiuchanUI_subFuzhouUI_fenjie = rule(
  () => ({
    func: [Func_Xiuchan, Func_XiuchanLingneng],
    events: [Dot.DotEvent_XiuchanFuzhou, Dot.DotEvent_XiuchanFuzhouBag],
    test: lines.hasSpare,
  }),
  Badge.FuzhouTakeApart,
);

export const Dot_xiuchanUI_subChuZhengUI_draw = rule(
  () => ({ func: [Func_Xiuchan, Func_XiuchanChuZheng], events: [Dot.DotEvent_HetiChuZheng], test: canCollectOrSend }),
  Badge.ChuZhengDraw,
);
