/*
 * Shows what a worn neidan gives at its present and next level or stage, and asks the server to
 * raise it. `refreshGrp` draws from the `neidan` getter, and the two buttons read that getter
 * again when tapped, so they act on the current state and not on the drawn one. The config
 * supplies ranges, prices and attributes; the subclass supplies the neidan, the words for its
 * stage and the two messages.
 */
import { TabHubUI } from '../../app/TabHubUI';
import { SN } from '../../boot/SN';
import type { Price } from '../../common/growth/Line';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import { setGrey } from '../../common/uiTouch';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import type { Neidan, NeidanBaseCfg } from './NeidanBaseCfg';
import { canRaiseLv, canRaiseStage } from './neidanSteps';
import { attrLines, fillLines, showPrice } from './neidanTexts';

/** Raises the neidan that a pet wears: a tab for its level and one for its stage, each with what it gives now and next. */
export abstract class NeidanRaiseUI<Data> extends TabHubUI<Data> {
  declare lvTabBtn: Button;
  declare stageTabBtn: Button;
  declare upgradeGrp: Group;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare upgradeCostGrp: Group;
  declare upgradeCostImgList: Parts<Image>;
  declare upgradeCostLabelList: Parts<Label>;
  declare upgradeBtn: Button;
  declare upGrp: Group;
  declare upLabelList: Parts<Label>;
  declare nextUpLabelList: Parts<Label>;
  declare upCostGrp: Group;
  declare upCostImgList: Parts<Image>;
  declare upCostLabelList: Parts<Label>;
  declare upBtn: Button;

  protected abstract readonly cfg: NeidanBaseCfg;
  /** The one that is shown; nothing where none is worn. */
  protected abstract get neidan(): Neidan | undefined;
  /** What its stage gives, as markup. */
  protected abstract stageLines(neidan: Neidan): readonly string[];
  /**
   * Called once the range and the price have been checked, so an implementation has just to send
   * the message.
   */
  protected abstract sendUpgrade(): void;
  protected abstract sendUp(): void;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.upgradeBtn, () => this.upgrade());
    this.bindTap(this.upBtn, () => this.up());
    // Both tabs get their dot image here, before `refreshGrp` switches it on or off.
    for (const button of [this.lvTabBtn, this.stageTabBtn]) this.addDotImg(button);
  }
  /**
   * The base class goes first, because `refreshGrp` reads `tabType` to decide which group is seen.
   */
  override selTab(tabType: number): void {
    super.selTab(tabType);
    this.refreshGrp();
  }

  /**
   * Without a neidan both groups are hidden, both dots go out and the labels keep their old
   * contents unseen. With one, both groups are filled whichever tab is open.
   */
  protected refreshGrp(): void {
    const { neidan, cfg, tabs } = this;
    // The first tab is the one for levels; any other id counts as the tab for stages.
    const isLvTab = this.tabType === tabs[0].id;
    show(!!neidan && isLvTab, this.upgradeGrp);
    // A neidan that can't be staged leaves the stage tab without its group.
    show(!!neidan && !isLvTab && cfg.isStageable(neidan.itemId), this.upGrp);
    this.switchDotImg(this.lvTabBtn, !!neidan && canRaiseLv(cfg, neidan));
    this.switchDotImg(this.stageTabBtn, !!neidan && canRaiseStage(cfg, neidan));
    if (!neidan) return;
    this.refreshUpgradeGrp(neidan);
    this.refreshUpGrp(neidan);
  }
  /**
   * Compares the present level with the next. At level 4 of a range from 1 to 10, the left side
   * shows the attributes at 4 and the right side those at 5; at level 10 the right side holds just
   * the words for the top level.
   */
  private refreshUpgradeGrp(neidan: Neidan): void {
    const { cfg } = this;
    const [min, max] = cfg.lvRange(neidan.itemId);
    // The top level has no price, and the empty list hides the cost group below.
    const price = neidan.lv < max ? cfg.lvPrice(neidan) : [];
    // Asks the config about a copy that is one level higher; the worn neidan itself stays as it
    // is.
    const next = neidan.lv < max ? attrLines(cfg.attrsOf({ ...neidan, lv: neidan.lv + 1 })) : [SN.GS('aux_skill_maxlv')];
    // Below the lowest level of the table the neidan gives nothing yet, so the present side stays
    // empty.
    fillLines(this.attrLabelList, neidan.lv < min ? [] : attrLines(cfg.attrsOf(neidan)));
    fillLines(this.nextAttrLabelList, next);
    show(price.length > 0, this.upgradeCostGrp);
    setGrey(this.upgradeBtn, neidan.lv >= max);
    showPrice(this.upgradeCostImgList, this.upgradeCostLabelList, price);
  }
  /**
   * The same comparison for stages, except that the words come from `stageLines` of the subclass.
   */
  private refreshUpGrp(neidan: Neidan): void {
    const { cfg } = this;
    const [min, max] = cfg.stageRange(neidan.itemId);
    const price = neidan.stage < max ? cfg.stagePrice(neidan) : [];
    const next = neidan.stage < max ? this.stageLines({ ...neidan, stage: neidan.stage + 1 }) : [SN.GS('pet_neidan_max_stage')];
    fillLines(this.upLabelList, neidan.stage < min ? [] : this.stageLines(neidan));
    fillLines(this.nextUpLabelList, next);
    show(price.length > 0, this.upCostGrp);
    setGrey(this.upBtn, neidan.stage >= max);
    showPrice(this.upCostImgList, this.upCostLabelList, price);
  }

  private upgrade(): void {
    const { neidan, cfg } = this;
    if (!neidan) return;
    if (neidan.lv >= cfg.lvRange(neidan.itemId)[1]) return SN.AMTK('aux_skill_maxlv');
    const price = cfg.lvPrice(neidan);
    // An empty price below the top level sends nothing. `up` differs here: it accepts an empty
    // price as free.
    if (price.length && this.holds(price)) this.sendUpgrade();
  }
  /** Raises the stage. Some stages cost nothing. */
  private up(): void {
    const { neidan, cfg } = this;
    if (!neidan) return;
    if (neidan.stage >= cfg.stageRange(neidan.itemId)[1]) return SN.AMTK('pet_neidan_max_stage');
    if (this.holds(cfg.stagePrice(neidan))) this.sendUp();
  }
  /** Whether the price is there; else the player is led to the first item that is missing. */
  protected holds(price: Price): boolean {
    // How many are lacking: with 30 needed and 12 in the bag it gives 18, and zero or less means
    // there are enough.
    const missing = ([itemId, need]: Price[number]): number => need - BagMgr.ins().getItemCountByItemId(itemId);
    const short = price.find((cost) => missing(cost) > 0);
    // Opens the source for the missing amount, not for the whole price. An empty price has nothing
    // short, so the result is true.
    if (short) ShopUtil.openItemSrcOrBuyUI(short[0], missing(short));
    return !short;
  }
}
