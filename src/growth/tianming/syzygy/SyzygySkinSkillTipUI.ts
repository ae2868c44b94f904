/*
 * Fills a tip for one skill of a skin, either active or passive. The two kinds lie in separate
 * tables, so isZhudong has to match the id: the flag picks the tables for icon, name and
 * description as well as the type shown.
 */
import { picture } from '../../../common/picture';
import { Frame_Orange, Type_Active, Type_Passive } from './skillCells';
import { SkillTip, type SkillOf } from './SkillTip';
import { SyzygyCfg } from './SyzygyCfg';

/** A skill that comes with a skin; it has no levels. */
export class SyzygySkinSkillTipUI extends SkillTip<SkillOf & { isZhudong: boolean }> {
  readonly pskinName = 'syzygySkinSkillTipUISkin';

  protected override refresh(): void {
    const { skillId, isZhudong } = this.data;
    const cfg = SyzygyCfg.ins();
    const icon = isZhudong ? cfg.getSkinZhudongSkillIcon(skillId) : cfg.getSkinZSkillIcon(skillId);
    this.skillComp.showSkill({ icon: picture('skill', icon), frame: Frame_Orange, type: isZhudong ? Type_Active : Type_Passive });
    this.showTitle(cfg.getSkinSkillName(skillId, isZhudong));
    this.xiaoLabel.text = cfg.getSkinSkillDesc(skillId, isZhudong);
  }
}
