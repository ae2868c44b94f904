/*
 * Runs the tab on which a growth line is raised, by single presses or by itself, and shows its
 * skills, equipment, experience, price and fighting capacity. Both ways go through `up`, which
 * checks coins and payment, sends the request and passes the answer to `onUp`. That tells the
 * automatic run whether to go on, moves to a new stage and redraws. State lives in the managers
 * and is read again at each refresh; the panel itself keeps the shown stage, the payment and the
 * automatic run. Messages about coins, bag or equipment redraw just the parts they touch.
 */
import { AuxDotTypeMgr } from '../../app/dot/AuxDotTypeMgr';
import { FuncCfg } from '../../app/FuncCfg';
import { SN } from '../../boot/SN';
import { AutoUpgrade } from '../../common/growth/AutoUpgrade';
import { fcOfTotals } from '../../common/growth/fcSums';
import { flash } from '../../common/growth/flash';
import { StepPayment } from '../../common/growth/payment';
import { showEnd } from '../../common/growth/showEnd';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { GlobalUtil } from '../../common/GlobalUtil';
import { openPanel } from '../../common/openPanel';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_tiannv } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { Func_TiannvStarPower } from '../../ids/functions';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { RoleMgr } from '../../role/RoleMgr';
import { TaskMgr } from '../../task/main/TaskMgr';
import type { AuxEquipCell } from './AuxEquipCell';
import { AuxEquipTipUI } from './AuxEquipTipUI';
import type { AuxSkillCell } from './AuxSkillCell';
import { AuxStagesUI } from './AuxStagesUI';
import { auxStep } from './auxStep';
import { AUX_EQUIPMENT_PART_LIST } from './auxTypes';
import { AuxUtil } from './AuxUtil';
import { askForExpPill, askForUpgradePill, heldUpgradePill } from './pills';
import { stageRewards } from './stageRewards';

/** The first skill stands at the edge, where its badge would be cut. */
const SKILLCOMP_DOT_OFFSET_X = -6;

/** The tab on which one growth line is raised. Lines whose look belongs to somebody extend `AuxLookUI`. */
export class AuxUI extends AuxStagesUI {
  readonly pskinName: string = 'auxUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_AUX_onAuxInfoNty,
    Net.NetMsg_AUX_upgradeSkill,
    Net.NetMsg_AUX_UsePill,
    Net.NetMsg_PLAYER_onPlayerUpgrade,
  ];
  declare fcComp: FcCell;
  /** The fighting capacity that the next stage adds. */
  declare upFcLabel: Label;
  declare skillCompList: Parts<AuxSkillCell, 4>;
  declare equipCompList: Parts<AuxEquipCell, 4>;
  declare equipAllBtn: Button;
  declare pillBtn: Button;
  declare skinBtn: Button;
  declare awakeBtn: Button;
  declare upRewardBtn: Button;
  declare detailBtn: Button;
  declare auxUpgradeDanBtn: Button;
  /** Leads from the tiannv to her star power; the subclass that shows her binds it. */
  declare shouhuBtn?: Button;
  declare expBar: ProgressBar;
  /** Lies behind `expBar` and adds the extra experience. */
  declare expBar2: ProgressBar;
  declare expLabel: Label;
  /** The price with its caption. */
  declare costGrp?: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare coinCostLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelAutoBtn: Button;
  private readonly payment = new StepPayment(this);
  /**
   * The first step of a run may open panels that explain a refusal; the later ones are quiet. A
   * change in the run redraws the two buttons that start and stop it.
   */
  private readonly auto = new AutoUpgrade({ step: (first) => this.up(true, !first), panel: this, changed: () => this.refreshAutoUpBtn() });

  protected override initCommon(): void {
    super.initCommon();
    this.skillCompList.forEach((comp, i) => comp.iconImg.aett(() => this.onAuxSkillCompTab(i)));
    this.initEquipCompList();
    this.initUpgradeGrp();
    this.initPanelBtns();
  }
  private initEquipCompList(): void {
    // The place of a cell in the skin decides its part, through the same list that
    // `refreshEquipComp` and `equip` use; the orders must agree.
    this.equipCompList.forEach((comp, i) => comp.iconImg.aett(() => this.openPiece(AUX_EQUIPMENT_PART_LIST[i])));
    this.bindTap(this.equipAllBtn, () => this.equip());
  }
  private initUpgradeGrp(): void {
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(this.auxBaseMgr.getUpgradeItemId());
    this.bindTap(this.upBtn, () => this.up(false));
    this.bindTap(this.autoUpBtn, () => this.autoAuxUp());
    this.bindTap(this.cancelAutoBtn, () => this.auto.stop());
    this.bindTap(this.auxUpgradeDanBtn, () => this.useUpgradeDan());
    this.payment.bindAutoBuy(this.autoBuyCheck);
  }
  private initPanelBtns(): void {
    const { auxType } = this;
    this.bindPanel(this.pillBtn, Panel.Panel_AuxPillUI, { auxType });
    this.bindPanel(this.skinBtn, Panel.Panel_AuxSkinUI, { auxType });
    this.bindPanel(this.awakeBtn, Panel.Panel_AuxAwakeUI, { auxType });
    this.bindPanel(this.upRewardBtn, Panel.Panel_AuxUpRewardUI, { auxType });
    this.bindPanel(this.detailBtn, Panel.Panel_AuxDetailUI, { auxType });
    this.skinBtn.visible = AuxUtil.hasSkin(auxType);
    // A line without stage rewards has no panel worth opening, so the button stays away.
    this.upRewardBtn.visible = stageRewards(auxType).ids().length > 0;
    // The button is optional in the skin, and is shown for the tiannv alone, once her star power
    // is visible as a function.
    if (this.shouhuBtn) this.shouhuBtn.visible = this.hasStarPower;
  }
  private get hasStarPower(): boolean {
    return this.auxType === AuxType_tiannv && FuncCfg.ins().isVisible(Func_TiannvStarPower);
  }

  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.refreshUpCost());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshUpCost());
    // These change the fighting capacity from panels that lie above this tab.
    const fromOtherPanels = [Net.NetMsg_AUX_ActiveSkin, Net.NetMsg_AUX_AuxSkinUpgrade, Net.NetMsg_AUX_AuxEquipShengpin];
    for (const id of fromOtherPanels) this.addNetMsgHdlr(id, () => this.refreshFcLabel());
    this.addNetMsgHdlr(Net.NetMsg_AUX_onAuxUpgradeNty, (data) => this.onNetMsg_AUX_onAuxUpgradeNty(data));
    for (const id of [Net.NetMsg_EQUIPMENT_onEquipmentCreate, Net.NetMsg_EQUIPMENT_onEquipmentDelete]) {
      this.addNetMsgHdlr(id, () => this.refreshEquipGrp());
    }
  }
  protected override regDots(): void {
    const dots = AuxDotTypeMgr.ins().getAuxDotType(this.auxType);
    // Lines without badge types skip the registration, the star power badge included.
    if (!dots) return;
    for (const button of [this.upBtn, this.autoUpBtn]) this.regDot(dots.sub_aux_ui_up_btn, button);
    this.regDot(dots.sub_aux_ui_pill_btn, this.pillBtn);
    this.regDot(dots.sub_aux_ui_equip_btn, this.equipAllBtn, -5, 10);
    this.regDot(dots.sub_aux_ui_skin_btn, this.skinBtn);
    this.regDot(dots.sub_aux_ui_upreward_btn, this.upRewardBtn);
    this.regDot(dots.sub_aux_ui_awake_btn, this.awakeBtn);
    this.regDot(dots.sub_aux_ui_skill_comp1, this.skillCompList[0], SKILLCOMP_DOT_OFFSET_X);
    this.regDot(dots.sub_aux_ui_skill_comp2, this.skillCompList[1]);
    this.regDot(dots.sub_aux_ui_skill_comp3, this.skillCompList[2]);
    this.regDot(dots.sub_aux_ui_skill_comp4, this.skillCompList[3]);
    if (this.hasStarPower) this.regDot(Badge.StarPower, this.shouhuBtn);
  }
  override onSubTabIn(): void {
    this.checkAuxExpDan();
  }

  protected override refresh(): void {
    // Must come first: it selects the stage when none is chosen yet, before the rest is drawn.
    super.refresh();
    this.refreshExpBar();
    this.refreshUpCost();
    this.refreshAutoUpBtn();
    this.refreshFcLabel();
    this.refreshSkill();
    this.refreshEquipGrp();
    this.awakeBtn.visible = AuxUtil.isAwakeOpen(this.auxType);
  }

  /**
   * The front bar shows plain experience and the back bar adds the extra. With 40 and 25 of 100
   * they stand at 40 and 65, and the label reads "65/100".
   */
  private refreshExpBar(): void {
    const { lv, top } = auxStep(this.auxType);
    const need = this.auxBaseCfg.getUpgradeExp(lv);
    const exp = this.auxBaseMgr.getExp();
    const all = exp + this.auxBaseMgr.getExtraExp();
    for (const [bar, value] of [[this.expBar, exp] as const, [this.expBar2, all] as const]) {
      bar.maximum = need;
      bar.value = value;
      UIUtil.maxProgress(bar, lv >= top);
    }
    // Empty at level 0, before the line is known, and at the top, where there is nothing left to
    // fill.
    this.expLabel.text = lv > 0 && lv < top ? `${all}/${need}` : '';
  }
  private playupgradeExpEff(): void {
    UIUtil.playupgradeExpEff(this.expBar);
  }
  private refreshUpCost(): void {
    const { lv, top, coin, items } = auxStep(this.auxType);
    showEnd(lv >= top, [this.costGrp, this.autoBuyCheck], [this.upBtn, this.autoUpBtn]);
    // Held pieces of the normal item and of its extra one count together towards the need: 3 and 2
    // make 5.
    const [item, limited] = [items.itemId, items.extraItem!].map((id) => BagMgr.ins().getItemCountByItemId(id));
    showHeld(this.costLabel, item + limited, items.need);
    this.coinCostLabel.text = String(coin);
    this.coinCostLabel.textColor = RoleMgr.ins().getCoin() >= coin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
    // Offered just while a stage is left to gain and a fitting pill is held.
    this.auxUpgradeDanBtn.visible = lv < top && !!heldUpgradePill(this.auxType);
  }
  private refreshAutoUpBtn(): void {
    this.autoUpBtn.visible = !this.auto.running;
    this.cancelAutoBtn.visible = this.auto.running;
  }
  private refreshFcLabel(): void {
    UIUtil.setFcComp(this.fcComp, this.auxBaseMgr.getTotalFc());
    this.refreshUpFcLabel();
  }
  protected refreshUpFcLabel(): void {
    const { lv, top } = auxStep(this.auxType);
    // Reads the row after the present level; at the top the text is still built, but the label is
    // hidden.
    const [hp, atk, def] = ['hp', 'atk', 'defense'].map((column) => this.auxBaseCfg.level(lv + 1, column));
    this.upFcLabel.visible = lv > 0 && lv < top;
    this.upFcLabel.text = SN.GS('aux_up_fc').replace('FC', String(fcOfTotals(hp, atk, def)));
  }

  /**
   * The cells and the taps on them both take their ids from here, so an override keeps the two in
   * step.
   */
  protected getSkillIds(): number[] {
    return this.auxBaseMgr.getSkillIds();
  }
  protected refreshSkill(): void {
    const ids = this.getSkillIds();
    this.skillCompList.forEach((comp, i) => {
      comp.visible = i < ids.length;
      if (comp.visible) comp.show(this.auxType, ids[i]);
    });
  }
  /** A tap on a skill, counted from 0. */
  protected onAuxSkillCompTab(index: number): void {
    openPanel(Panel.Panel_AuxSkillUI, { auxType: this.auxType, skillId: this.getSkillIds()[index] });
  }

  private refreshEquipGrp(): void {
    this.refreshEquipComp();
    // One part with a better piece in the bag is enough to show the button.
    this.equipAllBtn.visible = AUX_EQUIPMENT_PART_LIST.some((part) => this.auxBaseMgr.canEquipable(part));
  }
  private refreshEquipComp(): void {
    this.equipCompList.forEach((comp, i) => comp.show(this.auxType, AUX_EQUIPMENT_PART_LIST[i]));
  }
  private openPiece(part: number): void {
    const piece = this.auxBaseMgr.getEquipedByType(part);
    if (piece) openPanel(Panel.Panel_AuxEquipTipUI, { equipment: AuxEquipTipUI.genTipDataOf(piece) });
  }
  /** Puts on whatever is better than the worn pieces. */
  equip(): void {
    // Hidden at once, so that it cannot be pressed again before the answer; `refreshEquipGrp` then
    // decides anew.
    this.equipAllBtn.visible = false;
    const better = AUX_EQUIPMENT_PART_LIST.map((part) => this.auxBaseMgr.getCanEquipable(part));
    better.forEach((piece, i) => piece && flash(this.equipCompList[i]));
    // Parts without a better piece are dropped, so the ids no longer line up with the cells; the
    // flashes above use the full list.
    const ids = better.flatMap((piece) => (piece ? [piece.id] : []));
    const answered = (): void => {
      this.refreshEquipGrp();
      this.refreshFcLabel();
    };
    // The same function serves success and failure, so the button comes back after a refusal if
    // better pieces remain.
    this.requestMsg(Net.NetMsg_AUX_EquipAll, { auxType: this.auxType, ids }, answered, answered);
  }

  checkAuxExpDan(): void {
    askForExpPill(this.auxType);
  }
  useUpgradeDan(): void {
    askForUpgradePill(this.auxType);
  }

  autoAuxUp(): void {
    this.auto.start();
  }
  /** One press; false when nothing was sent, and the player was told why. */
  up(auto: boolean, quiet = false): boolean {
    // While the automatic run asks for a wait, a press is ignored, before any check or panel.
    if (this.auto.makesWait) return false;
    const { lv, top, coin, items } = auxStep(this.auxType);
    // Coins are checked ahead of the items; a quiet step fails without opening the panel.
    if (coin > RoleMgr.ins().getCoin()) {
      if (!quiet) openPanel(Panel.Panel_CoinNotEnough);
      return false;
    }
    // Handed to the payment so that the attempt can be repeated in the same manner, as a run or as
    // a single press.
    const again = (): unknown => (auto ? this.autoAuxUp() : this.up(false));
    if (!this.payment.settle(items, again, quiet)) return false;
    if (lv >= top) SN.AMTK('aux_maxlv_tip');
    // Nothing is sent at the top level or for a step that needs no items.
    if (lv >= top || !items.need) return false;
    // Obtained before the request goes out, because both callbacks below report through it; a
    // failed request reports false.
    const replied = this.auto.awaitReply();
    this.requestMsg(
      Net.NetMsg_AUX_onUpgrade,
      { auxType: this.auxType, costType: this.payment.kind },
      (reply) => this.onUp(reply, replied),
      () => replied(false),
    );
    // The run goes faster while the current task is the configured one; this is judged again at
    // each request sent.
    const hurried = TaskMgr.ins().getCurTaskId() === GlobalUtil.ins().getValue('task_id_mount_up');
    this.auto.tick = hurried ? UIUtil.AUTO_UPGRADE_INTERVAL_FAST2 : UIUtil.AUTO_UPGRADE_INTERVAL;
    return true;
  }
  private onUp({ retcode, upgrade }: Messages['AuxUpgradeRes'], replied: (goOn: boolean) => void): void {
    if (!retcode) this.playupgradeExpEff();
    // The run goes on only after an accepted step that stays within the stage. A refusal or a new
    // stage ends it, and this is told before the new look is requested.
    replied(!retcode && !upgrade);
    if (!retcode && upgrade) this.onNewStage();
    this.refresh();
  }
  private onNewStage(): void {
    // The level is read from the manager, so the reply must be stored there before this runs.
    this.forceSelAux(this.auxBaseMgr.getLv());
    this.onUpgradeAndHuanhua();
  }
  /** Puts the new stage's look on. */
  protected onUpgradeAndHuanhua(): void {
    // A rise that comes as a push does not pass here; `AuxMsgHdlr` requests the look for it.
    this.putOn(this.auxBaseMgr.getLv());
  }
  /** The line has risen without a press; its new look is on already. */
  private onNetMsg_AUX_onAuxUpgradeNty({ auxType, lv, upgrade }: Messages['AuxUpgradeNty']): void {
    // Another line's rise must not move the stage shown here; it leads to no more than a redraw.
    if (auxType === this.auxType && upgrade) this.forceSelAux(lv);
    this.refresh();
  }
}
