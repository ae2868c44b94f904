/*
 * Two badge rules under one function, each lit as soon as a single slot of `EquipmentTypeList`
 * passes its check, so one badge speaks for the whole list. Both share the `WORN` events and add
 * the event of their own supply: coins for raising, the equipment bag for putting on.
 */
import { rule } from '../../app/dot/rule';
import { EquipSrc_Fly } from '../../common/item/equipSrc';
import { FlyEquipCfg } from '../../growth/fly/flyEquip/FlyEquipCfg';
import { FlyEquipMgr } from '../../growth/fly/flyEquip/FlyEquipMgr';
import { canRaiseFlyEquip } from '../../growth/fly/flyEquip/raising';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_FlyEquip } from '../../ids/functions';
import { EquipmentTypeList } from '../../role/equip/slots';

const WORN = [Dot.DotEvent_FlyEquip1, Dot.DotEvent_FlyEquip2, Dot.DotEvent_FlyLvChange];

export const Dot_flyUI_subFlyEquipUI_upgradeBtn = rule(
  () => ({
    func: Func_FlyEquip,
    items: [FlyEquipCfg.ins().getUpgradeItemId()],
    events: [Dot.DotEvent_CoinChange, ...WORN],
    // `some` also hands the index and the list to `canRaiseFlyEquip`, so a second parameter added
    // there would receive the index.
    test: () => EquipmentTypeList.some(canRaiseFlyEquip),
  }),
  Badge.FlyEquipUpgrade,
);
export const Dot_flyUI_subFlyEquipUI_equipAllBtn = rule(
  () => ({
    func: Func_FlyEquip,
    own: [EquipSrc_Fly],
    events: [Dot.DotEvent_EquipBagChange, ...WORN],
    test: () => EquipmentTypeList.some((slot) => FlyEquipMgr.ins().canFlyEquipable(slot)),
  }),
  Badge.FlyEquipEquipAll,
);
