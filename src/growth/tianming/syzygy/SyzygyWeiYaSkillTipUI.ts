/*
 * Fills the tip of a beast's passive skill with its text now, its text at the highest quality and
 * the quality to reach next. The beast's own quality is raised to at least purple first, and the
 * colour names, the frame and the choice between growing and finished all follow from that.
 */
import { SN } from '../../../boot/SN';
import { picture } from '../../../common/picture';
import { ORANGE_COLOR } from '../../../common/uiColors';
import { Frame_Orange, Frame_Red, Type_Passive } from './skillCells';
import { GrowingSkillTip } from './SkillTip';
import { Quality_Orange, Quality_Purple, Quality_Red, SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';

/** By quality. */
const COLOURS = ['无', '无', '无', '无', '紫', '橙', '红'];

/** The passive skill of a beast, which grows with the beast's quality. */
export class SyzygyWeiYaSkillTipUI extends GrowingSkillTip {
  readonly pskinName = 'syzygyWeiYaSkillTipUISkin';

  protected override refresh(): void {
    const { hetiId, skillId } = this.data;
    const cfg = SyzygyCfg.ins();
    const own = SyzygyMgr.ins().getBeastQualityById(hetiId);
    const quality = Math.max(own, Quality_Purple);
    // Capped at red, the last colour: an own quality of 0 counts as 4 and names orange, 5 names
    // red, and 6 names red again.
    const next = SN.GS(COLOURS[Math.min(quality + 1, Quality_Red)]!);
    // The first passive skill at that quality is described; if there is none, id 0 is asked for.
    const descAt = (at: number): string => cfg.getBSkillDesc(cfg.getBeastBeiSkillById(hetiId, at)[0] ?? 0);
    const frame = quality === Quality_Red ? Frame_Red : Frame_Orange;
    this.skillComp.showSkill({ icon: picture('skill', cfg.getBSkillIcon(skillId)), frame, type: Type_Passive });
    this.showTitle(cfg.getBSkillName(skillId));
    this.lvLabel.text = String(SyzygyMgr.ins().getBdSkillLvById(hetiId));
    // Below orange the text for orange is shown, so the player reads what the skill will do once
    // it wakes.
    this.xiaoLabel.text = descAt(Math.max(quality, Quality_Orange));
    this.nextXiaoLabel.text = this.maxXiaoLabel.text = descAt(Quality_Red);
    this.pingLabel.text = SN.GS(COLOURS[quality]!);
    this.nextPingLabel.text = next;
    this.upLabel.text = SN.GS('合体达到PARAM色品质').replace('PARAM', next);
    this.tipLabel.text = own < Quality_Orange ? SN.GS('syzygy_skill_tip_show_text_2') : '';
    this.tipLabel.textColor = ORANGE_COLOR;
    this.showTop(quality === Quality_Red);
    this.fitFrame();
  }
}
