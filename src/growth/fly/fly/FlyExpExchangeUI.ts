/*
 * Lists the ways to gain experience of the ascension and carries out the one that is tapped. The
 * panel keeps only row ids, and each row reads prices, held items and times left from the config
 * and managers when it draws. A tap checks the same values afresh, sends the request, and shows a
 * message in the reply callback.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillWords } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { NetMsg_BAG_onItemChange, NetMsg_FLY_FeishengConvert, NetMsg_FLY_onFeishengInfoNty } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { RoleMgr } from '../../../role/RoleMgr';
import { hasGold } from '../../../shop/pay';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';

/** The exchange that takes the role's experience. */
const BY_ROLE_EXP = 1;

/**
 * The role experience row counts as holding nothing, so a tap on it can't be taken for the use of
 * an item, although its icon also comes from an item id.
 */
const heldOf = (id: number): number => (id === BY_ROLE_EXP ? 0 : BagMgr.ins().getItemCountByItemId(FlyCfg.ins().getExchangeItemId(id)));
/**
 * With 5 times in the table and 2 made, 3 are left.
 */
const leftOf = (id: number): number => FlyCfg.ins().getExchangeTimes(id) - FlyMgr.ins().getExchangeTimes(id);

/** One way to more experience of the ascension: the role's own experience, an item, or gold while the bag has none of the item. */
export class FaxiangBattleSelItem_IR extends PanelRow<number> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare timesLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  declare exchangeBtn: Button;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.exchangeBtn, () => this.exchange(), false);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(FlyCfg.ins().getExchangeItemId(this.data)));
  }
  override dataChanged(): void {
    const { data: id } = this;
    const cfg = FlyCfg.ins();
    this.timesLabel.text = fillWords(SN.GS('flyup_exp_exchange_times'), { TIMES: leftOf(id) });
    this.descLabel.htmlText = fillWords(SN.GS('flyup_add_exp'), { EXP: cfg.getExchangeExp(id) });
    show(id !== BY_ROLE_EXP, this.costImg, this.costLabel);
    if (id === BY_ROLE_EXP) this.showRoleExp();
    else this.showItem(cfg.getExchangeItemId(id), heldOf(id));
    UIUtil.initRewardItem1(this.itemComp, cfg.getExchangeItemId(id), 1);
    show(false, this.itemComp.nameLabel);
  }
  private showRoleExp(): void {
    const count = UIUtil.getValueStr(FlyCfg.ins().getExchangeCount(BY_ROLE_EXP));
    this.nameLabel.htmlText = fillWords(SN.GS('flyup_exp_exchange_cost'), { COUNT: count });
    this.exchangeBtn.label = SN.GS('n_btntxt_duihuan');
    // Needed when this row drew a held item before, since showItem hides the label then.
    show(true, this.timesLabel);
    show(DotMgr.ins().isDotActive(Badge.FlyExchangeVisit), this.dotImg);
  }
  private showItem(itemId: number, held: number): void {
    this.nameLabel.htmlText = UIUtil.getNameTextFlowByQuality(BagCfg.ins().getItemName(itemId), BagCfg.ins().getItemQuality(itemId));
    // With 3 held the row shows the item's icon and "x3". With none held and a price of 50 it
    // shows the other icon and "50", and a price of 0 leaves the text empty.
    this.costImg.source = held ? BagCfg.ins().getMoneyIconUrl(itemId) : '02yuanbao';
    this.costLabel.text = held ? `x${held}` : String(FlyCfg.ins().getExchangeCost(this.data) || '');
    this.exchangeBtn.label = SN.GS(held ? 'n_btntxt_use' : 'n_btntxt_duihuan');
    tapMeans(this.exchangeBtn, itemId, held > 0);
    show(!held, this.timesLabel);
    show(!!held, this.dotImg);
  }

  /**
   * A held item is used at once, with no check of price or times. Otherwise the cost is checked
   * before the times, so a player short of both hears about the cost.
   */
  private exchange(): void {
    const id = this.data;
    const held = heldOf(id);
    if (held) return this.useItem(id, held);
    if (id === BY_ROLE_EXP ? !this.hasRoleExp() : !this.hasGold(id)) return;
    if (leftOf(id) <= 0) return SN.AMTK('flyup_exp_exchange_times_not_enough');
    // The bag is read again when the callback runs, and the message is left out if it holds the
    // item by then.
    this.send(id, () => {
      if (!heldOf(id)) tell('flyup_exp_exchange_success', id);
    });
  }
  private useItem(id: number, held: number): void {
    this.send(id, () => {
      // held is the count from before the request: from 2 the button still means use, from 1 it no
      // longer does.
      tapMeans(this.exchangeBtn, FlyCfg.ins().getExchangeItemId(id), held > 1); // the bag may be told later
      tell('flyup_exp_use_item', id);
    });
  }
  /** After the last item the same request would take gold, so it waits for the answer. */
  private send(id: number, done: () => void): void {
    this.requestOnce(NetMsg_FLY_FeishengConvert, { type: id }, done);
  }
  /**
   * The first tap retires the badge for good, even if the experience turns out to be too little.
   * The dot is hidden directly, without waiting for a redraw. A need of 0 is refused like a
   * shortage.
   */
  private hasRoleExp(): boolean {
    if (DotMgr.ins().isDotActive(Badge.FlyExchangeVisit)) DotMgr.ins().closeDotForever(Badge.FlyExchangeVisit);
    show(false, this.dotImg);
    const need = FlyCfg.ins().getExchangeCount(BY_ROLE_EXP);
    if (need && RoleMgr.ins().getExp() >= need) return true;
    SN.AMTK('flyup_role_exp_not_enough');
    return false;
  }
  private hasGold(id: number): boolean {
    // This calls the imported hasGold, not the method. A price of 0, which marks an exchange that
    // is not sold, goes in as undefined.
    if (hasGold(FlyCfg.ins().getExchangeCost(id) || undefined)) return true;
    VipUtil.openGoldNotEnougthTip();
    return false;
  }
}

/**
 * For an exchange that gives 200 at a price of 50, EXP becomes 200 and COST becomes 50 followed by
 * the word for gold. The role's own row takes its amount from the count column instead.
 */
function tell(key: string, id: number): void {
  const cfg = FlyCfg.ins();
  const cost = id === BY_ROLE_EXP ? UIUtil.getValueStr(cfg.getExchangeCount(id)) + SN.GS('exp') : cfg.getExchangeCost(id) + SN.GS('gold');
  SN.AMT(fillWords(SN.GS(key), { EXP: cfg.getExchangeExp(id), COST: cost }));
}

/** What can be turned into experience of the ascension. */
export class FlyExpExchangeUI extends PanelUILayer {
  readonly pskinName = 'flyExpExchangeUISkin';
  /**
   * A change in any of the three can alter a row: exchanges made set the times left, and the bag
   * decides between use and purchase.
   */
  protected override readonly redrawsOn = [NetMsg_FLY_FeishengConvert, NetMsg_FLY_onFeishengInfoNty, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare exchangeScroller: Scroller;
  private readonly rows = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 6 });
    this.bindList(this.exchangeScroller, { dp: this.rows, ir: FaxiangBattleSelItem_IR, irsn: 'fly_exp_exchangeitem', layout });
  }
  protected override refresh(): void {
    this.rows.replaceAll(FlyCfg.ins().getExchangeIds());
  }
}
