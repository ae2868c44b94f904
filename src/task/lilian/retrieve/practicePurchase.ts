/*
 * Buys missed practice points. A single activity goes to the panel for choosing times, which calls
 * requestPractice itself; several are bought whole, after a question unless the player has turned
 * it off. Both ways end in the same request, and its callback fetches the list again and tells the
 * points gained.
 */
import { NetMsgHdlr, requestOnce } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { NetMsg_LILIAN_GuanZhiPracticeFindBackData, NetMsg_LILIAN_Retrieve } from '../../../ids/netMessages';
import { openPanel } from '../../../common/openPanel';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { Panel_RetrieveTimesUI } from '../../../ids/panels';
import { payGold } from '../../../shop/pay';
import { LilianRetrieveMgr } from './LilianRetrieveMgr';
import { Cost_Practice, missedPoints, practiceCost } from './retrieveLists';

/** The panel that asked may have closed when the reply comes. */
export function requestPractice(activityId: number[], points: number, count?: number): void {
  const bought = (): void => {
    NetMsgHdlr.ins().requestMsg(NetMsg_LILIAN_GuanZhiPracticeFindBackData, undefined);
    SN.AMT(SN.GS('lilian_guanzhi_retrieve_tip').replace('EXP', String(points)));
  };
  // The count field is left out when no count is given, as when several activities are bought at
  // once.
  requestOnce(NetMsg_LILIAN_Retrieve, { activityId, ...(count && { count }) }, bought);
}

/** Buys what was missed of these activities; of a single one the player chooses how much. */
export function retrievePractice(ids: readonly number[]): void {
  if (ids.length === 1) return openPanel(Panel_RetrieveTimesUI, { id: ids[0], costType: Cost_Practice });
  askWhile(undefined, () => allPractice(ids));
}
function allPractice(ids: readonly number[]): Question | void {
  // Missed points of 20 and 30 make 50; at 2 gold a point the cost is 100.
  const points = ids.reduce((sum, id) => sum + missedPoints(id), 0);
  const cost = practiceCost(points);
  const confirmFunc = (): void => payGold(cost, () => requestPractice([...ids], points));
  // Returning no question here means the payment starts right away, though still through payGold.
  if (LilianRetrieveMgr.ins().getIsPopFlag()) return confirmFunc();
  const msg = SN.GS('lilian_guanzhi_retrieve_cost_gold_tip')
    .replace('GOLD', String(cost ?? ''))
    .replace('EXP', String(points));
  const noTipCheckStr = SN.GS('lilian_guanzhi_retrieve_no_tip'); // the tick outlasts the log-in
  return { msg, confirmFunc, noTipFunc: (ticked) => LilianRetrieveMgr.ins().setIsPopFlag(ticked), noTipCheckStr };
}
