import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_Skill_MoveUpSkill } from '../../ids/netMessages';
import { ArrayCollection, type List } from '../../platform/ui/controls';
import { SkillMgr, type SkillOrder } from './SkillMgr';
import { SkillSettingItemIR } from './SkillSettingItemIR';

/** The order in which the role uses its skills. */
export class SkillSettingUI extends PanelUILayer {
  readonly pskinName: string = 'skillSettingUISkin';
  declare bgComp?: BgComp;
  declare skillList: List<SkillOrder>;
  protected readonly row: { ir: typeof SkillSettingItemIR; irsn: string } = { ir: SkillSettingItemIR, irsn: 'skill_settingitem01' };
  private readonly skills = new ArrayCollection([...SkillMgr.ins().getActOrderSkillList()]);

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.skillList, { dp: this.skills, ...this.row });
  }
  /** In place, so that the list stays where the player has scrolled it. */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_Skill_MoveUpSkill, () => {
      SkillMgr.ins()
        .getActOrderSkillList()
        .forEach((skill, i) => this.skills.replaceItemAt(skill, i));
    });
  }
}
