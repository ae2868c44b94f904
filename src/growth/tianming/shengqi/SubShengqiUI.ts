/*
 * The main panel of the artifacts, where the chosen one is activated or raised and from which the
 * panels for details, core, engraving, pearls and composing open. The base class keeps the
 * selection in its strip, and everything here reads it through lineId. A tap, a push or a bag
 * change of a watched item leads to refresh, which shows either the activation or the upgrade
 * part, depending on whether the artifact is active. Activation sends only a request; the switch
 * to the upgrade part follows with the push.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { actParts, bindActivation, showActivation } from '../../../common/growth/activation';
import { isBelowTop } from '../../../common/growth/Line';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { IconStrip } from '../../../common/lists/IconStrip';
import { openPanel } from '../../../common/openPanel';
import { setFcComp } from '../../../common/uiFormat';
import { maxProgress } from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { NetMsg_SHENGQI_ShengqiActive } from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, ProgressBar, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Dot_Shenghe } from './dotKinds';
import { shengqiLine } from './lines';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';
import { ShengqiSkillItem_IR } from './ShengqiSkillItem_IR';
import { ShengqiStepPanel } from './ShengqiStepPanel';
import { standShengqi } from './showShengqi';

/** The holy artifacts (shengqi): the player activates and raises them, which wakes their skills. */
export class SubShengqiUI extends ShengqiStepPanel {
  readonly pskinName = 'subShengqiUISkin';
  declare descBtn: Button;
  declare detailBtn: Button;
  declare lingzhuBtn: Button;
  declare shengheBtn: Button;
  declare keyinBtn: Button;
  declare composeBtn: Button;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvGrp: Group;
  declare lvLabel: Label;
  declare inactImg: Image;
  declare fcComp: FcCell;
  declare skillAuxScroller: Scroller;
  declare skillPreBtn: Button;
  declare skillNextBtn: Button;
  declare actGrp: Group;
  declare actItemComp: ItemCell;
  declare actItemNameLabel: Label;
  declare actItemCostLabel: Label;
  declare activeBtn: Button;
  declare getSrcLabel: Label;
  declare srcLabel: Label;
  declare upgradeGrp: Group;
  declare expBar: ProgressBar;
  protected override readonly descKey = 'tianming_shengqi_desc';
  protected override readonly descSound = 0;
  protected readonly isKenyin = false;
  protected readonly line = shengqiLine;
  private skills!: IconStrip<ShengqiSkillItem_IR['data']>;
  private showModel!: (id: number) => void;

  /**
   * Depends on the selection, so it is computed at each use; a stored value would go stale when
   * another artifact is chosen.
   */
  private get activeItemId(): number {
    return ShengqiCfg.ins().getShengqiActiveItemId(this.lineId);
  }
  protected items(): number[] {
    // The first item pays for upgrades and the second for activation, so either part of the panel
    // follows the bag.
    return [ShengqiCfg.ins().getShengqiUpgradeItemId(), this.activeItemId];
  }

  protected override initCommon(): void {
    // The base builds the artifact strip, without which lineId cannot be read, so it has to run
    // before the code below.
    super.initCommon();
    this.showModel = standShengqi(this.mcGrp, this.nameLabel);
    this.skills = new IconStrip(this, {
      scroller: this.skillAuxScroller,
      preBtn: this.skillPreBtn,
      nextBtn: this.skillNextBtn,
      ir: ShengqiSkillItem_IR,
      irsn: 'shengqi_skillitem01',
      // The artifact's id goes along with the skill's, since a skill's state depends on the level
      // of the artifact that owns it.
      item: (skillId) => ({ id: this.lineId, skillId }),
      picked: () => {},
    });
    this.bindTap(this.detailBtn, () => openPanel(Panel.Panel_ShengqiDetailUI, { id: this.lineId }));
    this.bindTap(this.shengheBtn, () => openPanel(Panel.Panel_ShengqiShengheUI, { id: this.lineId }));
    this.bindTap(this.keyinBtn, () => openPanel(Panel.Panel_ShengqiKeyinUI, { id: this.lineId }));
    this.bindPanel(this.lingzhuBtn, Panel.Panel_ShengqiLingzhuUI);
    this.bindPanel(this.composeBtn, Panel.Panel_ShengqiComposeUI);
    this.initActivation();
  }
  private initActivation(): void {
    // The item is passed as a function so that it follows the selection, though the binding is
    // made once.
    bindActivation(actParts(this), () => this.activeItemId);
    this.bindTap(this.activeBtn, () => this.requestOnce(NetMsg_SHENGQI_ShengqiActive, { shengqiId: this.lineId }));
    for (const button of [this.activeBtn, this.shengheBtn]) this.addDotImg(button);
  }
  /**
   * These three badges do not depend on the chosen artifact. The dot of the core does, so it is
   * switched by hand in refreshShengheDot.
   */
  protected override regDots(): void {
    this.regDot(Badge.ShengqiCompose, this.composeBtn);
    this.regDot(Badge.ShengqiLingzhu, this.lingzhuBtn);
    this.regDot(Badge.ShengqiKeyin, this.keyinBtn);
  }
  protected override onDotsChanged(): void {
    // The base redraws the strip with its dots; the core's button lies outside the strip and needs
    // its own update.
    super.onDotsChanged();
    this.refreshShengheDot();
  }
  private refreshShengheDot(): void {
    this.switchDotImg(this.shengheBtn, DotUtil.isShengqiDotActive(this.lineId, Dot_Shenghe));
  }

  protected override refresh(): void {
    const { lineId: id } = this;
    const active = ShengqiMgr.ins().isShengqiActive(id);
    show(active, this.lvGrp, this.shengheBtn, this.keyinBtn, this.upgradeGrp);
    show(!active, this.inactImg, this.actGrp);
    // The pearls are shared, so one active artifact is enough for their button, even while an
    // inactive one is chosen.
    show(ShengqiMgr.ins().hasShengqiActive(), this.lingzhuBtn);
    this.showModel(id);
    this.lvLabel.text = String(ShengqiMgr.ins().getShengqiLv(id));
    this.skills.show(ShengqiCfg.ins().getShengqiSkillIds(id));
    setFcComp(this.fcComp, ShengqiMgr.ins().getShengqiFc(id));
    // A new selection changes this dot without any change of the dot rules, so waiting for
    // onDotsChanged would leave the previous artifact's state on the button.
    this.refreshShengheDot();
    // Exactly one of the two parts is filled. Activation costs one piece of the artifact's item,
    // and the result of showActivation sets the dot on its button.
    if (active) this.refreshUpgradeGrp();
    else this.switchDotImg(this.activeBtn, showActivation(actParts(this), [this.activeItemId, 1]));
  }
  private refreshUpgradeGrp(): void {
    const { lineId: id } = this;
    // The exp counts from the start of the present level, so the bar's maximum is the need of that
    // level alone: 30 of 120 fills a quarter.
    this.expBar.maximum = ShengqiCfg.ins().getShengqiUpgradeExp(id, ShengqiMgr.ins().getShengqiLv(id));
    this.expBar.value = ShengqiMgr.ins().getShengqiExp(id);
    // At the top there is no next level to fill, so the bar is told to show its end state instead
    // of a share.
    maxProgress(this.expBar, !isBelowTop(shengqiLine, id));
    this.refreshCost();
  }
}
