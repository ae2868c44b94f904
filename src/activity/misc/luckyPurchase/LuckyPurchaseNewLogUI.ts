/*
 * Fills a popup list with the purchase records that the server returns, then one closing row about
 * the greatest prize. The list is bound while it is still empty and the request follows; its reply
 * replaces all rows at once, and each row turns its record into markup through toText. The
 * purchases come straight from the reply, but the winner is read from LuckyPurchaseNewMgr, where
 * the message handler stores it.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/dateTexts';
import { fillMarkup } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import type { Messages } from '../../../ids/messages';
import { NetMsg_LUCKYPURCHASENEW_Log } from '../../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { LuckyPurchaseNewMgr } from './LuckyPurchaseNewMgr';

type Log = Messages['WonderfulLuckyBuyLinkRes'];
type Purchase = Log['logs'][number];
/** What a player has bought, or who has won the greatest prize. */
type LogRow = { logId: 0; log: Purchase } | { logId: 1; log: Log['LuckBuyBigAwardLog'] | undefined };

/** Who has bought, and last the winner of the greatest prize. */
export class LuckyPurchaseNewLogUI extends PanelUILayer {
  readonly pskinName = 'luckyPurchaseNewLogUISkin';
  declare bgComp: BgComp;
  declare logScroller: Scroller;
  private readonly rows = new ArrayCollection<LogRow>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.logScroller, { dp: this.rows, ir: LuckyPurchaseNewLogItem, irsn: 'lpn_logitem', layout });
    // The winner is not taken from this reply but from the manager, so the handler's callback for
    // the same message has to store it before this one runs.
    this.requestMsg(NetMsg_LUCKYPURCHASENEW_Log, undefined, ({ logs }) => {
      const purchases = logs.map((log): LogRow => ({ logId: 0, log }));
      // The closing row is added even without a winner: for logs of [] the list still holds one
      // row, with logId 1.
      this.rows.source = [...purchases, { logId: 1, log: LuckyPurchaseNewMgr.ins().getSuperBigRewardLog() }];
    });
  }
}

export class LuckyPurchaseNewLogItem extends ItemRenderer<LogRow> {
  declare descLabel: Label;
  declare timeLabel: Label;

  override dataChanged(): void {
    this.descLabel.htmlText = toText(this.data);
    this.timeLabel.text = timestampStr(NetTimer.ins().getServerTime()); // the records have no time of their own
  }
}
/**
 * logId tells the two record shapes apart. A winner without an itemDict gets the plain
 * no_super_reward text; otherwise ck is the item id that gives both the colour and the name.
 */
function toText({ logId, log }: LogRow): string {
  if (logId === 0) return fillMarkup(SN.GS('lucky_purchase_new_log'), [log.roleName, log.personalTotalBuyCount, log.personTotalIntergral]);
  if (!log?.itemDict) return SN.GS('no_super_reward');
  const itemId = log.itemDict.ck;
  const words = [log.name, BagCfg.ins().getItemQualityColorLCBGStr(itemId), BagCfg.ins().getItemName(itemId)];
  return fillMarkup(SN.GS('lucky_purchase_big_reward_log'), words);
}
