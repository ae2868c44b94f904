import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { bindTouchAction } from '../../boot/touch';
import { NetMsg_Skill_MoveUpSkill } from '../../ids/netMessages';
import { Sound_BtnTap } from '../../ids/sounds';
import { type Button, type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { SkillCfg } from './SkillCfg';
import { SkillMgr, type SkillOrder } from './SkillMgr';

export class SkillSettingItemIR extends ItemRenderer<SkillOrder> {
  declare nameLabel: Label;
  declare descLabel: Label;
  declare iconImg: Image;
  declare upBtn: Button;

  protected override onUIComplete(): void {
    bindTouchAction(this.upBtn);
    this.upBtn.aett(() => {
      SN.playEffect(Sound_BtnTap);
      this.moveUp();
    });
  }
  protected moveUp(): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_Skill_MoveUpSkill, { skillId: this.data.skillId });
  }

  override dataChanged(): void {
    const { skillId } = this.data;
    this.nameLabel.text = SkillCfg.ins().getSkillName(skillId);
    this.descLabel.text = SkillMgr.ins().getSkillDesc(skillId);
    this.iconImg.source = SkillCfg.ins().getSkillIconUrl(skillId);
  }
}
