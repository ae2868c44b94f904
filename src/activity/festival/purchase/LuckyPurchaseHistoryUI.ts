/*
 * Asks the server for the finished sales and lists one row for each, with the winner or a note
 * that there was none. The panel adds a prize to every log entry before handing it to the list,
 * and the row renderer turns that entry into text, date and a reward strip.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { timestampStr } from '../../../common/dateTexts';
import { fillMarkup } from '../../../common/fillMarkup';
import { type RewardEntry, RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import type { Messages } from '../../../ids/messages';
import { NetMsg_LUCKYPURCHASE_History } from '../../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { LuckyPurchaseCfg } from './LuckyPurchaseCfg';
import { LuckyPurchaseMgr } from './LuckyPurchaseMgr';

/**
 * The server's log entry with the prize added, which is undefined when no prize fits the present
 * sale.
 */
type Term = Messages['LuckypurchaseHistoryRes']['logs'][number] & { reward: RewardEntry | undefined };

/** Who won the prizes of the sales that are over. */
export class LuckyPurchaseHistoryUI extends PanelUILayer {
  readonly pskinName = 'luckyPurchaseHistoryUISkin';
  declare bgComp: BgComp;
  declare recordScr: Scroller;
  private readonly terms = new ArrayCollection<Term>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 4 });
    this.bindList(this.recordScr, { dp: this.terms, ir: LuckyPurchaseRewardRecordItem_IR, irsn: 'luckyPurchaseRewardRecord_item', layout });
    // Asked for after the list is bound; the list stays empty until the reply arrives.
    this.requestMsg(NetMsg_LUCKYPURCHASE_History, undefined, ({ logs }) => this.show(logs));
  }
  /** Lists the winners; all rows show the prize of the present sale. */
  private show(logs: Messages['LuckypurchaseHistoryRes']['logs']): void {
    const cfg = LuckyPurchaseCfg.ins();
    const id = cfg.getRandomId();
    const reward = id === undefined ? undefined : cfg.getRandomReward(id);
    // Copies each entry instead of writing the prize into the message.
    this.terms.source = logs.map((log) => ({ ...log, reward }));
  }
}

export class LuckyPurchaseRewardRecordItem_IR extends ItemRenderer<Term> {
  declare descLabel: Label;
  declare dateLabel: Label;
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    const { name, serverId, index, tick, reward } = this.data;
    // The index counts from 0, the terms from 1. Index 0 and index 3 both lead to
    // lucky_purchase_1, as the three names repeat, and index 6 has no name.
    const key = LuckyPurchaseMgr.ins().getTermStr(index + 1);
    // An empty key is kept as an empty text and not looked up.
    const term = key && SN.GS(key);
    // An entry without a name is a sale that nobody won.
    this.descLabel.htmlText = name
      ? fillMarkup(SN.GS('lucky_purchase_record'), [`${name}S.${serverId}`, term])
      : fillMarkup(SN.GS('lucky_purchase_none'), [term]);
    this.dateLabel.text = timestampStr(tick);
    // The strip is set even without a prize, since a row that is drawn again may have shown one
    // before.
    rewardStrip(this.rewardScroller, reward ? [reward] : [], { ir: RewardAuxItem_IR, irsn: 'reward_auxitem03' });
  }
}
