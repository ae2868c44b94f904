import { Look_ExcNeidan } from '../../common/model/slots';
import type { Looks } from '../../common/roleLooks';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';

/** A pet as its exclusive neidan makes it, whether or not it wears that. In its fly look the id is negated. */
export function excNeidanLooks(petId: number): Looks {
  const itemId = Aux2Mgr.ins().getCfg(AuxType_pet).getExcNeidanId(petId);
  if (!itemId) return {};
  return { [Look_ExcNeidan]: Aux2Mgr.ins().getMgr(AuxType_pet).isSkinHuanhuaByTypeId(petId) ? -itemId : itemId };
}
