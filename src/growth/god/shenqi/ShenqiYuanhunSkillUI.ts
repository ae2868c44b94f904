/*
 * Shows the three soul skills of one artifact and raises the selected one. The selection is the
 * only progress-related state kept here; levels are read from `ShenqiMgr` each time, so a push or
 * an answer shows up on the next refresh. A refresh draws the effects, the cells and the cost in
 * turn, then moves the frame onto the selected cell. An upgrade checks level, price and stock
 * before it sends anything.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_SHENQI_onShenQiYuanHunInfoNty, NetMsg_SHENQI_YuanhunSkillUpgrade } from '../../../ids/netMessages';
import { escapeText } from '../../../platform/text/markup';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { ShenqiYuanhunCfg } from './layerCfgs';
import { ShenqiMgr } from './ShenqiMgr';
import type { YuanhunSkillCell } from './YuanhunSkillCell';

/** Raises the three skills that the primal soul of an artifact has. */
export class ShenqiYuanhunSkillUI extends PanelUILayer<{ shenqiId: number; skillId: number }> {
  readonly pskinName = 'shenqiYuanhunSkillUISkin';
  protected override readonly redrawsOn = [NetMsg_SHENQI_onShenQiYuanHunInfoNty, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare skillCompList: Parts<YuanhunSkillCell, 3>;
  declare selImg: Image;
  declare skillNameLabel: Label;
  declare curEffGrp: Group;
  declare attrLabelList: Parts<Label, 3>;
  /** Hidden at the top; then the current effect stands in the middle of both. */
  declare nextEffGrp: Group;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare upgradeGrp: Group;
  declare itemComp: ItemCell;
  declare itemNameLabel: Label;
  declare itemCountLabel: Label;
  declare upgradeSkillBtn: Button;
  private readonly itemId = ShenqiMgr.ins().getYuanhunSkillItemId();
  /**
   * Starts with the skill the caller asked for; after that only `select` changes it, and a redraw
   * keeps it.
   */
  private selSkillId = this.data.skillId;
  private curEffY = 0;
  private nextEffY = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The resting heights must be read before the first refresh, since `refreshEffects` moves the
    // current group. Taken later, they could already hold the middle position.
    this.curEffY = this.curEffGrp.y;
    this.nextEffY = this.nextEffGrp.y;
    // Skill ids run from 1 in the order of the cells, so the cell at index 0 stands for skill 1.
    // The refresh uses the same rule, and subtracts 1 to get from the selected skill back to its
    // cell.
    this.skillCompList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.select(i + 1), false));
    this.bindTap(this.upgradeSkillBtn, () => this.upgradeSkill());
    this.addDotImg(this.upgradeSkillBtn);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.itemId));
  }
  private get selLv(): number {
    return ShenqiMgr.ins().getYuanhunSkillLv(this.data.shenqiId, this.selSkillId);
  }
  private select(skillId: number): void {
    if (skillId === this.selSkillId) return;
    this.selSkillId = skillId;
    this.refresh();
  }

  protected override refresh(): void {
    this.refreshEffects();
    this.skillCompList.forEach((cell, i) => cell.show(this.data.shenqiId, i + 1));
    this.refreshUpgradeGrp();
    const cell = this.skillCompList[this.selSkillId - 1];
    // Centres the frame on the cell even if their sizes differ: a cell at 100 with a width of 80
    // and a frame of 100 gives 100 - (100 - 80) / 2 = 90, so the frame stands out by 10 on either
    // side.
    this.selImg.x = cell.x - (this.selImg.width - cell.width) / 2;
    this.selImg.y = cell.y - (this.selImg.height - cell.height) / 2;
  }
  private refreshEffects(): void {
    const cfg = ShenqiYuanhunCfg.ins();
    const { selSkillId: skillId, selLv: lv } = this;
    const isTop = lv >= cfg.getMaxSkillLv(skillId);
    this.skillNameLabel.text = cfg.getSkillName(skillId);
    // A skill at level 0 is not unlocked and has no current attributes, while the next column
    // already shows those of level 1. At the top no row is asked for beyond the last.
    fillAttrs(this.attrLabelList, lv > 0 ? cfg.getSkillUpAttrs(skillId, lv) : [], { sep: '+', none: SN.GS('wu') });
    fillAttrs(this.nextAttrLabelList, isTop ? [] : cfg.getSkillUpAttrs(skillId, lv + 1), { sep: '+' });
    this.nextEffGrp.visible = !isTop;
    // With resting heights of 100 and 200 the current group moves to 150 at the top. Otherwise it
    // is set back to 100, which matters when the player goes from a finished skill to another.
    this.curEffGrp.y = isTop ? (this.curEffY + this.nextEffY) / 2 : this.curEffY;
  }
  private refreshUpgradeGrp(): void {
    const { selSkillId: skillId, selLv: lv } = this;
    const [, need] = ShenqiYuanhunCfg.ins().getSkillUpConsume(skillId, lv);
    // The cost is shown only between unlocking and the top. Level 0 hides it too, because this
    // panel raises skills but does not unlock them.
    this.upgradeGrp.visible = lv > 0 && lv < ShenqiYuanhunCfg.ins().getMaxSkillLv(skillId);
    if (!this.upgradeGrp.visible) return;
    const held = BagMgr.ins().getItemCountByItemId(this.itemId);
    UIUtil.initBagItem2ById(this.itemComp, this.itemId);
    this.itemNameLabel.htmlText = escapeText(BagCfg.ins().getItemName(this.itemId)) + UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, `*${need}`);
    this.itemCountLabel.text = String(held);
    this.itemCountLabel.textColor = held >= need ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.upgradeSkillBtn, need > 0 && held >= need);
  }

  private upgradeSkill(): void {
    const [itemId, need] = ShenqiYuanhunCfg.ins().getSkillUpConsume(this.selSkillId, this.selLv);
    // Stops for a skill that is not unlocked and for a level without a price, so neither reaches
    // the server.
    if (!this.selLv || !need) return;
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // Passes on only what is lacking: with 10 needed and 7 held, the player is offered a way to
    // get 3. The request is not sent in that case, and the player has to tap again afterwards.
    if (missing > 0) return ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    this.requestOnce(NetMsg_SHENQI_YuanhunSkillUpgrade, { shenQiId: this.data.shenqiId, skillIdx: this.selSkillId }, () => this.refresh());
  }
}
