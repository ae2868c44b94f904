/*
 * Tells how many xingjun tickets the bag holds and which icon they have, looking up the ticket's
 * item id anew at each call.
 */
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { GlobalUtil } from '../../../common/GlobalUtil';

const ticketId = (): number => GlobalUtil.ins().getValue('xingjunling_itemId');

/** The tickets of the draw for xingjun. */
export class XingjunTreasureUtil {
  static getTicketCount = (): number => BagMgr.ins().getItemCountByItemId(ticketId());
  static getTicketUrl = (): string => BagCfg.ins().getItemIconUrl(ticketId());
}
