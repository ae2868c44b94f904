/*
 * Draws one product as a list row and pays for it on a tap. A subclass says which product the data
 * stands for, how the bonus is worded and whether this is the best buy; the rest follows from the
 * product's config and from what has been bought so far. Drawing and tapping both read the id
 * anew, so a row that is given other data needs no new binding.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import { show } from '../../common/item/cellParts';
import { askWhile } from '../../common/tip/confirm';
import type { Image, Label } from '../../platform/ui/controls';
import type { SceneNode } from '../../platform/SceneNode';
import { FuliWeekCardMgr } from '../card/FuliWeekCardMgr';
import { payTier } from '../pay';
import { RechargeCfg } from './RechargeCfg';
import { RechargeMgr } from './RechargeMgr';
import { isCommonTier, Recharge_WeekCard } from './rechargeTypes';

/** A product of the recharge panel. A tap pays, after a question if that speaks against it. */
export abstract class TierRow extends PanelRow<{ id: number }> {
  declare iconImg: Image;
  declare markImg: Image;
  declare goldLabel: Label;
  declare priceLabel: Label;
  declare firstExtraLabel: Label;
  declare giftImg: Image;
  /** The bonus comes with every purchase. */
  declare unlimitedImg: Image;
  declare rechargeBtn: SceneNode;

  protected abstract get rechargeId(): number;
  /** The rebate is highest with this one, so nobody has to think again. */
  protected abstract get isBest(): boolean;
  protected abstract bonusText(extra: number): string;

  protected override onUIComplete(): void {
    this.bindTap(this.rechargeBtn, () => this.recharge());
  }
  override dataChanged(): void {
    const cfg = RechargeCfg.ins();
    const id = this.rechargeId;
    this.iconImg.source = cfg.getIconImg(id);
    this.markImg.source = cfg.getMarkImg(id);
    this.goldLabel.text = String(cfg.getGold(id));
    this.priceLabel.text = String(cfg.getPrice(id));
    this.drawBonus(id);
  }
  private drawBonus(id: number): void {
    const cfg = RechargeCfg.ins();
    const common = isCommonTier(RechargeCfg.ins().getType(id));
    const always = cfg.isDoubleBenefit(id);
    const isNew = RechargeMgr.ins().isFirstRecharge(id);
    const extra = cfg.getFirstExtra(id);
    const bonus = always || RechargeMgr.ins().hasFirstBonus(id);
    // Tells the button what a tap buys now. When the bonus has just gone, a second tap that
    // follows quickly is held back instead of paying for less.
    tapMeans(this.rechargeBtn, id, bonus);
    this.firstExtraLabel.text = extra ? this.bonusText(extra) : '';
    show(bonus, this.firstExtraLabel);
    show(bonus && extra > 0, this.giftImg);
    show(always, this.unlimitedImg);
    // Cards keep the mark even when bought before, while ordinary gold loses it with its first
    // purchase.
    show(!always && (!common || (isNew && !RechargeMgr.ins().isAllCommonRecharge())), this.markImg);
  }

  private recharge(): void {
    const id = this.rechargeId;
    const type = RechargeCfg.ins().getType(this.rechargeId);
    if (type === Recharge_WeekCard && FuliWeekCardMgr.ins().hasWeekCard()) return SN.AMTK('recharge_already_has_mooncard');
    const isGold = isCommonTier(type);
    const pay = (): void => payTier(id);
    // A function, not a value: the rebate can end while the question is open, and then there is
    // nothing left to ask.
    const asks = (): boolean => isGold && RechargeMgr.ins().hasThreeTimesRebate();
    if (!asks() || this.isBest) return pay();
    askWhile(this, () => (asks() ? { msg: SN.GS('recharge_three_times_rebate_tip'), confirmFunc: pay } : undefined));
  }
}
