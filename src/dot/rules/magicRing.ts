/*
 * Builds a tree of dots for the magic rings and the rules at its leaves. Each ring id gets a
 * composite row, whose builder is given by name and makes four rows with that same id. The four
 * rules share their function and events, and leave the decision to the ring lines.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { BagCfg } from '../../common/item/BagCfg';
import { isMagicRingItem } from '../../common/item/itemTypes';
import { MagicCfg } from '../../growth/magic/magic/MagicCfg';
import * as Kind from '../../growth/magic/ring/dotKinds';
import * as lines from '../../growth/magic/ring/lines';
import { AuxType_devilring } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange, DotEvent_KaifuTime, DotEvent_MagicRing, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_Devilring } from '../../ids/functions';

const cfg = (): MagicCfg => MagicCfg.ins();
/**
 * Taken off DotUtil as a bare function, so it runs without DotUtil as its this.
 */
const typeOf = DotUtil.genMagicDotType;

export const reg_magicUI_subRingUI = (): DotRow[] => [
  dot('Dot_aux2_composebtn', Badge.MagicRingCompose, AuxType_devilring),
  ...cfg()
    .getMagicRingIds()
    .map((id) => comp(typeOf(id, Kind.Dot_Ring), 'reg_magicUI_subRingUI_comp', id)),
];
export const reg_magicUI_subRingUI_comp = (id: number): DotRow[] => [
  dot('Dot_magicUI_subRingUI_upgrade', typeOf(id, Kind.Dot_RingUp), id),
  dot('Dot_magicUI_subRingUI_active', typeOf(id, Kind.Dot_RingActive), id),
  dot('Dot_magicUI_subRingUI_upstage', typeOf(id, Kind.Dot_RingFeed), id),
  dot('Dot_magicUI_subRingUI_light', typeOf(id, Kind.Dot_RingLight), id),
];

const events = [DotEvent_PlayerUpgrade, DotEvent_KaifuTime, DotEvent_MagicRing];
/**
 * Takes the test as a closure, so the line is asked when the dot is tested and not when the rule
 * is built.
 */
const about = (items: readonly number[], test: () => boolean): Rule => ({ func: Func_Devilring, events, items, test });
export const Dot_magicUI_subRingUI_active = rule((id: number) => about(cfg().getMagicRingActItemIds(id), () => lines.canActivate(id)));
/**
 * The upgrade item is one for all rings, while the items for activating depend on the ring.
 */
export const Dot_magicUI_subRingUI_upgrade = rule((id: number) => about([cfg().getMagicRingUpItemId()], () => lines.canUpgrade(id)));
export const Dot_magicUI_subRingUI_light = rule((id: number) =>
  about([cfg().getMagicRingLightUpItemId(), cfg().getMagicRingLightBreakItemId()], () => lines.canLight(id)),
);
/** Any ring item may feed it. */
export const Dot_magicUI_subRingUI_upstage = rule((id: number) => ({
  func: Func_Devilring,
  events: [...events, DotEvent_BagItemChange],
  // Drops a bag event about an item that is no ring. For the other events the first half is false,
  // so itemId isn't looked at.
  refuse: (event, itemId) => event === DotEvent_BagItemChange && !isMagicRingItem(BagCfg.ins().getItemType(itemId)),
  test: () => lines.canFeed(id),
}));
