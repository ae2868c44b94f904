/*
 * Lets the player raise the awakening of one growth line and shows what it gives now and at the
 * next level. `awakeStep` tells which step is due and what it costs; both the drawing and the tap
 * ask it, so they follow the same rule. A tap settles the payment, sends the request and redraws
 * once the answer is in. The stars and levels stay in the line's manager and are read anew for
 * each drawing.
 */
import { AuxDotTypeMgr } from '../../app/dot/AuxDotTypeMgr';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { missingOf, StepPayment } from '../../common/growth/payment';
import { showEnd } from '../../common/growth/showEnd';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { McCompGrp } from '../../common/McCompGrp';
import * as UIUtil from '../../common/UIUtil';
import {
  NetMsg_AUX_huanhuaSkin,
  NetMsg_AUX_onAuxInfoNty,
  NetMsg_AUXAWAKE_onBreak,
  NetMsg_AUXAWAKE_onUpgradeStar,
  NetMsg_BAG_onItemChange,
} from '../../ids/netMessages';
import { Panel_AuxAwakeDetailUI, Panel_AuxPillUI, Panel_AuxSkinUI } from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { RoleMgr } from '../../role/RoleMgr';
import { AuxAwakeCfg } from './AuxAwakeCfg';
import { AuxMgr } from './AuxMgr';
import { auxType2Str } from './auxTypes';
import { AuxUtil } from './AuxUtil';
import { awakeFigure } from './lineFigures';
import { awakeStep } from './lineSteps';

/** Awakens a growth line: star by star, and with all stars through a break to the next awake level. */
export class AuxAwakeUI extends PanelUILayer<{ auxType: number }> {
  readonly pskinName = 'auxAwakeUISkin';
  /**
   * Bag changes are left out because they touch only the price, which has its own handler below.
   */
  protected override readonly redrawsOn = [NetMsg_AUXAWAKE_onUpgradeStar, NetMsg_AUXAWAKE_onBreak, NetMsg_AUX_huanhuaSkin, NetMsg_AUX_onAuxInfoNty];
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare starComp: Group;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare lvLabel: Label;
  declare curEffLabel: Label;
  declare nextLvLabel: Label;
  declare nextEffLabel: Label;
  /** The price with its caption. */
  declare costGrp?: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare upStarBtn: Button;
  declare breakBtn: Button;
  declare pillBtn: Button;
  declare detailBtn: Button;
  declare skinBtn: Button;
  /**
   * Initialisers run in order, right after the base constructor: `data` must be set by then, and
   * `line` below needs this field.
   */
  private readonly auxType = this.data.auxType;
  private readonly line = AuxMgr.ins().getMgr(this.auxType);
  private readonly payment = new StepPayment(this);
  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());

  protected override initCommon(): void {
    const { auxType } = this;
    this.bindFrame(this.bgComp);
    this.titleLabel.text = UIUtil.getTitleStr(`${auxType2Str(auxType)}juexing`);
    this.figure.standIn(this.mcGrp);
    // Both buttons lead to the same method, which finds out itself whether a star or a break is
    // due.
    for (const button of [this.upStarBtn, this.breakBtn]) this.bindTap(button, () => this.up());
    this.bindPanel(this.pillBtn, Panel_AuxPillUI, { auxType });
    this.bindPanel(this.detailBtn, Panel_AuxAwakeDetailUI, { auxType });
    this.bindPanel(this.skinBtn, Panel_AuxSkinUI, { auxType });
    this.skinBtn.visible = AuxUtil.hasSkin(auxType);
    this.payment.bindAutoBuy(this.autoBuyCheck);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.refreshCost());
  }
  protected override regDots(): void {
    const dots = AuxDotTypeMgr.ins().getAuxDotType(this.auxType);
    // A line without dot types of its own simply registers none.
    if (!dots) return;
    this.regDot(dots.sub_aux_ui_upstar_btn, this.upStarBtn);
    this.regDot(dots.sub_aux_ui_break_btn, this.breakBtn);
    this.regDot(dots.sub_aux_ui_pill_btn, this.pillBtn);
    this.regDot(dots.sub_aux_ui_skin_btn, this.skinBtn);
  }

  protected override refresh(): void {
    UIUtil.refreshAwakeStarComp(this.starComp, this.line.getAwakeStar());
    this.refreshCost();
    UIUtil.setFcComp(this.fcComp, AuxAwakeCfg.ins().getTotalFc(this.auxType));
    this.figure.refresh(awakeFigure(this.auxType));
    this.refreshBonus();
  }
  private refreshCost(): void {
    // `showEnd` gets both buttons first, and the assignments below then have the last word on
    // which of them is visible.
    const { isTop, breaks, items } = awakeStep(this.auxType);
    showEnd(isTop, [this.costGrp], [this.upStarBtn, this.breakBtn]);
    // The held amount is derived from what is missing: with 10 needed and 4 missing it shows 6.
    showHeld(this.costLabel, items.need - missingOf(items), items.need);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(items.itemId);
    this.upStarBtn.visible = !breaks;
    this.autoBuyCheck.visible = !breaks && !isTop; // a break is paid with items alone
    this.breakBtn.visible = breaks;
  }
  private refreshBonus(): void {
    const cfg = AuxAwakeCfg.ins();
    const lv = this.line.getAwakeLv();
    const name = SN.GS(auxType2Str(this.auxType));
    // The name goes in through a function because a replacement string would give `$` sequences a
    // special meaning.
    const bonus = (awakeLv: number): string =>
      SN.GS('auxawake_break_att')
        .replace('NAME', () => name)
        .replace('NUM', String(cfg.getAwakeRatio(awakeLv)));
    // At the last level both labels for the next one are emptied, so that no text of an earlier
    // drawing remains.
    const goesOn = cfg.getMaxLv() >= lv + 1;
    this.lvLabel.text = String(lv);
    this.curEffLabel.text = bonus(lv);
    this.nextLvLabel.text = goesOn ? SN.GS('auxawake_next_eff').replace('LV', String(lv + 1)) : '';
    this.nextEffLabel.text = goesOn ? bonus(lv + 1) : '';
  }

  private up(): void {
    const { isTop, breaks, items } = awakeStep(this.auxType);
    if (isTop) return SN.AMTK('aux_maxlv_tip');
    // A need of 0 means that the level has no price row, so nothing is sent. The callback starts
    // `up` again from the top, so the step and its price are worked out afresh instead of being
    // reused from before the payment.
    if (!items.need || !this.payment.settle(items, () => this.up())) return;
    // Builds the handler for the answer; the panel is redrawn before the tip appears, and the dots
    // follow last.
    const risen = (tip: string) => (): void => {
      this.refresh();
      SN.AMTK(tip);
      this.refreshDots();
    };
    const { auxType } = this;
    // Only the star request carries a kind of payment, since a break takes nothing but items.
    if (breaks) this.requestOnce(NetMsg_AUXAWAKE_onBreak, { auxType }, risen('auxawake_break_tip'));
    else this.requestOnce(NetMsg_AUXAWAKE_onUpgradeStar, { auxType, costType: this.payment.kind }, risen('auxawake_upstar_tip'), 'star');
  }
}
