/*
 * Lights dots in the bag for roast items and for activation items that can be decomposed. The two
 * decompose rules come from one builder and differ just in companion type and badge.
 */
import { rule } from '../../app/dot/rule';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { ItemType_Roast } from '../../common/item/itemTypes';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_xingjun } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_BagItemChange } from '../../ids/dotEvents';

export const Dot_bagUI_hasRoast = rule(
  () => ({
    events: [DotEvent_BagItemChange],
    // True for an item of another type, so that changes elsewhere in the bag don't concern this
    // dot.
    refuse: (_event, itemId) => BagCfg.ins().getItemType(itemId) !== ItemType_Roast,
    test: () => BagMgr.ins().getItemInfosByType(ItemType_Roast).length > 0,
  }),
  Badge.BagRoast,
);

/** An activation item is left over, since its companion is there already. */
const leftOver = (auxType: number, dotType: number): ReturnType<typeof rule> =>
  rule(() => {
    const cfg = Aux2Mgr.ins().getCfg(auxType);
    return {
      // Every companion of the type contributes its activation item, since a change of any of them
      // can alter the answer.
      items: () => cfg.getAllBaseCnfIds().map((id) => cfg.getActItemId(id)),
      test: () => cfg.getAllBaseCnfIds().some((id) => Aux2Mgr.ins().getMgr(auxType).canDecompose(id)),
    };
  }, dotType);
export const Dot_bagUI_partnerDecompose = leftOver(AuxType_partner, Badge.BagPartnerDecompose);
export const Dot_bagUI_xingjunDecompose = leftOver(AuxType_xingjun, Badge.BagXingjunDecompose);
