/*
 * Raises the selected ring step by step, and swaps the upgrade controls for the break controls
 * once all active rings have reached the level that the resonance asks for. Levels, exp and
 * resonance come from LingjieMgr, prices and limits from LingjieCfg, and refresh redraws
 * everything from both. selIndex ties the parts together: the price, the checks in mayRaise and
 * the request in send all read it anew. A step therefore goes to whichever ring is selected when
 * it is sent.
 */
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillWords } from '../../../common/fillMarkup';
import { attrLine } from '../../../common/growth/attrLines';
import { canRaise } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepPanel } from '../../../common/growth/StepPanel';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { centerBitmapLabelAndImg } from '../../../common/uiCenter';
import { percentStr, setFcComp } from '../../../common/uiFormat';
import { shownWidth } from '../../../common/uiLayout';
import { maxProgress } from '../../../common/uiStars';
import { fontTag } from '../../../common/uiRichText';
import * as Attr from '../../../ids/attrTypes';
import { Cost_ItemOnly } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import { Panel_CoinNotEnough } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { BitmapLabel, Button, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { LingjieCfg } from './LingjieCfg';
import { LingjieMgr } from './LingjieMgr';
import type { LingjieSlotCell } from './LingjieSlotCell';
import { breakPrice, canBreakGongming, makeLine } from './lines';
import { GREEN } from './values';

const plus = { sep: '+', colour: GREEN };

/** Makes the rings (dazao) step by step; what all of them have reached raises their resonance (gongming). */
export class LingjieMakeUI extends StepPanel<{ lingjieId?: number } | void> {
  readonly pskinName = 'lingjieMakeUISkin';
  /**
   * The first three bring new rings, levels and resonance; the last two change what the player can
   * pay, and with it the lit slots and the prices.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_LINGJIE_onLingjieStatusNty,
    Net.NetMsg_LINGJIE_onLingjieMingkeNty,
    Net.NetMsg_LINGJIE_onLingjieMingkeGongmingNty,
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_PLAYER_onCoinChange,
  ];
  declare bgComp: BgComp;
  declare lingjieCompList: Parts<LingjieSlotCell, 4>;
  declare fcComp: FcCell;
  declare gongmingLvLabel: BitmapLabel;
  declare chongImg: Image;
  declare gongmingTipLabel: Label;
  declare nameLabel: Label;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare hunCritTopLimitLabel: Label;
  declare hunCritLabel: Label;
  declare hunCritDefLabel: Label;
  declare nextHunCritTopLimitLabel: Label;
  declare nextHunCritLabel: Label;
  declare nextHunCritDefLabel: Label;
  declare upgradeGrp: Group;
  declare expBar: ProgressBar;
  declare upgradeItemImg: Image;
  declare upgradeItemCostLabel: Label;
  declare upgradeCoinCostLabel: Label;
  declare breakGrp: Group;
  declare breakItemImg: Image;
  declare breakItemCostLabel: Label;
  declare breakBtn: Button;
  protected override readonly descKey = 'lingjie_make_desc';
  protected override readonly descSound = Sound_BtnTap;
  protected readonly line = makeLine;
  protected override readonly buying = { backToBound: 'never' } as const;
  /** Id of the selected ring. */
  private selIndex = this.data?.lingjieId || 1;

  protected get lineId(): number {
    return this.selIndex;
  }
  /**
   * Names only the item part of the price; the coin label is filled and hidden in refreshUpgrade.
   */
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeItemCostLabel, img: this.upgradeItemImg };
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    // Ring ids start at 1 and places at 0, so the first cell selects ring 1 and the fourth ring 4.
    this.lingjieCompList.forEach((comp, i) => this.bindTap(comp, () => this.selectRing(i + 1), false));
    this.bindTap(this.breakBtn, () => this.breakGongming());
    this.addDotImg(this.breakBtn);
  }
  /** A run raises what it was begun for. */
  private selectRing(id: number): void {
    if (id === this.selIndex) return;
    // Stops before selIndex changes, because send reads selIndex for each step and a run still
    // going would spend its items on the newly selected ring.
    this.steps.auto.stop();
    this.selIndex = id;
    this.refresh();
  }

  protected override refresh(): void {
    this.lingjieCompList.forEach((comp, i) => this.showSlot(comp, i + 1));
    this.refreshGongming();
    setFcComp(this.fcComp, LingjieMgr.ins().getLingjieMakeTotalFc());
    this.refreshRing();
    this.refreshHunCrit();
    // Exactly one of the two groups is visible, and only that one is refreshed. The break shows as
    // soon as no active ring may rise further under the present resonance.
    const isBreak = LingjieMgr.ins().canLingjieMakeBreak();
    show(isBreak, this.breakGrp);
    show(!isBreak, this.upgradeGrp);
    if (isBreak) this.refreshBreak();
    else this.refreshUpgrade();
  }
  /** Shows a ring. While a break is due every ring is lit. */
  private showSlot(comp: LingjieSlotCell, id: number): void {
    // A break concerns all rings together, so then one answer lights every slot or none; otherwise
    // each ring is judged by its own next step.
    const lit = LingjieMgr.ins().canLingjieMakeBreak() ? canBreakGongming() : canRaise(makeLine, id);
    comp.showRing(id, { lv: LingjieMgr.ins().getLingjieMakeLv(id) + SN.GS('ji'), lit, sel: id === this.selIndex });
  }
  private refreshGongming(): void {
    const cfg = LingjieCfg.ins();
    const lv = LingjieMgr.ins().getGongmingLv();
    this.gongmingLvLabel.text = String(lv);
    // Has to follow the new text, since the centring uses the width of the label as it is now
    // shown.
    centerBitmapLabelAndImg(this.gongmingLvLabel, this.chongImg, shownWidth(this.gongmingLvLabel));
    const need = fontTag(GREEN, cfg.getGongmingNeedLv(lv) + SN.GS('ji'));
    const isTop = lv >= cfg.getGongmingMaxLv();
    this.gongmingTipLabel.htmlText = isTop ? SN.GS('aux_skill_maxlv') : SN.GS('lingjie_make_lv_tip1') + need + SN.GS('lingjie_make_lv_tip2');
  }
  private refreshRing(): void {
    const mgr = LingjieMgr.ins();
    const id = this.selIndex;
    this.nameLabel.text = LingjieCfg.ins().getName(id);
    this.hpLabel.htmlText = attrLine([Attr.AttrType_Hp, mgr.getMakeHp(id)], plus);
    this.atkLabel.htmlText = attrLine([Attr.AttrType_Atk, mgr.getMakeAtk(id)], plus);
    this.defLabel.htmlText = attrLine([Attr.AttrType_Defense, mgr.getMakeDef(id)], plus);
  }
  private refreshHunCrit(): void {
    const cfg = LingjieCfg.ins();
    const lv = LingjieMgr.ins().getGongmingLv();
    // Builds the three texts of one resonance level, in the order of the label arrays below. A
    // top_limit of 500 in the table arrives here as the fraction 0.05, which percentStr formats.
    const lines = (of: number, word: string): string[] => [
      `${SN.GS(word)}${fontTag(GREEN, `+${percentStr(cfg.getHunCritTopLimit(of))}`)}`,
      attrLine([Attr.AttrType_HunCrit, cfg.getHunCrit(of)], plus),
      attrLine([Attr.AttrType_HunCritDef, cfg.getHunCritDef(of)], plus),
    ];
    const isTop = lv >= cfg.getGongmingMaxLv();
    // The last level has no successor to look up. The two empty strings clear the labels that
    // would otherwise keep the values of an earlier level.
    const next = isTop ? [SN.GS('aux_skill_maxlv'), '', ''] : lines(lv + 1, 'lingjie_next_huncrit_top_limit');
    const labels = [this.hunCritTopLimitLabel, this.hunCritLabel, this.hunCritDefLabel];
    const nextLabels = [this.nextHunCritTopLimitLabel, this.nextHunCritLabel, this.nextHunCritDefLabel];
    lines(lv, 'lingjie_huncrit_top_limit').forEach((text, i) => (labels[i]!.htmlText = text));
    next.forEach((text, i) => (nextLabels[i]!.htmlText = text));
  }
  private refreshUpgrade(): void {
    const cfg = LingjieCfg.ins();
    const id = this.selIndex;
    const lv = LingjieMgr.ins().getLingjieMakeLv(this.selIndex);
    const coin = cfg.getMakeCoinCost(id, lv);
    this.expBar.maximum = cfg.getMakeExp(id, lv);
    this.expBar.value = LingjieMgr.ins().getLingjieMakeExp(id);
    // At the top level the bar has nothing left to fill, so it is drawn by maxProgress instead of
    // by the exp set above.
    maxProgress(this.expBar, lv >= cfg.getMakeMaxLv(id));
    this.upgradeCoinCostLabel.text = String(coin);
    show(coin > 0, this.upgradeCoinCostLabel);
    this.refreshCost();
  }
  /** A ring that waits for the others tells its price all the same. */
  protected override refreshCost(): void {
    // Runs first, so that showEnd has the last word on what is visible.
    super.refreshCost();
    const cfg = LingjieCfg.ins();
    const lv = LingjieMgr.ins().getLingjieMakeLv(this.selIndex);
    const { label, img } = this.costParts;
    // A level without an item cost in the table counts as the end too, as getMakeItemCost then
    // gives 0. A ring held back only by the resonance meets neither condition and keeps its price
    // and buttons.
    const isEnd = lv >= cfg.getMakeMaxLv(this.selIndex) || !cfg.getMakeItemCost(this.selIndex, lv);
    showEnd(isEnd, [label, img, this.costGrp], [this.upgradeBtn, this.autoUpgradeBtn]);
  }
  private refreshBreak(): void {
    // The pair is the item and the number needed; breakGongming reads the same pair, so the price
    // shown and the price checked agree.
    const [itemId, need] = breakPrice();
    this.breakItemImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.breakItemCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.switchDotImg(this.breakBtn, canBreakGongming());
  }

  private breakGongming(): void {
    const [itemId, need] = breakPrice();
    // How many are still lacking: with 10 needed and 7 held it is 3, and the shop is opened for
    // those 3. Zero or less means that the player has enough.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // The checks go from the final obstacle to the curable one: at the top level nobody is sent to
    // buy items. A price of 0 below the top sends nothing and says nothing.
    if (LingjieMgr.ins().getGongmingLv() >= LingjieCfg.ins().getGongmingMaxLv()) SN.AMTK('aux_skill_maxlv');
    else if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else if (need > 0) this.requestOnce(Net.NetMsg_LINGJIE_MakeBreak, { costType: Cost_ItemOnly }, () => this.refresh());
  }
  /**
   * Decides whether a step may be sent and tells the player the first reason against it. The order
   * matters: canLingjieMakeUpgrade is false for an inactive ring as well, so that case has to be
   * caught before the message about the limit. For example, a ring at level 10 under a resonance
   * that needs level 10 is refused with LV 10 until the break. Coins are checked here, the items
   * are not.
   */
  protected override mayRaise(): boolean {
    const cfg = LingjieCfg.ins();
    const mgr = LingjieMgr.ins();
    const id = this.selIndex;
    const lv = mgr.getLingjieMakeLv(id);
    if (!mgr.isLingjieActive(id)) SN.AMTK('lingjie_make_active_tip');
    else if (lv >= cfg.getMakeMaxLv(id)) SN.AMTK('aux_skill_maxlv');
    else if (!mgr.canLingjieMakeUpgrade(id)) SN.AMT(fillWords(SN.GS('lingjie_make_limit_tip'), { LV: lv }));
    else if (cfg.getMakeCoinCost(id, lv) > RoleMgr.ins().getCoin()) openPanel(Panel_CoinNotEnough);
    else return true;
    return false;
  }
  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    // The reply itself is not passed on: new levels reach LingjieMgr by push, so the panel is
    // redrawn from there and the caller receives a plain success.
    const done = (): void => {
      this.refresh();
      replied({ status: true });
    };
    // How the step is paid comes from the payment's kind, which is why the first parameter goes
    // unread.
    this.requestMsg(Net.NetMsg_LINGJIE_MakeUp, { id: this.selIndex, costType: this.steps.payment.kind }, done, refused);
  }
}
