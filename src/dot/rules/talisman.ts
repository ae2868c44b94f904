/*
 * Supplies the dots of the talisman screens: taking apart, making, wearing, upgrading, rerolling
 * and devouring. Taking apart looks through the bag and making counts materials; the other four
 * ask whether at least one slot passes a predicate. Nearly all of them listen to the same three
 * talisman events, plus those of their own button.
 */
import { rule } from '../../app/dot/rule';
import { BagMgr } from '../../common/item/BagMgr';
import { canDevour, canReroll, canUpgrade, canWear, isSpare, slotsOf } from '../../growth/tianming/talisman/slots';
import { TalismanMgr } from '../../growth/tianming/talisman/TalismanMgr';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_Talisman, Func_TalismanTunshi, Func_TalismanXilian } from '../../ids/functions';

/**
 * Spread into the event lists below, so an event added here reaches five of the six rules; making
 * does not use it.
 */
const CHANGES = [Dot.DotEvent_TalismanA, Dot.DotEvent_TalismanB, Dot.DotEvent_TalismanC];
const mgr = (): TalismanMgr => TalismanMgr.ins();
/**
 * Wraps a slot predicate into a test without arguments. The slots are gathered when that test
 * runs, not when the rule is built.
 */
const any = (test: (slot: number) => boolean) => (): boolean => slotsOf(test).length > 0;

export const Dot_roleUI_subEquipUI_talismanBtn_subFenjieUI_fenjieBtn = rule(
  () => ({
    func: Func_Talisman,
    events: [...CHANGES, Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subFenjieUI_fenjieBtn],
    test: () => mgr().getFabaoBagItems().some(isSpare),
  }),
  Badge.TalismanTakeApartBtn,
);
/**
 * Two dots share this rule. The dot type serves as the badge and also selects the recipe inside
 * the test.
 */
export const Dot_roleUI_subEquipUI_talismanBtn_subMakeUI_make = rule(
  (dotType: number) => ({
    func: Func_Talisman,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_VipChange],
    // Names the materials of both recipes, whichever dot type the rule was built for.
    items: () => [mgr().getMakeSouthBookId(), mgr().getFerricIronId(), mgr().getTalismanFragItemId()],
    test: () => {
      // The ordinary recipe needs the book and the iron, any other dot type just the fragment.
      const needed = dotType === Badge.TalismanMakeOrdinary ? [mgr().getMakeSouthBookId(), mgr().getFerricIronId()] : [mgr().getTalismanFragItemId()];
      // One of each is enough, but none may be missing: 2 books and 0 iron leave the dot dark.
      return needed.every((itemId) => BagMgr.ins().getItemCountByItemId(itemId) > 0);
    },
  }),
  (dotType: number) => dotType,
);
export const Dot_roleUI_subEquipUI_talismanBtn_subTalismanUI_equip = rule(
  () => ({
    func: Func_Talisman,
    events: [...CHANGES, Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_VipChange],
    test: any(canWear),
  }),
  Badge.TalismanEquip,
);
export const Dot_roleUI_subEquipUI_talismanBtn_subUpgradeUI_upgradeBtn = rule(
  () => ({
    func: Func_Talisman,
    events: [...CHANGES, Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subUpgradeUI_upgradeBtn],
    // A function, so the manager is asked for the item id at each call and not once when the rule
    // is built.
    items: () => [mgr().getTalismanItemId()],
    test: any(canUpgrade),
  }),
  Badge.TalismanUpgrade,
);
export const Dot_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn = rule(
  () => ({
    func: Func_TalismanXilian,
    events: [
      ...CHANGES,
      Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn,
      Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subXilianUI_xilianBtn_120,
    ],
    items: () => [mgr().getTalismanXilianItemId()],
    test: any(canReroll),
  }),
  Badge.TalismanXilianBtn,
);
export const Dot_roleUI_subEquipUI_talismanBtn_subTunshiUI_upgradeBtn = rule(
  () => ({
    func: [Func_TalismanTunshi, Func_TalismanXilian], // the tab opens with rerolling
    events: [...CHANGES, Dot.DotEvent_roleUI_subEquipUI_talismanBtn_subTunshiUI_upgradeBtn],
    items: () => [mgr().getTalismanTushiItemId()],
    test: any(canDevour),
  }),
  Badge.TalismanTunshiBtn,
);
