/*
 * Fills a tip for one passive skill of a red beast, addressed by the beast and skill ids in the
 * panel's data. Texts and icon come from the config, the level from the manager, which derives it
 * from the quality of the weakest supporter. A skin takes a short path: empty icon and level, then
 * an early return.
 */
import { SN } from '../../../boot/SN';
import { picture } from '../../../common/picture';
import { RED_COLOR2 } from '../../../common/uiColors';
import type { Label } from '../../../platform/ui/controls';
import { Frame_Red, Type_Passive } from './skillCells';
import { SkillTip } from './SkillTip';
import { Quality_Red, SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';

/** The skill with which a red beast resists others. */
export class SyzygyDiKangWeiYaSkillTipUI extends SkillTip {
  readonly pskinName = 'syzygyDiKangWeiYaSkillTipUISkin';
  declare lvLabel: Label;
  declare tipLabel: Label;

  protected override refresh(): void {
    const { hetiId, skillId, isSkin } = this.data;
    const cfg = SyzygyCfg.ins();
    const mgr = SyzygyMgr.ins();
    // Cleared first, because both early returns below leave this label as it is here.
    this.tipLabel.text = '';
    this.lvLabel.text = String(mgr.getBdSkillLvById(hetiId));
    this.skillComp.showSkill({ icon: isSkin ? '' : picture('skill', cfg.getBSkillIcon(skillId)), frame: Frame_Red, type: Type_Passive });
    if (isSkin) return;
    this.showTitle(cfg.getBSkillName(skillId));
    this.xiaoLabel.text = cfg.getBSkillDesc(skillId);
    // The red hint needs both: the skill is the second passive one listed for red quality, and the
    // beast is still below red.
    if (skillId !== cfg.getBeastBeiSkillById(hetiId, Quality_Red)[1] || mgr.getBeastQualityById(hetiId) >= Quality_Red) return;
    this.tipLabel.text = SN.GS('syzygy_skill_tip_show_text_3');
    this.tipLabel.textColor = RED_COLOR2;
  }
}
