/*
 * Lays out the xingjun dots page by page and decides when each one lights. The row functions walk
 * over the members and pass the aux type and the member id on to the rules. Most rules then go
 * through ofOne, which adds the common events and the active check, while the fuling rules spell
 * these out for themselves. The fuling button alone also remembers whether it should still remind
 * the player.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { canRaise, canStep } from '../../common/growth/Line';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { XjSbFulingCfg } from '../../growth/aux2/fuling/XjSbFulingCfg';
import { XjSbFulingMgr } from '../../growth/aux2/fuling/XjSbFulingMgr';
import { ownLevels } from '../../growth/aux2/levels';
import type { Aux2XingjunCfg } from '../../growth/aux2/xingjun/Aux2XingjunCfg';
import type { Aux2XingjunMgr } from '../../growth/aux2/xingjun/Aux2XingjunMgr';
import * as Kind from '../../growth/aux2/xingjun/dotKinds';
import { shenbingLine, stageLine, starLine } from '../../growth/aux2/xingjun/lines';
import { Xingjun_Level, Xingjun_Shenbing, Xingjun_Stage, Xingjun_Star } from '../../growth/aux2/xingjun/XingjunUtil';
import { AuxType_xingjun } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_XingjunShenbing, Func_XingjunUpStar } from '../../ids/functions';
import { keepStaticsOfRole } from '../../platform/single';
import { members } from '../members';

/**
 * A plain array will do here, since nothing depends on the members. The pages below are functions,
 * so the members are read when a page is built and not when the module loads.
 */
export const reg_xingjunUI = [
  comp(Badge.XingjunPage, 'reg_xingjunUI_xingjunBtn'),
  comp(Badge.XingjunUpstar, 'reg_xingjunUI_upstarBtn'),
  comp(Badge.XingjunShenbing, 'reg_xingjunUI_shenbingBtn'),
  dot('Dot_aux2_fulingBtn', Badge.XingjunFuling, AuxType_xingjun),
];
/**
 * Three members would give 3 × 2 + 2 = 8 rows: a level group and a stage dot for each, then pills
 * and composing once for the whole kind.
 */
export const reg_xingjunUI_xingjunBtn = (): DotRow[] => [
  ...members(AuxType_xingjun).flatMap((id) => [
    comp(DotUtil.genXingjunDotType(id, Xingjun_Level), 'reg_xingjun_up', id),
    dot('Dot_xingjun_upstage', DotUtil.genXingjunDotType(id, Xingjun_Stage), AuxType_xingjun, id),
  ]),
  dot('Dot_aux2_pillBtn', Badge.XingjunPill, AuxType_xingjun),
  dot('Dot_aux2_composebtn', Badge.XingjunCompose, AuxType_xingjun),
];
export const reg_xingjun_up = (id: number): DotRow[] => [
  dot('Dot_xingjun_up', DotUtil.genXingjunDotType(id, Kind.Dot_XingjunLevel), AuxType_xingjun, id),
  dot('Dot_aux2_active', DotUtil.genXingjunDotType(id, Kind.Dot_XingjunActive), AuxType_xingjun, id),
  comp(DotUtil.genXingjunDotType(id, Kind.Dot_XingjunArmour), 'reg_armourUI', AuxType_xingjun, id),
];
export const reg_xingjunUI_upstarBtn = (): DotRow[] =>
  members(AuxType_xingjun).map((id) => dot('Dot_xingjun_upstar', DotUtil.genXingjunDotType(id, Xingjun_Star), AuxType_xingjun, id));
/** The shenbing of each, and the fuling that hangs on it. */
export const reg_xingjunUI_shenbingBtn = (): DotRow[] =>
  members(AuxType_xingjun).flatMap((id) => [
    dot('Dot_xingjun_shenbing', DotUtil.genXingjunDotType(id, Xingjun_Shenbing), AuxType_xingjun, id),
    comp(DotUtil.genXingjunDotType(id, Kind.Dot_Fuling), [
      dot('Dot_xingjun_fuling_active', DotUtil.genXingjunDotType(id, Kind.Dot_FulingActive), AuxType_xingjun, id),
      dot('Dot_xingjun_fuling_xilian', DotUtil.genXingjunDotType(id, Kind.Dot_FulingReroll), AuxType_xingjun, id),
    ]),
  ]);

/**
 * The lookup is by the fixed xingjun type, so the rules below use this manager whatever auxType
 * they are given.
 */
const mgr = (): Aux2XingjunMgr => Aux2Mgr.ins().getMgr(AuxType_xingjun);
const cfg = (): Aux2XingjunCfg => Aux2Mgr.ins().getCfg(AuxType_xingjun);

/** Something to do for one xingjun that the player owns. */
const ofOne = (auxType: number, typeId: number, { events = [], ...rest }: Pick<Rule, 'func' | 'items' | 'events' | 'test'>): Rule => ({
  ...rest,
  events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_Aux2Upgrade, Dot.DotEvent_Aux2Change, ...events],
  own: [auxType, typeId],
  // This has to stay after the spread of rest, or the bare test would replace the guarded one. For
  // an inactive xingjun the inner test isn't run.
  test: () => mgr().isActive(typeId) && rest.test(),
});
/**
 * Passes no events of its own, so ofOne falls back to an empty list and only the three common
 * events remain.
 */
export const Dot_xingjun_up = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, { items: [cfg().getUpgradeItemId()], test: () => canRaise(ownLevels(auxType, 'role'), typeId) }),
);
export const Dot_xingjun_upstar = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, {
    func: Func_XingjunUpStar,
    items: [cfg().getUpStarItemId(), cfg().getUpStarBreakItemId()],
    // Steps of stars and stages can involve a separate break item, so both rules list two items
    // and ask canStep instead of canRaise.
    test: () => canStep(starLine, typeId),
  }),
);
/**
 * Unlike the star items, which are the same for every xingjun, both stage items are looked up by
 * the member.
 */
export const Dot_xingjun_upstage = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, {
    items: [cfg().getUpStageItemId(typeId), cfg().getUpStageBreakItemId(typeId)],
    test: () => canStep(stageLine, typeId),
  }),
);
/**
 * The shenbing event joins the three common ones from ofOne, which makes four.
 */
export const Dot_xingjun_shenbing = rule((auxType: number, typeId: number) =>
  ofOne(auxType, typeId, {
    func: Func_XingjunShenbing,
    items: [cfg().getShenbingItemId()],
    events: [Dot.DotEvent_HuahunShenbing],
    // The opening level itself counts: with an opening level of 10, level 10 passes and level 9
    // doesn't. Below it the shenbing line isn't consulted.
    test: () => mgr().getLv(typeId) >= cfg().getShenbingOpenLv(typeId) && canRaise(shenbingLine, typeId),
  }),
);

/** A spirit can be woken. */
export const Dot_xingjun_fuling_active = rule((auxType: number, typeId: number) => ({
  func: Func_XingjunShenbing,
  events: [Dot.DotEvent_ActRechargeConsume, Dot.DotEvent_XjSpirit, Dot.DotEvent_Aux2Change],
  items: [1, 2, 3].map((nth) => XjSbFulingCfg.ins().getActiveCostItemByParams(nth)),
  own: [auxType, typeId],
  // This rule doesn't use ofOne, so it has to make the active check itself.
  test: () => mgr().isActive(typeId) && XjSbFulingMgr.ins().isCanActive(typeId),
}));
/** Its spirits can be rolled again. */
export const Dot_xingjun_fuling_xilian = rule((_auxType: number, typeId: number) => ({
  func: Func_XingjunShenbing,
  events: [Dot.DotEvent_XjSpirit],
  items: [XjSbFulingCfg.ins().getXilianItemId()],
  // The aux type isn't needed, but rows pass it before the member id, so the parameter must keep
  // its place.
  test: () => mgr().isActive(typeId) && XjSbFulingMgr.ins().isCanXilian(typeId),
}));

/** Reminds of spirits that can be rolled again, until the player has looked once. */
export class Dot_aux2_fulingBtn extends rule((auxType: number) => ({
  func: [AuxUtil.auxType2FuncId(auxType), Func_XingjunShenbing],
  events: [Dot.DotEvent_BagItemChange, Dot.DotEvent_XjSpirit],
  // The aux type only selects the function id; the search always runs over the xingjun members and
  // stops at the first with spirits to roll.
  test: () => members(AuxType_xingjun).some((typeId) => XjSbFulingMgr.ins().isCanXilian(typeId)),
})) {
  /**
   * Static, so all instances of the rule share it. While it is true the reminder may show; once it
   * is false the dot stays off even if spirits can still be rolled.
   */
  static isFirst = true;

  /**
   * The flag is read first, so the inherited check doesn't run after the reminder is used up.
   */
  override checkActive(): boolean {
    return Dot_aux2_fulingBtn.isFirst && super.checkActive();
  }
}
// The class is passed itself, because isFirst lives on it and not on an instance. The call must
// follow the declaration, since a class can't be used before it.
keepStaticsOfRole(Dot_aux2_fulingBtn);
