/*
 * Trades a bag item for rewards, one row per record of TjhlExchangeCfg. The page passes record
 * ids; TjhlExchangeItem1_IR looks up price, rest and rewards by that id at each redraw and lays
 * the rewards out as a strip of TjhlExchangeItem2_IR. The exchange notice redraws the list, and so
 * does a change in the bag of the item paid with.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { show, write } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { Activity_BgTjhlExchange } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onExchangeNty, NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import { type Button, type CheckBox, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { ActivityListTab } from '../../base/ActivityListTab';
import { TjhlActivityMgr } from './TjhlActivityMgr';
import { canExchange, exchangesLeft } from './tjhlLines';
import { TjhlExchangeCfg } from './tjhlTables';

/** The number that stands for no limit. */
const ENDLESS = 999;

/**
 * `reward` holds the item id first and the count second; `isLast` marks the entry that gets no
 * plus sign.
 */
interface Part {
  reward: readonly number[];
  isLast: boolean;
}
/** One of several things, and the plus sign before the next. */
export class TjhlExchangeItem2_IR extends ItemRenderer<Part> {
  declare rewardItem: ItemCell;
  declare addImg: Image;

  protected override onUIComplete(): void {
    // Reads the data at the tap, so the tip fits the reward shown now even if the renderer has
    // been given another.
    this.rewardItem.iconImg.aett(() => loadCommonItemTip(this.data.reward[0]!));
  }
  override dataChanged(): void {
    const { reward, isLast } = this.data;
    initRewardItem1(this.rewardItem, reward[0]!, reward[1]!);
    this.addImg.visible = !isLast;
  }
}

/** A price, and what it brings; the record is the row's id. */
export class TjhlExchangeItem1_IR extends PanelRow<number> {
  declare needItem: ItemCell;
  declare rewardScroller: Scroller;
  /** How often one can still exchange. */
  declare leftLabel: Label;
  declare exchangeBtn: Button;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  /**
   * Uses only the first needed item, as item id and amount; a record without one gives 0 for both.
   */
  private get price(): readonly number[] {
    return TjhlExchangeCfg.ins().getNeedItems(this.data)[0] ?? [0, 0];
  }
  protected override onUIComplete(): void {
    this.bindTap(this.exchangeBtn, () => this.exchange());
    this.needItem.iconImg.aett(() => loadCommonItemTip(this.price[0]!));
  }
  private exchange(): void {
    // Checked again at the tap, because the button stays visible while the player has too little.
    // The success message waits for the request's callback.
    if (!canExchange(this.data)) return SN.AMTK('tjhl_exchange_not_enough');
    this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_BgTjhlExchange, cfgId: this.data }, () => SN.AMTK('tjhl_exchange_success'));
  }
  override dataChanged(): void {
    const id = this.data;
    const left = exchangesLeft(this.data);
    const isCovered = canExchange(this.data);
    const [itemId, need] = this.price;
    initRewardItem1(this.needItem, itemId!, need!);
    // Replaces the plain count set by initRewardItem1 with owned and needed: 3 in the bag at a
    // price of 5 reads 3/5.
    write(this.needItem.cntLabel, `${BagMgr.ins().getItemCountByItemId(itemId!)}/${need}`);
    this.needItem.cntLabel.textColor = isCovered ? GREEN_COLOR1 : RED_COLOR1;
    // An endless record differs only in this text; colour, button and badge still go by `left`.
    const endless = TjhlExchangeCfg.ins().getExchangeCnt(id) === ENDLESS;
    this.leftLabel.text = endless ? SN.GS('n_wuxian') : String(left);
    this.leftLabel.textColor = left > 0 ? GREEN_COLOR1 : RED_COLOR1;
    // The button and the mark for used-up exchanges exclude each other: `left` above 0 shows the
    // first, 0 or less the second. The badge also needs the price to be covered.
    show(left > 0, this.exchangeBtn);
    show(left > 0 && isCovered, this.dotImg);
    show(left <= 0, this.hasDrawImg);
    const rewards = TjhlExchangeCfg.ins().getReward(id);
    // Of three rewards, those at index 0 and 1 get a plus sign and the one at index 2 does not.
    const parts = rewards.map((reward, i) => ({ reward, isLast: i === rewards.length - 1 }));
    rewardStrip(this.rewardScroller, parts, { irsn: 'resource/custom_skins/item/tjhl_exchange_item02.exml', ir: TjhlExchangeItem2_IR });
  }
}

/** One kind of item, exchanged for others. */
export class SubTjhlExchangeUI extends ActivityListTab<number> {
  /** Ticked by players who want no badge for the exchange. */
  declare hideDotCheck: CheckBox;
  protected readonly activityId = Activity_BgTjhlExchange;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onExchangeNty];

  protected override getSkinName(): string {
    return 'subTjhlExchangeUISkin';
  }
  protected getItemIR(): new () => TjhlExchangeItem1_IR {
    return TjhlExchangeItem1_IR;
  }
  protected getItemSkinName(): string {
    return 'tjhl_exchange_item01';
  }
  protected getRows(): number[] {
    return TjhlExchangeCfg.ins().getIds();
  }
  protected override initCommon(): void {
    super.initCommon();
    // The stored flag is filled in before the listener is attached, so doing so cannot be saved
    // back as a player's change.
    this.hideDotCheck.selected = TjhlActivityMgr.ins().getHideDotFlag();
    this.hideDotCheck.on(Ev_Change, () => TjhlActivityMgr.ins().setHideDotFlag(this.hideDotCheck.selected));
  }
  /** Redraws with the item that all rows cost. */
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, ({ itemId }) => {
      const [first] = this.getRows();
      // The first row's price speaks for the whole list, so a record priced in another item would
      // not be redrawn by this when that item changes. An empty list has no first row and ignores
      // the message.
      if (first !== undefined && itemId === TjhlExchangeCfg.ins().getNeedItems(first)[0]?.[0]) this.refreshRewardScroller();
    });
  }
}
