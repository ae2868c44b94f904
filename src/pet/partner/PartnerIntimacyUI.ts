/*
 * Runs the intimacy panel: a strip of partners on top of the details, costs and buttons of the
 * chosen one. Feeding goes through StepRun, which asks upBill for the price, sends through up and
 * learns from the reply whether to go on; breaking through is a single request that uses the same
 * payment. Nothing is changed locally: replies and pushes update PartnerIntimacyMgr, and the
 * handlers here redraw from it. Details follow at once, the order of the strip after a delay.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { Bill } from '../../common/growth/payment';
import { showEnd } from '../../common/growth/showEnd';
import { showHeld } from '../../common/growth/showHeld';
import { StepRun } from '../../common/growth/StepRun';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagCfg } from '../../common/item/BagCfg';
import { held } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import { IconStrip } from '../../common/lists/IconStrip';
import { sortBy } from '../../common/lists/sortBy';
import { McCompGrp } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { linkToSources } from '../../common/source/sources';
import * as UIUtil from '../../common/UIUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import type { CompanionData } from '../../growth/aux2/CompanionCell';
import { genAuxSortOrder } from '../../growth/aux2/genAuxSortOrder';
import { AuxType_partner } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import { Panel_CoinNotEnough, Panel_PartnerDetailUI } from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, ProgressBar, Scroller } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { RoleMgr } from '../../role/RoleMgr';
import { PartnerIntimacyCfg } from './PartnerIntimacyCfg';
import { PartnerIntimacyItem_IR } from './PartnerIntimacyItem_IR';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';
import { PartnerIntimacyUtil } from './PartnerIntimacyUtil';

/** Pixels between two partners of the strip. */
const GAP = 1;
/** Milliseconds after a change until the strip is drawn anew. */
const SETTLED = 500;

/** Intimacy with partners: exp is fed until the level is full, then the player breaks through to the next one. */
export class PartnerIntimacyUI extends PanelUILayer<{ selId?: number } | void> {
  readonly pskinName = 'partnerIntimacyUISkin';
  declare bgComp?: BgComp;
  declare auxScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  /** All about the chosen partner ... */
  declare partnerGrp: Group;
  /** ... or why there is none. */
  declare noneLabel: Label;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare expBar: ProgressBar;
  declare autoBuyCheck: CheckBox;
  declare upgradeGrp: Group;
  /** The price with its caption. */
  declare upgradeCostGrp?: Group;
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  declare upgradeCoinLabel: Label;
  declare upgradeSrcLabel: Label;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  declare breakGrp: Group;
  declare breakCostImg: Image;
  declare breakCostLabel: Label;
  declare breakSrcLabel: Label;
  declare breakBtn: Button;
  declare detailBtn: Button;

  protected override readonly descKey = 'partner_intimacy_desc';
  /**
   * An id of -1 stands for nobody chosen; the methods that draw or pay stop at ids of 0 or less.
   */
  private auxIdSel = -1;
  private strip!: IconStrip<CompanionData>;
  /**
   * The pending delay before the strip is sorted again; settleSoon looks at it so as not to start
   * a second one.
   */
  private sorting?: { running: boolean };
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());
  /**
   * The callbacks read auxIdSel when they are called, not when the run starts, which is why a run
   * can follow a new choice.
   */
  private readonly steps = new StepRun({
    panel: this,
    bill: () => this.upBill(),
    send: (costType, replied) => this.up(costType, replied),
    changed: () => this.refreshUpgradeGrp(),
    useGold: true,
  });

  /**
   * Read from the manager on each use, so it is never older than the last reply.
   */
  private get lv(): number {
    return PartnerIntimacyMgr.ins().getLv(this.auxIdSel);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.figure.standIn(this.mcGrp);
    this.initStrip();
    this.initUpgradeGrp();
    this.bindTap(this.detailBtn, () => openPanel(Panel_PartnerDetailUI, { typeId: this.auxIdSel }));
  }
  private initStrip(): void {
    this.strip = new IconStrip<CompanionData>(this, {
      scroller: this.auxScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: PartnerIntimacyItem_IR,
      irsn: 'partner_item02',
      gap: GAP,
      item: (id, sel) => ({ auxType: AuxType_partner, id, sel, kind: 0 }),
      picked: (id) => this.select(id),
      lit: (id) => PartnerIntimacyUtil.isShowDot(id),
    });
    // The strip must be filled before the choice, which is looked up among its ids, and the scroll
    // comes last because it needs the chosen id.
    this.showStrip();
    // A partner asked for by the opener is taken only if it is in the strip; otherwise the first
    // one is, and -1 when the strip is empty. In that last case select returns at once, as -1 is
    // already set.
    this.select(this.strip.ids.find((id) => id === this.data?.selId) ?? this.strip.ids[0] ?? -1);
    this.strip.scrollTo(this.auxIdSel);
  }
  private showStrip(): void {
    this.strip.show(sortBy(PartnerIntimacyMgr.ins().getPartnerIds(), (id) => -genAuxSortOrder(AuxType_partner, id)));
  }
  private initUpgradeGrp(): void {
    const upItem = PartnerIntimacyUtil.getUpItemId();
    const breakItem = PartnerIntimacyUtil.getBreakItemId();
    this.upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(upItem);
    this.breakCostImg.source = BagCfg.ins().getMoneyIconUrl(breakItem);
    linkToSources(this.upgradeSrcLabel, () => upItem);
    linkToSources(this.breakSrcLabel, () => breakItem);
    this.steps.bind({ up: this.upgradeBtn, auto: this.autoUpgradeBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyCheck });
    this.bindTap(this.breakBtn, () => this.breakUp());
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn, this.breakBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    // These messages can alter levels, the set of partners or the items held, so they redraw the
    // details and the strip. Coins and shop purchases touch only what a step costs and whether it
    // is affordable, so the lighter refresh is enough for them.
    const changes = [Net.NetMsg_INTIMACY_UpIntimacy, Net.NetMsg_INTIMACY_BreakUpIntimacy, Net.NetMsg_INTIMACY_onIntimacyInfoNty];
    const others = [Net.NetMsg_AUX2_onAux2InstanceInfoNty, Net.NetMsg_AUX2_onAux2BriefInfoNty, Net.NetMsg_BAG_onItemChange];
    for (const id of [...changes, ...others]) this.addNetMsgHdlr(id, () => this.changed());
    for (const id of [Net.NetMsg_PLAYER_onCoinChange, Net.NetMsg_SHOP_onShopBuying]) this.addNetMsgHdlr(id, () => this.refreshUpgradeGrp());
  }

  /** A run goes on with the new choice. */
  private select(partnerId: number): void {
    if (partnerId === this.auxIdSel) return;
    // The strip and the panel each hold the chosen id; both are set together, before refresh draws
    // from it.
    this.auxIdSel = this.strip.selected = partnerId;
    this.refresh();
  }
  private changed(): void {
    this.refresh();
    // The cells are redrawn in their present order now, and sorted only once settleSoon runs out.
    this.strip.redraw();
    this.settleSoon();
  }
  /** Coin counts for the badges of the strip too. */
  protected override onDotsChanged(): void {
    this.settleSoon();
  }
  private settleSoon(): void {
    // A running delay is not restarted, so a burst leads to one sort: changes at 0, 200 and 400
    // milliseconds are all covered by the one at 500.
    if (!this.sorting?.running) this.sorting = this.after(SETTLED, () => this.settle());
  }
  private settle(): void {
    this.showStrip();
    // A partner may reach the needed level while the panel is open and empty; then the first of
    // the strip is chosen. An existing choice is left alone.
    if (this.auxIdSel < 0) this.select(this.strip.ids[0] ?? -1);
  }

  protected override refresh(): void {
    const { auxIdSel: id } = this;
    show(id > 0, this.partnerGrp);
    show(id <= 0, this.noneLabel);
    this.noneLabel.text = SN.GS('partner_intimacy_lv_limit').replace('PARAM1', String(GlobalUtil.ins().getValue('partner_intimacy_open_lv')));
    // Without a partner there is no level to read costs for, so only the note with the needed
    // level is set.
    if (id <= 0) return;
    this.refreshPartner();
    this.refreshUpgradeGrp();
  }
  private refreshPartner(): void {
    const { auxIdSel: id, lv } = this;
    const mgr = PartnerIntimacyMgr.ins();
    this.figure.refresh({ [AuxType_partner]: id });
    this.nameLabel.text = Aux2Mgr.ins().getMgr(AuxType_partner).getName(id);
    UIUtil.initAuxColourItemName(this.nameLabel, id, AuxType_partner, true);
    this.lvLabel.text = String(lv);
    UIUtil.setFcComp(this.fcComp, PartnerIntimacyUtil.calOneFc(id));
    const attrs = [mgr.getHp(id), mgr.getAtk(id), mgr.getDef(id)];
    // Fractions are cut off for display, so 12.9 reads "+12"; the power above is worked out from
    // the uncut values.
    [this.hpLabel, this.atkLabel, this.defLabel].forEach((label, i) => (label.text = `+${Math.floor(attrs[i])}`));
  }
  private refreshUpgradeGrp(): void {
    const { auxIdSel: id, lv, steps } = this;
    const cfg = PartnerIntimacyCfg.ins();
    if (id <= 0) return;
    // Top and full together choose the view. With a top level of 10, level 9 with full exp shows
    // the break, level 10 with exp left to fill still shows feeding, and level 10 with full exp
    // shows the end state within the feeding group.
    const isTop = lv >= cfg.getMaxLv();
    const isFull = PartnerIntimacyUtil.isFull(id);
    this.expBar.maximum = cfg.getExp(lv);
    this.expBar.value = PartnerIntimacyMgr.ins().getExp(id);
    UIUtil.maxProgress(this.expBar, isTop && isFull);
    show(!isFull || isTop, this.upgradeGrp);
    show(isFull && !isTop, this.breakGrp);
    showHeld(this.upgradeCostLabel, held(PartnerIntimacyUtil.getUpItemId()), cfg.getUpItemCost(lv));
    showHeld(this.breakCostLabel, held(PartnerIntimacyUtil.getBreakItemId()), cfg.getBreakItemCost(lv));
    this.upgradeCoinLabel.text = String(cfg.getUpCoinCost(lv));
    this.upgradeCoinLabel.textColor = RoleMgr.ins().getCoin() >= cfg.getUpCoinCost(lv) ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
    const price = [this.upgradeCostGrp, this.upgradeCostImg, this.upgradeCostLabel, this.upgradeCoinLabel, this.upgradeSrcLabel];
    showEnd(isTop && isFull, [...price, this.autoBuyCheck], [this.upgradeBtn, this.autoUpgradeBtn]);
    show(!steps.running, this.autoUpgradeBtn);
    show(steps.running, this.cancelUpgradeBtn);
    // The dots stay off during a run, when the player is already doing what they would point to.
    const canFeed = !steps.running && PartnerIntimacyUtil.checkUpgrade(id);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, canFeed);
    this.switchDotImg(this.breakBtn, PartnerIntimacyUtil.checkBreak(id));
  }

  /** What the next step takes; nothing when there is none, and the player has been told why. */
  private upBill(): Bill | undefined {
    const { auxIdSel: id, lv } = this;
    const cfg = PartnerIntimacyCfg.ins();
    const need = cfg.getUpItemCost(lv);
    if (id <= 0) return undefined;
    // A cost of 0 is treated like the end of the table, so that a step is never offered for
    // nothing. The top level alone does not stop feeding; its exp must be full too.
    if (!need || (lv >= cfg.getMaxLv() && PartnerIntimacyUtil.isFull(id))) {
      SN.AMTK('partner_intimacy_maxlv');
      return undefined;
    }
    // Coins are checked here because the bill that is returned names only the item.
    if (cfg.getUpCoinCost(lv) > RoleMgr.ins().getCoin()) {
      openPanel(Panel_CoinNotEnough);
      return undefined;
    }
    return { itemId: PartnerIntimacyUtil.getUpItemId(), need, buy: 'gold' };
  }
  /** A run ends when the exp is full, and after each step at the top level. */
  private up(costType: number, replied: (goOn: boolean) => void): void {
    const cfg = PartnerIntimacyCfg.ins();
    // Taken before sending, so the reply is measured against the exp of the level that was fed.
    const need = cfg.getExp(this.lv);
    const params = { auxType: AuxType_partner, auxId: this.auxIdSel, costType };
    // With a need of 100 and a top level of 10, a reply of level 3 and exp 80 goes on, exp 100
    // stops for the break, and level 10 stops at any exp.
    const done = ({ lv, exp }: { lv: number; exp: number }): void => replied(lv < cfg.getMaxLv() && exp < need);
    // A failed request reports false as well, or the run would wait for an answer that does not
    // come.
    this.requestMsg(Net.NetMsg_INTIMACY_UpIntimacy, params, done, () => replied(false));
  }
  private breakUp(): void {
    const { auxIdSel: auxId, lv } = this;
    const cfg = PartnerIntimacyCfg.ins();
    const need = cfg.getBreakItemCost(lv);
    if (auxId <= 0) return;
    // Unlike feeding, a break is refused at the top level whatever the exp, since no level
    // follows.
    if (lv >= cfg.getMaxLv() || !need) return SN.AMTK('partner_intimacy_maxlv');
    const { payment } = this.steps;
    // Until the payment is settled nothing is sent; breakUp is handed over as the action to
    // repeat, and it then reads partner, level and cost afresh. The kind of payment is read only
    // after settling.
    if (!payment.settle({ itemId: PartnerIntimacyUtil.getBreakItemId(), need, buy: 'gold' }, () => this.breakUp())) return;
    this.requestOnce(Net.NetMsg_INTIMACY_BreakUpIntimacy, { auxType: AuxType_partner, auxId, costType: payment.kind }, undefined, auxId);
  }
}
