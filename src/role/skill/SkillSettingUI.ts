import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_SKILL_onSkillInfoNty, NetMsg_Skill_MoveUpSkill } from '../../ids/netMessages';
import { ArrayCollection, type List } from '../../platform/ui/controls';
import { SkillMgr, type SkillOrder } from './SkillMgr';
import { SkillSettingItemIR } from './SkillSettingItemIR';

/** The order in which the role uses its skills. */
export class SkillSettingUI extends PanelUILayer {
  readonly pskinName: string = 'skillSettingUISkin';
  protected override readonly redrawsOn: readonly number[] = [NetMsg_Skill_MoveUpSkill, NetMsg_SKILL_onSkillInfoNty];
  declare bgComp?: BgComp;
  declare skillList: List<SkillOrder>;
  protected readonly row: { ir: typeof SkillSettingItemIR; irsn: string } = { ir: SkillSettingItemIR, irsn: 'skill_settingitem01' };
  private readonly skills = new ArrayCollection<SkillOrder>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.skillList, { dp: this.skills, ...this.row });
  }
  /** Redraws the rows in their places, so that the list stays where the player has scrolled it. */
  protected override refresh(): void {
    this.skills.replaceAll([...SkillMgr.ins().getActOrderSkillList()]);
  }
}
