/*
 * Links the spirit windows to the server. The two requests wake an attribute or reroll a part, and
 * they store nothing themselves. The pushes hand the new state to XjSbFulingMgr and name the dot
 * event for it.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_XjSpirit } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { XjSbFulingMgr } from './XjSbFulingMgr';

/** How a reroll is paid. */
export const XjSbFulingCostType = {
  Item: 1,
  /** The server buys what is missing, or the cost is gold itself. */
  Gold: 2,
  GoldBind: 3,
} as const;
export type XjSbFulingCostType = (typeof XjSbFulingCostType)[keyof typeof XjSbFulingCostType];

interface Part {
  xingjunId: number;
  partType: number;
}
interface Reroll extends Part {
  lockIds: readonly number[];
  costType: XjSbFulingCostType;
}

/** Spirits in the shenbing of the xingjun. Their state comes with the pushes alone. */
export class XingjunShenbingFulingMsgHdlr extends MsgHdlr {
  /**
   * Each message is built field by field. The locked sites go out under the name lockId, copied
   * into a new array because the parameter is readonly.
   */
  static override requests = {
    [Net.NetMsg_XINGJUNSHENBINGFULING_XjSpiritAttrActive]: request(
      'XjSpiritAttrActiveReq',
      ({ partType, xingjunId }: Part) => ({ partType, xingjunId }),
      () => SN.AMTK('aux_active_success'),
    ),
    [Net.NetMsg_XINGJUNSHENBINGFULING_SpiritAttrXilian]: request('XjSpiritAttrXilianReq', ({ partType, xingjunId, costType, lockIds }: Reroll) => ({
      partType,
      xingjunId,
      costType,
      lockId: [...lockIds],
    })),
  };
  /**
   * The first push replaces the spirits of all xingjun, the second those of a single part. Both
   * name the same dot event, as the costs depend on how many attributes a part has.
   */
  static override pushes = {
    [Net.NetMsg_XINGJUNSHENBINGFULING_onXjSpiritNty]: push('XjSpiritNty', ({ xjSpiritInfo }) => XjSbFulingMgr.ins().setXjSpiritInfo(xjSpiritInfo), [
      [DotEvent_XjSpirit],
    ]),
    [Net.NetMsg_XINGJUNSHENBINGFULING_onXjSpiritAttrChangeNty]: push(
      'XjSpiritAttrChangeNty',
      (change) => XjSbFulingMgr.ins().setXjSpiritInfoFromChangeEvent(change),
      [[DotEvent_XjSpirit]],
    ),
  };
}
