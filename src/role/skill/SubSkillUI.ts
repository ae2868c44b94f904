/*
 * Lists the role's skills and offers to raise them all at once. SkillMgr works out the plan for
 * that; the panel redraws when levels, coin or the role's level change, since each of these can
 * change what is affordable or allowed.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import * as Net from '../../ids/netMessages';
import { Panel_SkillSetting } from '../../ids/panels';
import { ArrayCollection, type Button, type List } from '../../platform/ui/controls';
import { SkillCfg } from './SkillCfg';
import { SkillItemIR } from './SkillItemIR';
import { SkillMgr } from './SkillMgr';

/** The role's skills: what they do and what the next level costs. */
export class SubSkillUI extends PanelUILayer {
  readonly pskinName = 'subSkillUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_SKILL_onSkillInfoNty, Net.NetMsg_PLAYER_onCoinChange, Net.NetMsg_PLAYER_onPlayerUpgrade];
  declare skillList: List<number>;
  declare upAllBtn: Button;
  declare settingBtn: Button;
  /**
   * Filled once for each panel; later redraws keep these ids.
   */
  private readonly skills = new ArrayCollection(SkillCfg.ins().getAllSkillIds());

  protected override initCommon(): void {
    this.bindList(this.skillList, { dp: this.skills, ir: SkillItemIR, irsn: 'skill_item01' });
    this.bindTap(this.upAllBtn, () => this.upAll());
    this.bindPanel(this.settingBtn, Panel_SkillSetting);
    this.addDotImg(this.upAllBtn);
  }
  protected override refresh(): void {
    // The ids stay the same while their levels and prices change, so the rows have to be told to
    // redraw.
    this.skills.refresh();
    this.upAllBtn.enabled = SkillMgr.ins().getUpAllSkillData().length > 0;
    this.switchDotImg(this.upAllBtn, this.upAllBtn.enabled);
  }

  /**
   * Plans again at the tap, so the request fits the coin held at that moment.
   */
  private upAll(): void {
    this.requestOnce(Net.NetMsg_SKILL_UpgradeAll, { skillList: SkillMgr.ins().getUpAllSkillData() });
  }
}
