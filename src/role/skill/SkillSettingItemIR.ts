/*
 * Draws one row of the order in which skills are used, and asks the server to move its skill up.
 * The name and icon come from SkillCfg, the description from SkillMgr at the learnt level.
 */
import { PanelRow } from '../../app/PanelRow';
import { NetMsg_Skill_MoveUpSkill } from '../../ids/netMessages';
import { type Button, type Image, type Label } from '../../platform/ui/controls';
import { SkillCfg } from './SkillCfg';
import { SkillMgr, type SkillOrder } from './SkillMgr';

export class SkillSettingItemIR extends PanelRow<SkillOrder> {
  declare nameLabel: Label;
  declare descLabel: Label;
  declare iconImg: Image;
  declare upBtn: Button;
  /** Its turn, from 1. */
  declare orderLabel?: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.upBtn, () => this.moveUp());
  }
  /**
   * Moves nothing locally: the row changes when the panel hands it new data from SkillMgr.
   */
  protected moveUp(): void {
    this.requestOnce(NetMsg_Skill_MoveUpSkill, { skillId: this.data.skillId });
  }

  override dataChanged(): void {
    const { skillId } = this.data;
    this.nameLabel.text = SkillCfg.ins().getSkillName(skillId);
    this.descLabel.text = SkillMgr.ins().getSkillDesc(skillId);
    this.iconImg.source = SkillCfg.ins().getSkillIconUrl(skillId);
    // The row at index 0 has nothing above it, so it gets no button.
    this.upBtn.visible = this.itemIndex > 0;
    if (this.orderLabel) this.orderLabel.text = String(this.itemIndex + 1);
  }
}
