/*
 * Raises the fly level of one pet, shows the skill that belongs to each level and switches the fly
 * look on and off. The pet in the data gives the fly id on which levels, costs and skills depend.
 * A step runs through StepRun, which gets a bill from this panel, sends through it and is told
 * whether the step succeeded. Messages about the pet redraw everything, while changes of items or
 * coins redraw only the costs. Cells count from 0 and levels from 1, so cell i belongs to level i
 * + 1.
 */
import { FuncMgr } from '../app/FuncMgr';
import { FuncUtil } from '../app/FuncUtil';
import { PanelUILayer } from '../app/PanelUILayer';
import { SN } from '../boot/SN';
import { canRaise } from '../common/growth/Line';
import type { Bill } from '../common/growth/payment';
import { showHeld } from '../common/growth/showHeld';
import { StepRun } from '../common/growth/StepRun';
import { BagCfg } from '../common/item/BagCfg';
import { BagMgr } from '../common/item/BagMgr';
import { show } from '../common/item/cellParts';
import { McCompGrp } from '../common/McCompGrp';
import { openPanel } from '../common/openPanel';
import { getPetModelData } from '../common/roleLooks';
import * as UIUtil from '../common/UIUtil';
import { Aux2FlySkillTipUI } from '../growth/aux2/Aux2FlySkillTipUI';
import { Aux2Mgr } from '../growth/aux2/Aux2Mgr';
import { Skill_Active } from '../growth/aux2/Aux2SkillTipUI';
import { Aux2Util } from '../growth/aux2/Aux2Util';
import { flyLevels } from '../growth/aux2/levels';
import { AuxType_pet } from '../ids/auxTypes';
import { Cost_ItemOnly } from '../ids/costs';
import { Func_Aux2FlyUp } from '../ids/functions';
import * as Net from '../ids/netMessages';
import { Panel_Aux2FlySkillTipUI, Panel_CoinNotEnough, Panel_PetFlyDetailUI } from '../ids/panels';
import type { Button, Group, Image, Label, Parts, ProgressBar } from '../platform/ui/controls';
import type { FcCell } from '../role/FcCell';
import { RoleMgr } from '../role/RoleMgr';
import type { Aux2PetCfg } from './Aux2PetCfg';
import type { Aux2PetMgr } from './Aux2PetMgr';
import { type GradeParts, showGrade } from './gradeMarks';
import type { PetSkillCell } from './PetSkillCell';

/** The colour of all skills of fly looks. */
const GRADE = 7;
const SKILL_GAP = 10;

/** A pet learns to fly level by level; each wakes a skill, and the pet can wear its fly look. */
export class SubPetFlyUI extends PanelUILayer<{ auxType: number; typeId: number }> implements GradeParts {
  readonly pskinName = 'subPetFlyUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_AUX2_onFlyInfoNty, Net.NetMsg_AUX2_onAux2InstanceInfoNty];
  declare nameLabel: Label;
  declare nameBgImg?: Image;
  declare qualityLabel: Label;
  declare jipinImg: Image;
  declare godImg: Image;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare lvLabel: Label;
  declare detailBtn: Button;
  declare huanhuaBtn: Button;
  declare takeOffBtn: Button;
  declare skillCompList: Parts<PetSkillCell, 5>;
  declare upgradeGrp: Group;
  declare maxLabel: Label;
  declare expBar: ProgressBar;
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  declare upgradeCoinLabel: Label;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;

  private readonly figure = new McCompGrp(RoleMgr.ins().getProfession());
  /**
   * The arrow functions put off each read of the pet's data until the run calls them; while the
   * fields are being built, only the panel itself is handed over.
   */
  private readonly run = new StepRun({
    panel: this,
    bill: () => this.bill(),
    send: (_costType, replied) => this.upgrade(replied),
    changed: () => this.refresh(),
  });

  private get mgr(): Aux2PetMgr {
    return Aux2Mgr.ins().getMgr(AuxType_pet);
  }
  private get cfg(): Aux2PetCfg {
    return Aux2Mgr.ins().getCfg(AuxType_pet);
  }
  private get flyId(): number {
    return this.cfg.getFlyAttrId(this.data.typeId);
  }
  private get lv(): number {
    return this.mgr.getFlyLv(this.flyId);
  }
  private get isTop(): boolean {
    // A level above the maximum counts as top as well.
    return this.lv >= this.cfg.getFlyMaxLv(this.flyId);
  }
  /** The cells of the fly skills, one for each level. */
  private get skillCells(): PetSkillCell[] {
    // With a maximum level of 3, the first three cells are used. A maximum above the five cells of
    // the skin still gives only five.
    return this.skillCompList.slice(0, this.cfg.getFlyMaxLv(this.flyId));
  }

  protected override initCommon(): void {
    const { auxType, typeId } = this.data;
    this.figure.standIn(this.mcGrp);
    this.bindTap(this.detailBtn, () => openPanel(Panel_PetFlyDetailUI, { typeId }));
    // Both buttons send the same request, which carries no direction. Whether the look is worn
    // decides which button refresh() shows, and never both at once.
    for (const button of [this.huanhuaBtn, this.takeOffBtn])
      this.bindTap(button, () => this.requestOnce(Net.NetMsg_AUX2_FlyHuanhua, { auxType, flyId: this.flyId }));
    this.run.bind({ up: this.upgradeBtn, auto: this.autoUpgradeBtn, cancel: this.cancelUpgradeBtn });
    // Adds the dots that refreshUpCost later switches on both buttons.
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
    this.initSkills();
  }
  private initSkills(): void {
    const { auxType, typeId } = this.data;
    const shown = this.skillCells;
    // Goes over the full list, since skillCells already leaves out the cells that must be hidden.
    for (const cell of this.skillCompList) cell.visible = shown.includes(cell);
    shown.forEach((cell, i) => {
      // Kind and skill depend on the fly id and the place of the cell, not on the level reached,
      // so the handler can keep them.
      const [kind, skillId] = this.cfg.getFlySkillTypeAndId(this.flyId, i + 1);
      cell.iconImg.aett(() => openPanel(Panel_Aux2FlySkillTipUI, Aux2FlySkillTipUI.genTipData(typeId, auxType, kind, skillId)));
    });
    // Uses the number of cells in use, so a shorter row is centred too.
    UIUtil.centerCompList(shown, shown.length, 0, SKILL_GAP);
  }
  protected override regNetMsgHdlrs(): void {
    // Items and coins affect only the price and the readiness of a step, so the figure and the
    // skills are left alone.
    for (const id of [Net.NetMsg_BAG_onItemChange, Net.NetMsg_PLAYER_onCoinChange]) this.addNetMsgHdlr(id, () => this.refreshUpCost());
  }

  protected override refresh(): void {
    const { mgr, flyId } = this;
    const { typeId } = this.data;
    const worn = mgr.isSkinHuanhua(flyId);
    this.nameLabel.text = mgr.getName(typeId);
    UIUtil.initAuxColourItemName(this.nameLabel, typeId, AuxType_pet, true);
    showGrade(this, typeId);
    // The model is asked for at each refresh because putting on or taking off the look changes it.
    this.figure.refresh(getPetModelData(typeId));
    UIUtil.setFcComp(this.fcComp, mgr.getFlyFc(flyId));
    this.lvLabel.text = String(this.lv);
    // A look that is neither active nor worn leaves both buttons hidden.
    show(mgr.isFlyActive(flyId) && !worn, this.huanhuaBtn);
    show(worn, this.takeOffBtn);
    this.refreshSkills();
    this.refreshUpCost();
  }
  private refreshSkills(): void {
    const { cfg, lv } = this;
    this.skillCells.forEach((cell, i) => {
      const [kind, skillId] = cfg.getFlySkillTypeAndId(this.flyId, i + 1);
      const isActive = kind === Skill_Active;
      const name = isActive ? cfg.getFlyActSkillName(skillId) : cfg.getFlyPassiveSkillName(skillId);
      // At level 2 the cells 0 and 1 are awake. Cell 2 is grey, and its label starts with 3, the
      // level that wakes it.
      const locked = i >= lv;
      cell.draw({
        icon: isActive ? cfg.getFlyActSkillIconUrl(skillId) : cfg.getFlyPassiveSkillIconUrl(skillId),
        type: isActive ? '67zhudong' : '67beidong',
        frame: locked ? '65pinjiebai' : '65pinjiecai',
        name: locked ? i + 1 + SN.GS('aux_skill_active') : Aux2Util.getPassiveNameTextFlow(name, GRADE),
        locked,
      });
    });
  }
  private refreshUpCost(): void {
    const { mgr, cfg, lv, isTop } = this;
    const itemId = mgr.getFlyUpgradeItemId();
    // Position 1 of the cost holds the amount; the item itself comes from the manager.
    const need = cfg.getFlyUpItemCost(lv)[1];
    const isOwned = mgr.isActive(this.data.typeId);
    const isDue = isOwned && !isTop && need > 0;
    // The dots are lit only when a step could be started now, so they go out while a run is under
    // way.
    const ready = isOwned && FuncMgr.ins().isFuncOpen(Func_Aux2FlyUp) && canRaise(flyLevels(AuxType_pet), this.flyId) && !this.run.running;
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    const coin = cfg.getFlyUpCoinCost(lv);
    this.upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    // Both labels are reset first and get real numbers only if a step is due, so a pet that is not
    // owned or is fully raised shows no stale price.
    this.upgradeCostLabel.text = this.upgradeCoinLabel.text = '0/--';
    if (isDue) {
      showHeld(this.upgradeCostLabel, held, need);
      this.upgradeCoinLabel.text = String(coin);
      // Having exactly the price is enough for the brown colour; one coin less turns the label
      // red.
      this.upgradeCoinLabel.textColor = RoleMgr.ins().getCoin() >= coin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
    }
    // Where the config gives no exp for a level, the bar gets a maximum of 1 and not 0.
    this.expBar.maximum = cfg.getFlyUpExp(lv) || 1;
    this.expBar.value = mgr.getFlyExp(this.flyId);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, ready);
    // Called from here so that the buttons also follow the state of the run when only the costs
    // are redrawn.
    this.refreshAutoUpBtn();
  }
  private refreshAutoUpBtn(): void {
    // The group and the label exclude each other, and so do the automatic and cancel buttons
    // below, which follow the run and not the level.
    show(!this.isTop, this.upgradeGrp);
    show(this.isTop, this.maxLabel);
    show(!this.run.running, this.autoUpgradeBtn);
    show(this.run.running, this.cancelUpgradeBtn);
  }

  /** Missing items are not bought here. */
  private bill(): Bill | undefined {
    const { mgr, cfg, lv } = this;
    if (!FuncUtil.checkFuncOpen(Func_Aux2FlyUp) || !mgr.isActive(this.data.typeId)) return undefined;
    const need = cfg.getFlyUpItemCost(lv)[1];
    // The top level is tested before the coins, so a fully raised pet is not met with a demand for
    // coins. An item cost of 0 counts as the top as well.
    if (this.isTop || !need) SN.AMTK('pet_max_lv');
    else if (cfg.getFlyUpCoinCost(lv) > RoleMgr.ins().getCoin()) openPanel(Panel_CoinNotEnough);
    else return { itemId: mgr.getFlyUpgradeItemId(), need, buy: 'nothing' };
    // Reached after either refusal above: the player has been told why, and no bill is given.
    return undefined;
  }
  /**
   * Turns the reply into a yes or no for the run. A retcode of 0 plays the effect and lets it go
   * on; any other value answers no. The last callback given to requestMsg also answers no.
   */
  private upgrade(replied: (goOn: boolean) => void): void {
    const params = { auxType: this.data.auxType, costType: Cost_ItemOnly, flyId: this.flyId };
    const done = ({ retcode }: { retcode: number }): void => {
      if (!retcode) UIUtil.playupgradeExpEff(this.expBar);
      // The run is told before the redraw, because the buttons and dots drawn by refresh() depend
      // on whether it is still running.
      replied(!retcode);
      this.refresh();
    };
    this.requestMsg(Net.NetMsg_AUX2_FlyUpgrade, params, done, () => replied(false));
  }
}
