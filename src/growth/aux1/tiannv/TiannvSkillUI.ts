/*
 * Shows one selected skill at a time, with its present and next effect, and raises it for skill
 * books. The selected id is the state that the drawing methods share: a tap on a cell changes it
 * and redraws everything. Level, top and price come from the same skill line that decides the dot
 * on the button, so panel and dot follow one rule. A raise is requested from the server, and the
 * panel redraws from the managers once the reply is in.
 */
import { AuxDotTypeMgr } from '../../../app/dot/AuxDotTypeMgr';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { canRaise } from '../../../common/growth/Line';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { AuxMgr } from '../AuxMgr';
import type { AuxSkillCell } from '../AuxSkillCell';
import { auxType2Str } from '../auxTypes';
import { showTNSkill, tnSkillLine } from './tnSkills';

/** Pixels between a skill's name and its level. */
const NAME_GAP = 10;

/** The active skills of the tiannv: what they do, and a level more for skill books. */
export class TiannvSkillUI extends PanelUILayer<{ skillId: number }> {
  readonly pskinName = 'tiannvSkillUISkin';
  /**
   * Both can change what is shown: the first message brings new skill levels, the second a role
   * level that may unlock a skill.
   */
  protected override readonly redrawsOn = [Net.NetMsg_AUX_onAuxInfoNty, Net.NetMsg_PLAYER_onPlayerUpgrade];
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare skillCompList: Parts<AuxSkillCell, 4>;
  declare selImg: Image;
  declare skillNameLabel: Label;
  declare skillLvLabel: Label;
  declare inactImg: Image;
  declare maxLvImg: Image;
  declare curEffGrp: Group;
  declare curDescLabel: Label;
  /** What the next level gives; this group moves up while the skill is not learnt. */
  declare nextEffGrp: Group;
  declare nextDescLabel: Label;
  declare activeCondGrp: Group;
  declare activeCondLabel: Label;
  declare upgradeGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare itemCostLabel: Label;
  declare itemCountLabel: Label;
  declare upgradeSkillBtn: Button;
  private readonly auxType = AuxType_tiannv;
  private readonly cfg = AuxMgr.ins().getCfg(AuxType_tiannv);
  private readonly mgr = AuxMgr.ins().getMgr(AuxType_tiannv);
  /**
   * Field initialisers run after the base constructor, so data must already be set there.
   */
  private skillIdSel = this.data.skillId;
  private effGrp1PosY = 0;
  private effGrp2PosY = 0;

  /**
   * Worked out anew at each reading, because the book and its cost depend on the selected skill's
   * kind and level.
   */
  private get price(): readonly [itemId: number, need: number] {
    return tnSkillLine.price(this.skillIdSel)[0];
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.upgradeSkillBtn, () => this.upgradeSkill());
    this.addDotImg(this.upgradeSkillBtn);
    // The id is looked up at the tap, from the cell's place in the list of skills.
    this.skillCompList.forEach((comp, i) => comp.iconImg.aett(() => this.selSkill(this.cfg.getTNActSkillIds()[i])));
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.price[0]));
    // Both heights must be taken before the first refresh, since refreshAttr moves the lower
    // group.
    this.effGrp1PosY = this.curEffGrp.y;
    this.effGrp2PosY = this.nextEffGrp.y;
    this.titleLabel.text = UIUtil.getTitleStr(`${auxType2Str(this.auxType)}jineng`);
  }
  protected override regNetMsgHdlrs(): void {
    // A changed bag affects only the cost, the count and the dot, so the rest is not redrawn.
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => this.refreshUpgradeGrp());
  }
  protected override regDots(): void {
    // The four dots belong to the cells by place and stay put when another skill is selected.
    const dots = AuxDotTypeMgr.ins().getAuxDotType(this.auxType)!;
    this.regDot(dots.sub_aux_ui_skill_comp1, this.skillCompList[0]);
    this.regDot(dots.sub_aux_ui_skill_comp2, this.skillCompList[1]);
    this.regDot(dots.sub_aux_ui_skill_comp3, this.skillCompList[2]);
    this.regDot(dots.sub_aux_ui_skill_comp4, this.skillCompList[3]);
  }
  private selSkill(skillId: number): void {
    if (skillId === this.skillIdSel) return;
    this.skillIdSel = skillId;
    this.refresh();
  }

  protected override refresh(): void {
    this.refreshAttr();
    this.refreshSkillComp();
    this.refreshUpgradeGrp();
    this.refreshSelImg();
  }
  private refreshAttr(): void {
    const { cfg, skillIdSel: skillId } = this;
    const lv = this.mgr.getTNActSkillLv(skillId);
    // Level 0 stands for not learnt. The panel then shows the condition and, as the next effect,
    // the text for level 1.
    const learnt = lv > 0;
    const isTop = lv >= cfg.getMaxSkillLv();
    this.skillNameLabel.text = cfg.getTNActSkillName(skillId);
    this.skillLvLabel.text = lv + SN.GS('ji');
    this.skillLvLabel.visible = this.curEffGrp.visible = learnt;
    // Only labels that are shown take part, so the name of an unlearnt skill is centred by itself.
    UIUtil.centerHorzLabelList(learnt ? [this.skillNameLabel, this.skillLvLabel] : [this.skillNameLabel], 0, NAME_GAP);
    this.curDescLabel.text = learnt ? cfg.getTNActSkillDescByLv(skillId, lv) : '';
    this.nextEffGrp.visible = !isTop;
    // With no current effect to show, the next one takes its place at the top.
    this.nextEffGrp.y = learnt ? this.effGrp2PosY : this.effGrp1PosY;
    // No text is asked for beyond the top: with a top of 10, level 9 previews level 10 and level
    // 10 previews nothing.
    this.nextDescLabel.text = isTop ? '' : cfg.getTNActSkillDescByLv(skillId, lv + 1);
    this.maxLvImg.visible = isTop;
    this.inactImg.visible = this.activeCondGrp.visible = !learnt;
    this.activeCondLabel.text = SN.GS('partner_skill_active_cond').replace('LV', String(cfg.getTNActSkillUnlockLv(skillId)));
  }
  private refreshSkillComp(): void {
    const ids = this.cfg.getTNActSkillIds();
    this.skillCompList.forEach((comp, i) => {
      comp.visible = i < ids.length;
      if (comp.visible) showTNSkill(comp, ids[i]);
    });
  }
  private refreshUpgradeGrp(): void {
    const [itemId, need] = this.price;
    const lv = tnSkillLine.lv(this.skillIdSel);
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    // Hidden at both ends: an unlearnt skill comes with the role's level and not with books, and
    // one at its top can't be raised. With a top of 10 the group shows for levels 1 to 9.
    this.upgradeGrp.visible = lv > 0 && lv < tnSkillLine.top(this.skillIdSel);
    this.switchDotImg(this.upgradeSkillBtn, canRaise(tnSkillLine, this.skillIdSel));
    UIUtil.initBagItem2ById(this.itemComp, itemId);
    this.itemNameLabel.text = BagCfg.ins().getItemName(itemId);
    this.itemCostLabel.text = `*${need}`;
    this.itemCountLabel.text = String(held);
    // Holding exactly the cost counts as enough: 1 of 2 is red, 2 of 2 is green.
    this.itemCountLabel.textColor = held < need ? UIUtil.RED_COLOR1 : UIUtil.GREEN_COLOR1;
  }
  private refreshSelImg(): void {
    // An id that is not in the list gives -1, which becomes 0, so the mark falls on the first
    // cell.
    const at = this.skillCompList[Math.max(this.cfg.getTNActSkillIds().indexOf(this.skillIdSel), 0)];
    // Centres the mark on the icon, also when it is the larger one. With a cell at 100, its icon
    // at 10 and 80 wide, and a mark 90 wide, x is 100 + 10 - 5 = 105.
    this.selImg.x = at.x + at.iconImg.x + (at.iconImg.width - this.selImg.width) / 2;
    this.selImg.y = at.y + at.iconImg.y + (at.iconImg.height - this.selImg.height) / 2;
  }

  private upgradeSkill(): void {
    const { auxType, skillIdSel: skillId } = this;
    const [itemId, need] = this.price;
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // A cost of 0 means that there is no step to pay for, so nothing is sent.
    if (!need) return;
    // The shop is asked for the shortfall alone: a cost of 2 with 1 held gives 1. The request
    // names the first kind even for another kind's skill, since the levels of all skills are kept
    // there.
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else this.requestOnce(Net.NetMsg_AUX_upgradeSkill, { auxType, skillId }, () => this.refresh());
  }
}
