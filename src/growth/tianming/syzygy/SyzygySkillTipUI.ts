/*
 * Shows the main skill of a beast at its present, next and highest level, with the supporters'
 * score and the score that the next level takes. A refresh first sets the tip to its state below
 * the top, then fills it and decides anew whether the top is reached, and fits the frame last. For
 * a skin the filling is left out.
 */
import { SN } from '../../../boot/SN';
import { picture } from '../../../common/picture';
import { ORANGE_COLOR } from '../../../common/uiColors';
import { show } from '../../../common/item/cellParts';
import { Frame_Orange, Type_Active } from './skillCells';
import { mainSkillDesc } from './skillTexts';
import { GrowingSkillTip } from './SkillTip';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';

/** The main skill of a beast, which the score of its supporters raises. */
export class SyzygySkillTipUI extends GrowingSkillTip {
  readonly pskinName = 'syzygySkillTipUISkin';

  protected override refresh(): void {
    this.showTop(false);
    if (!this.data.isSkin) this.showSkill();
    this.fitFrame();
  }
  private showSkill(): void {
    const { hetiId, skillId } = this.data;
    const cfg = SyzygyCfg.ins();
    const mgr = SyzygyMgr.ins();
    // Looked up by the beast's own main skill, while the texts follow skillId from the data, so
    // the opener must pass ids that belong together. A skill missing from the plate has level 0.
    const lv = mgr.getSkillLvById(hetiId);
    const cap = cfg.getBeastMaxSkillLvById(hetiId);
    const next = mgr.getZhuzhanNextPingById(hetiId);
    this.skillComp.showSkill({ icon: picture('skill', cfg.getZSkillIcon(skillId)), frame: Frame_Orange, type: Type_Active });
    this.showTitle(cfg.getZSkillName(skillId));
    this.lvLabel.text = String(lv);
    this.pingLabel.text = String(mgr.getZhuzhanPingById(hetiId));
    this.nextPingLabel.text = String(next);
    this.xiaoLabel.htmlText = mainSkillDesc(skillId, lv - 1);
    // Descriptions are indexed from 0, so the index lv means the next level. With level 3 of 10,
    // the three texts use indexes 2, 3 and 9.
    this.nextXiaoLabel.htmlText = mainSkillDesc(skillId, Math.min(lv, cap));
    this.maxXiaoLabel.htmlText = mainSkillDesc(skillId, cap - 1);
    this.tipLabel.text = SN.GS('syzygy_skill_tip_show_text_1');
    this.tipLabel.textColor = ORANGE_COLOR;
    this.upLabel.text = SN.GS('syzygy_zhuzhan_score_dadao') + next + SN.GS('fen');
    this.showTop(lv >= cap);
    show(lv < cap, this.nextPingLabel);
  }
}
