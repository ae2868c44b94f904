/*
 * Builds the rows of the pet destiny dots and the rules behind them. The top builder gives one
 * composite row per aux id and three more for connection, change of fate and soul fire. Rows name
 * their child builder or their rule by a string, which has to equal the exported name. The aux id
 * goes along from the row into the dot type and into the rule, where it picks what is tested.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { canRaise, isCovered } from '../../common/growth/Line';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_Devilring, Func_PetDestiny } from '../../ids/functions';
import { ChangeFateMgr } from '../../pet/destiny/ChangeFateMgr';
import * as Kind from '../../pet/destiny/dotKinds';
import { connectLine, destinyLine, soulFireLine } from '../../pet/destiny/lines';
import { PetDestinyCfg } from '../../pet/destiny/PetDestinyCfg';
import { PetDestinyMgr } from '../../pet/destiny/PetDestinyMgr';
import { SoulFireMgr } from '../../pet/destiny/SoulFireMgr';

/**
 * A function and not a constant, because the aux ids come from the configuration, which is thus
 * read when the rows are asked for and not on import.
 */
export const reg_destinyUI_subPetDestinyUI = (): DotRow[] => [
  ...PetDestinyCfg.ins()
    .getAuxIds()
    .map((id) => comp(DotUtil.genPetDestinyDotType(id, Kind.Dot_Destiny), 'reg_DestinyUI_petDestinyUI_comp', id)),
  comp(Badge.PetDestinyConnect, 'reg_petDestinyUI_connectUI'),
  comp(Badge.PetDestinyChangeFate, [dot('Dot_petDestinyUI_changeFateUI_upgrade')]),
  comp(Badge.PetDestinySoulFire, [dot('Dot_petDestinyUI_soulFireUI_upgrade')]),
];
/**
 * The id is passed twice: inside the dot type, to tell the rows of different ids apart, and as the
 * argument that the rule receives.
 */
export const reg_DestinyUI_petDestinyUI_comp = (id: number): DotRow[] => [
  dot('Dot_destinyUI_subPetDestinyUI_active', DotUtil.genPetDestinyDotType(id, Kind.Dot_DestinyActive), id),
  dot('Dot_destinyUI_subPetDestinyUI_upgrade', DotUtil.genPetDestinyDotType(id, Kind.Dot_DestinyLevel), id),
];
/**
 * The same ids as in the top builder, under a kind of their own, so that connection rows are
 * separate from those for activation and level.
 */
export const reg_petDestinyUI_connectUI = (): DotRow[] =>
  PetDestinyCfg.ins()
    .getAuxIds()
    .map((id) => dot('Dot_petDestinyUI_connectUI_upgrade', DotUtil.genPetDestinyDotType(id, Kind.Dot_DestinyConnect), id));

/**
 * Spread into the event list of all five rules below, so an event added or removed here affects
 * each of them.
 */
const ALWAYS = [Event.DotEvent_PlayerUpgrade, Event.DotEvent_KaifuTime];

export const Dot_destinyUI_subPetDestinyUI_active = rule((id: number) => ({
  func: Func_Devilring,
  events: [...ALWAYS, Event.DotEvent_BagItemChange, Event.DotEvent_TmUpgradeInfo],
  // Asks for an inactive destiny, while the upgrade rule asks for an active one, so one id never
  // has both lit at once.
  test: () => !PetDestinyMgr.ins().isPetDestinyActive(id) && isCovered([PetDestinyCfg.ins().getActiveConsume(id)]),
}));
export const Dot_destinyUI_subPetDestinyUI_upgrade = rule((id: number) => ({
  func: Func_PetDestiny,
  items: [PetDestinyCfg.ins().getUpItemId()],
  events: [...ALWAYS, Event.DotEvent_TmUpgradeInfo],
  test: () => PetDestinyMgr.ins().isPetDestinyActive(id) && canRaise(destinyLine, id),
}));
/** Also after an activation, which the other push tells. */
export const Dot_petDestinyUI_connectUI_upgrade = rule((id: number) => ({
  func: Func_PetDestiny,
  events: [...ALWAYS, Event.DotEvent_BagItemChange, Event.DotEvent_TmGangedInfo, Event.DotEvent_TmUpgradeInfo],
  // The connection line is not asked for a destiny that is still inactive.
  test: () => PetDestinyMgr.ins().isPetDestinyActive(id) && canRaise(connectLine, id),
}));
export const Dot_petDestinyUI_changeFateUI_upgrade = rule(
  () => ({
    func: Func_PetDestiny,
    events: [...ALWAYS, Event.DotEvent_BagItemChange, Event.DotEvent_TmChangeFateInfo],
    // A change or a break that is possible lights the same dot.
    test: () => ChangeFateMgr.ins().canChange() || ChangeFateMgr.ins().canBreak(),
  }),
  Badge.ChangeFateUpgrade,
);
/** Of the soul fire that is raised now. */
export const Dot_petDestinyUI_soulFireUI_upgrade = rule(
  () => ({
    func: Func_PetDestiny,
    events: [...ALWAYS, Event.DotEvent_BagItemChange, Event.DotEvent_TmHunhuoInfo],
    // The id is read inside the test, so the dot follows when another soul fire becomes the
    // current one.
    test: () => canRaise(soulFireLine, SoulFireMgr.ins().getSoulFireId()),
  }),
  Badge.SoulFireUpgrade,
);
