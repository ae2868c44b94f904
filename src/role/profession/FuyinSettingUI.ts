import { SkillSettingUI } from '../skill/SkillSettingUI';
import { FuyinSkillSettingItemIR } from './FuyinSkillSettingItemIR';

/** The order of the skills again, each beside its rune. */
export class FuyinSettingUI extends SkillSettingUI {
  protected override readonly row = { ir: FuyinSkillSettingItemIR, irsn: 'fuyin_skill_settingitem01' };
}
