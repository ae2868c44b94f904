/*
 * Lets the player pick a soul and spend items on it by single steps, by an automatic run of steps
 * or by a break. A tap passes the checks on the status from XiulianMgr and ends in one shared
 * request, whose reply redraws the panel and tells the AutoUpgrade helper whether another step can
 * be paid. The drawing and the sending both read the selected soul, so a run is stopped before the
 * selection changes.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { AutoUpgrade } from '../../common/growth/AutoUpgrade';
import { showEnd } from '../../common/growth/showEnd';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { linkToSources } from '../../common/source/sources';
import * as UIUtil from '../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_XIULIAN_onXiulianNty, NetMsg_XIULIAN_Upgrade } from '../../ids/netMessages';
import type { Button, Group, Image, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { XiulianCfg } from './XiulianCfg';
import { UpgradeStatus, XiulianMgr } from './XiulianMgr';
import type { XiulianSoulCell } from './XiulianSoulCell';

/** Cultivates eight souls: layer by layer in small steps, and through a break to the next one. */
export class XiulianUI extends PanelUILayer {
  readonly pskinName = 'xiulianUISkin';
  /**
   * The upgrade's own message is not listed, because its callback in request() redraws the panel.
   */
  protected override readonly redrawsOn = [NetMsg_XIULIAN_onXiulianNty, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare modelGrp: Group;
  declare soulCompList: Parts<XiulianSoulCell, 8>;
  declare curParamLabel: Label;
  declare curDescLabel: Label;
  declare nextParamLabel: Label;
  declare nextDescLabel: Label;
  declare maxLvLabel: Label;
  declare expBar: ProgressBar;
  declare sourceLabel: Label;
  /** The cost of a step and its buttons; hidden while a break is due. */
  declare upGrp?: Group;
  /** The price with its caption. */
  declare upCostGrp?: Group;
  declare upCostImg: Image;
  declare upCostLabel: Label;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelAutoBtn: Button;
  /** Shown only when a break is due. */
  declare breakGrp: Group;
  declare breakCostImg: Image;
  declare breakCostLabel: Label;
  declare breakBtn: Button;
  /**
   * Cell i shows the soul ids[i], so taps, drawing and dots all depend on this order staying fixed
   * while the panel lives.
   */
  private readonly ids = XiulianCfg.ins().getAllIds();
  private selId = this.ids[0] ?? 0;
  /**
   * Both item ids are read once per panel, which is why initCosts can set the icons a single time.
   */
  private readonly upItem = XiulianMgr.ins().getUpgradeItemId();
  private readonly breakItem = XiulianMgr.ins().getBreakItemId();
  /**
   * Only the first step of a run may open the window for missing items: first = true gives quiet =
   * false, and the later steps end without it.
   */
  private readonly auto = new AutoUpgrade({ step: (first) => this.upgrade(!first), panel: this, changed: () => this.refreshBtns() });

  /**
   * Cut to the number of souls in the table, so that ids[i] exists for each cell that is walked.
   */
  private get souls(): XiulianSoulCell[] {
    return this.soulCompList.slice(0, this.ids.length);
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.souls.forEach((soul, i) => {
      this.bindTap(soul, () => this.select(this.ids[i]), false);
      this.addDotImg(soul);
    });
    // The arrow passes no argument on, so quiet stays false and a shortage is shown.
    this.bindTap(this.upBtn, () => this.upgrade());
    this.bindTap(this.autoUpBtn, () => this.auto.start());
    this.bindTap(this.cancelAutoBtn, () => this.auto.stop());
    this.bindTap(this.breakBtn, () => this.breakThrough());
    for (const button of [this.upBtn, this.autoUpBtn, this.breakBtn]) this.addDotImg(button);
    this.initCosts();
    UIUtil.addParticleToGrp(this.modelGrp, 'UI_140');
  }
  private initCosts(): void {
    this.upCostImg.source = BagCfg.ins().getMoneyIconUrl(this.upItem);
    this.breakCostImg.source = BagCfg.ins().getMoneyIconUrl(this.breakItem);
    linkToSources(this.sourceLabel, () => this.upItem);
  }

  private select(soul: number): void {
    // Must come before the change of selId: upgrade() reads selId at each step, so a run left on
    // would spend items on the newly picked soul.
    this.auto.stop();
    this.selId = soul;
    this.refresh();
  }
  protected override refresh(): void {
    this.souls.forEach((soul, i) => {
      soul.show(this.ids[i]);
      soul.selImg.visible = this.ids[i] === this.selId;
    });
    this.refreshLayers();
    this.refreshCosts();
    this.refreshBtns();
  }
  /** Shows what the layer gives, and what the next one will. */
  private refreshLayers(): void {
    const mgr = XiulianMgr.ins();
    const isTop = mgr.isTop(this.selId);
    this.curParamLabel.htmlText = mgr.getCurParamStr(this.selId);
    this.curDescLabel.text = mgr.getCurDesStr(this.selId);
    this.nextParamLabel.htmlText = mgr.getNextParamStr(this.selId);
    this.nextDescLabel.text = mgr.getNextDesStr(this.selId);
    // At layer 0 nothing is gained yet, so the current texts are hidden while the next ones
    // describe layer 1.
    this.curParamLabel.visible = this.curDescLabel.visible = mgr.getChong(this.selId) > 0;
    this.nextParamLabel.visible = this.nextDescLabel.visible = !isTop;
    this.maxLvLabel.visible = isTop;
  }
  private refreshCosts(): void {
    const cfg = XiulianCfg.ins();
    const mgr = XiulianMgr.ins();
    const layer = mgr.getChong(this.selId);
    showHeld(this.upCostLabel, heldOf(this.upItem), cfg.getUpgradeCost(this.selId, layer));
    showHeld(this.breakCostLabel, heldOf(this.breakItem), cfg.getBreakCost(this.selId, layer));
    showEnd(mgr.isTop(this.selId), [this.upCostGrp, this.upCostImg, this.upCostLabel], [this.upBtn, this.autoUpBtn]);
    this.expBar.maximum = cfg.getExp(this.selId, layer);
    this.expBar.value = mgr.getExp(this.selId);
    UIUtil.maxProgress(this.expBar, mgr.isTop(this.selId));
  }
  /**
   * Also runs alone, whenever the helper reports a change, so all that depends on auto.running has
   * to be set here.
   */
  private refreshBtns(): void {
    const [mode, status] = XiulianMgr.ins().getUpgradeStatus(this.selId);
    const breaks = mode === UpgradeStatus.ISBREAK;
    this.breakGrp.visible = breaks;
    if (this.upGrp) this.upGrp.visible = !breaks;
    this.autoUpBtn.visible = !this.auto.running;
    this.cancelAutoBtn.visible = this.auto.running;
    // No button has a dot during a run. Otherwise a payable break marks breakBtn alone, and a
    // payable step marks the other two.
    const ready = status === UpgradeStatus.SUC && !this.auto.running;
    this.switchDotImg(this.breakBtn, ready && breaks);
    for (const button of [this.upBtn, this.autoUpBtn]) this.switchDotImg(button, ready && !breaks);
    // The cells ask canUp, which counts a payable break as well and ignores the run, so a cell can
    // keep its dot while the buttons have none.
    this.souls.forEach((soul, i) => this.switchDotImg(soul, XiulianMgr.ins().canUp(this.ids[i])));
  }

  /** Makes one step within the layer; false when nothing was sent, and the player was told why. */
  upgrade(quiet = false): boolean {
    if (this.auto.makesWait) return false;
    const [mode, status] = XiulianMgr.ins().getUpgradeStatus(this.selId);
    // Refused here because the same request would make the server perform the break, which costs
    // other items and has its own button.
    if (mode === UpgradeStatus.ISBREAK) {
      SN.AMTK('xiulian_break');
      return false;
    }
    // The cost getter is passed without its object; this works because XiulianCfg defines it as an
    // arrow field.
    if (!this.checkStatus(status, this.upItem, XiulianCfg.ins().getUpgradeCost, quiet)) return false;
    this.request();
    this.auto.tick = UIUtil.AUTO_UPGRADE_INTERVAL;
    return true;
  }
  private breakThrough(): void {
    if (this.auto.makesWait) return;
    // The mode is dropped, which relies on refreshBtns showing the break group only while a break
    // is due.
    const [, status] = XiulianMgr.ins().getUpgradeStatus(this.selId);
    if (this.checkStatus(status, this.breakItem, XiulianCfg.ins().getBreakCost)) this.request();
  }
  /** True if the step can be made; else the player is told why not. */
  private checkStatus(status: number, itemId: number, costOf: (id: number, layer: number) => number, quiet = false): boolean {
    // Used only when items are short, and then it is above zero: a cost of 50 with 20 held gives
    // 30.
    const missing = costOf(this.selId, XiulianMgr.ins().getChong(this.selId)) - heldOf(itemId);
    // Not silenced by quiet, so a run that meets the top layer still says so.
    if (status === UpgradeStatus.MAX_LV) SN.AMTK('xiulian_max_lv');
    if (status === UpgradeStatus.ITEM_NOT_ENOUGH && !quiet) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    return status === UpgradeStatus.SUC;
  }
  /** The server does what is due, so a second request could become a break. */
  private request(): void {
    const replied = this.auto.awaitReply();
    // Relies on XiulianMsgHdlr having stored the new layer and experience already. canStep is
    // false once the layer is full, so a run is not told to go on into a break.
    const done = (): void => {
      this.refresh();
      replied(XiulianMgr.ins().canStep(this.selId));
    };
    this.requestMsg(NetMsg_XIULIAN_Upgrade, { id: this.selId }, done, () => replied(false));
  }
}

const heldOf = (itemId: number): number => BagMgr.ins().getItemCountByItemId(itemId);
