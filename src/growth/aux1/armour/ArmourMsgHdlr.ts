import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ArmourInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import type { ArmourBaseMgr } from './ArmourBaseMgr';
import { ArmourMgr } from './ArmourMgr';

interface Part {
  auxType: number;
  typeId: number;
  partType: number;
}
export interface GemSite extends Part {
  site: number;
}

/** `undefined` for a companion line that wears no armour here. */
const armourOf = (auxType: number): ArmourBaseMgr | undefined => ArmourMgr.ins().getMgr(auxType);
const dotsFirst = [[DotEvent_ArmourInfo]] as const;

/** Only the pushes say how the armour is; the replies say that it was done. */
export class ArmourMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_ARMOUR_ArmourUpgrade]: request('ArmourUpgradeReq', (p: Part & { operateType: number; costType: number }) => p),
    /** `itemId` is the id of the gem's stack in its bag. */
    [Net.NetMsg_ARMOUR_ArmourGemEquip]: request('ArmourGemEquipReq', (p: GemSite & { itemId: number }) => p),
    /** `idx` is the item id of the gem to make; a count of -1 makes as many as there can be. */
    [Net.NetMsg_ARMOUR_ArmourGemCompound]: request('ArmourGemCompoundReq', (p: { idx: number; count: number }) => p),
    [Net.NetMsg_ARMOUR_ArmourUpgradeReplace]: request('ArmourUpgradeReplaceReq', (p: GemSite) => p),
  };
  static override pushes = {
    [Net.NetMsg_ARMOUR_onArmourInfoNty]: push('ArmourInfoNty', ({ auxType, aux2Armours }) => armourOf(auxType)?.initArmourInfos(aux2Armours), {
      dotsFirst,
    }),
    [Net.NetMsg_ARMOUR_onSingleArmourInfoNty]: push(
      'SingleArmourInfoNty',
      ({ auxType, typeId, armours }) => armourOf(auxType)?.setArmourInfos(typeId, armours),
      { dotsFirst },
    ),
  };
}
