/*
 * Reuses the inherited skill list with another row renderer and its own skin name.
 */
import { NetMsg_FUYIN_onFuyinInfoNty, NetMsg_SKILL_onSkillInfoNty, NetMsg_Skill_MoveUpSkill } from '../../ids/netMessages';
import { SkillSettingUI } from '../skill/SkillSettingUI';
import { FuyinSkillSettingItemIR } from './FuyinSkillSettingItemIR';

/** The order of the skills again, each beside its rune. */
export class FuyinSettingUI extends SkillSettingUI {
  /**
   * The rune push belongs here because the rows also show rune levels and descriptions.
   */
  protected override readonly redrawsOn = [NetMsg_Skill_MoveUpSkill, NetMsg_SKILL_onSkillInfoNty, NetMsg_FUYIN_onFuyinInfoNty];
  protected override readonly row = { ir: FuyinSkillSettingItemIR, irsn: 'fuyin_skill_settingitem01' };
}
