/*
 * Draws one row of the skill list for the skill id that is its data. Each change of data redraws
 * the whole row, with texts and prices from SkillCfg and the learnt level from SkillMgr. A tap
 * only sends the upgrade request; the row changes no level itself.
 */
import { PanelRow } from '../../app/PanelRow';
import { SN } from '../../boot/SN';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { setGrey } from '../../common/uiTouch';
import { NetMsg_SKILL_Upgrade } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { RoleMgr } from '../RoleMgr';
import { SkillCfg } from './SkillCfg';
import { SkillMgr } from './SkillMgr';

/** One skill of the role, by its id. */
export class SkillItemIR extends PanelRow<number> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;
  declare costGrp: Group;
  declare costLabel: Label;
  declare upBtn: Button;
  declare maxLabel?: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.upBtn, () => this.requestOnce(NetMsg_SKILL_Upgrade, { skillId: this.data }));
  }

  override dataChanged(): void {
    const cfg = SkillCfg.ins();
    const lv = SkillMgr.ins().getSkillLv(this.data);
    this.iconImg.source = cfg.getSkillIconUrl(this.data);
    setGrey(this.iconImg, !lv);
    this.nameLabel.text = cfg.getSkillName(this.data);
    this.lvLabel.text = lv ? `Lv.${lv}` : SN.GS('skill_no_act').replace('LV', String(cfg.getSkillUnlockLv(this.data)));
    // A skill at level 0 is described as it would be at level 1.
    this.descLabel.text = cfg.getSkillDesc(this.data, lv || 1);
    // Level 0 short-circuits to a price of 0, so no price is looked up for a skill that is not
    // learnt.
    this.showCost(lv && cfg.getSkillUpCost(lv));
    // Goes by the price alone. A skill held back by the role's level, say 3 at role level 3, keeps
    // its button, which canUpgrade() then disables.
    const atTop = lv > 0 && !cfg.getSkillUpCost(lv);
    this.upBtn.visible = !atTop;
    if (this.maxLabel) this.maxLabel.visible = atTop;
    this.upBtn.enabled = SkillMgr.ins().canUpgrade(this.data);
  }
  /** Shows the price; 0 hides it, for a skill that is not learnt or at its top. */
  private showCost(cost: number): void {
    this.costGrp.visible = cost > 0;
    this.costLabel.text = String(cost);
    this.costLabel.textColor = RoleMgr.ins().getCoin() >= cost ? GREEN_COLOR1 : RED_COLOR1;
  }
}
