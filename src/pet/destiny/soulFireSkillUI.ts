/*
 * Fills the inherited skill tip with the icon, name and level of one soul fire's skill; the level
 * shown is that of the soul fire itself.
 */
import { SkillTip } from './SkillTip';
import { SoulFireCfg } from './SoulFireCfg';
import { SoulFireMgr } from './SoulFireMgr';

/** The skill of one soul fire. */
export class soulFireSkillUI extends SkillTip {
  readonly pskinName = 'soulFireSkillUISkin';

  protected override initCommon(): void {
    super.initCommon();
    const { id } = this.data;
    const cfg = SoulFireCfg.ins();
    this.skillComp.iconImg.source = cfg.getSoulFireSkillIconById(id);
    this.nameLabel.text = cfg.getSoulFireSkillNameById(id);
    this.showLv(SoulFireMgr.ins().getSoulFireLv(id), cfg.getMaxLv(id));
  }
}
