import { NetMsgHdlr, requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { NetMsg_LILIAN_GuanZhiPracticeFindBackData, NetMsg_LILIAN_Retrieve } from '../../../ids/netMessages';
import { openPanel } from '../../../common/openPanel';
import { confirm } from '../../../common/tip/confirm';
import { Panel_RetrieveTimesUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { LilianRetrieveMgr } from './LilianRetrieveMgr';
import { Cost_Practice, missedPoints, practiceCost } from './retrieveLists';

/** The panel that asked may have closed when the reply comes. */
export function requestPractice(activityId: number[], points: number, count?: number): void {
  const bought = (): void => {
    NetMsgHdlr.ins().requestMsg(NetMsg_LILIAN_GuanZhiPracticeFindBackData, undefined);
    SN.AMT(SN.GS('lilian_guanzhi_retrieve_tip').replace('EXP', String(points)));
  };
  requestOnce(NetMsg_LILIAN_Retrieve, { activityId, ...(count && { count }) }, bought);
}

/** Buys what was missed of these activities; of a single one the player chooses how much. */
export function retrievePractice(ids: readonly number[]): void {
  if (ids.length === 1) return openPanel(Panel_RetrieveTimesUI, { id: ids[0], costType: Cost_Practice });
  const points = ids.reduce((sum, id) => sum + missedPoints(id), 0);
  const cost = practiceCost(points);
  const gold = RoleMgr.ins().getGold();
  const buy = (): void => (cost > gold ? VipUtil.openGoldNotEnougthTip() : requestPractice([...ids], points));
  if (LilianRetrieveMgr.ins().getIsPopFlag()) return buy();
  const msg = SN.GS('lilian_guanzhi_retrieve_cost_gold_tip').replace('GOLD', String(cost)).replace('EXP', String(points));
  confirm({ msg, confirmFunc: buy, noTipFunc: (ticked) => LilianRetrieveMgr.ins().setIsPopFlag(ticked) });
}
