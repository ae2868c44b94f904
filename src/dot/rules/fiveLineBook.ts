/*
 * Builds the dots of the five line books: dress, upgrade and star for each wearer, and make and
 * take apart for the forge. Rows carry the wearer's type to the rule, and `ofWearer` gives the
 * three wearer rules the same functions and events. A wearer without a function id of its own
 * depends on the common function alone, as the filter drops empty ids.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { gameObjectType2FuncId } from '../../common/gameObjects';
import { canCompose, canDevelop, canUpstar, hasLeftOver } from '../../growth/fly/fiveLineBook/bookSteps';
import * as Kind from '../../growth/fly/fiveLineBook/dotKinds';
import { FiveLineBookCfg } from '../../growth/fly/fiveLineBook/FiveLineBookCfg';
import { FiveLineBookMgr } from '../../growth/fly/fiveLineBook/FiveLineBookMgr';
import { FiveLineBookTypeList } from '../../growth/fly/fiveLineBook/FiveLineBookTypeList';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange, DotEvent_ComposeTianShu, DotEvent_TianShu } from '../../ids/dotEvents';
import { Func_WuxingTianshu } from '../../ids/functions';

/**
 * Every type in the list brings three rows, told apart by kind, so two types would make 6. The
 * forge group refers to its rows by name.
 */
export const reg_shenqiUI_subWxts = (): DotRow[] => [
  ...FiveLineBookTypeList.flatMap((type) => [
    dot('Dot_wxtsUI_dress_draw', DotUtil.getWxtsDotType(type, Kind.Dot_Dress), type),
    dot('Dot_wxtsUI_upgrade_draw', DotUtil.getWxtsDotType(type, Kind.Dot_Upgrade), type),
    dot('Dot_wxtsUI_upstar_draw', DotUtil.getWxtsDotType(type, Kind.Dot_Upstar), type),
  ]),
  comp(Badge.FiveLineBookForge, 'reg_subFiveLineBookMainUI'),
];
/**
 * The name of this constant is used as a string in the group above, so both must change together.
 */
export const reg_subFiveLineBookMainUI = [dot('Dot_subFiveLineBookMainUI_syntheticBtn'), dot('Dot_subFiveLineBookResolveUI_resolveBtn')];

/** Of one wearer, whose own function must be open too. */
const ofWearer = (type: number, test: () => boolean): Rule => ({
  func: [Func_WuxingTianshu, gameObjectType2FuncId(type)].filter((funcId) => funcId),
  events: [DotEvent_BagItemChange, DotEvent_TianShu],
  test,
});
/**
 * Lit only while the wearer has no book and the bag holds at least one. A worn book keeps the dot
 * dark, whatever lies in the bag.
 */
export const Dot_wxtsUI_dress_draw = rule((type: number) => ({
  ...ofWearer(type, () => !FiveLineBookMgr.ins().getWearInfoByType(type) && FiveLineBookMgr.ins().getBagIds().length > 0),
  /** A book that comes or goes raises `DotEvent_TianShu` as well. */
  refuse: (event, itemId) => event === DotEvent_BagItemChange && FiveLineBookCfg.ins().getComposeId().includes(itemId),
}));
export const Dot_wxtsUI_upgrade_draw = rule((type: number) => ofWearer(type, () => canDevelop(type)));
export const Dot_wxtsUI_upstar_draw = rule((type: number) => ofWearer(type, () => canUpstar(type)));

export const Dot_subFiveLineBookMainUI_syntheticBtn = rule(
  () => ({
    events: [DotEvent_BagItemChange, DotEvent_ComposeTianShu],
    // `some` hands over the index and the array as well, so a second parameter added to
    // `canCompose` would receive the index.
    test: () => FiveLineBookCfg.ins().getComposeId().some(canCompose),
  }),
  Badge.FiveLineBookMake,
);
/**
 * `hasLeftOver` is passed as it is and not called here, so it runs with each test and not once at
 * loading.
 */
export const Dot_subFiveLineBookResolveUI_resolveBtn = rule(
  () => ({ func: Func_WuxingTianshu, events: [DotEvent_BagItemChange, DotEvent_TianShu], test: hasLeftOver }),
  Badge.FiveLineBookTakeApart,
);
