/*
 * Shows the skills of a star's suit and colours the one in force. The panel turns the configured
 * skill ids into rows, and each row works out for itself whether its skill applies, from the
 * star's level and the parts placed.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { GREEN_COLOR2 } from '../../../common/uiColors';
import { starLine } from './starLines';
import { TiannvStarPowerCfg } from './TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';

interface SuitSkill {
  starId: number;
  skillId: number;
}

/** All skills of a star's suit, with the star levels from which they work. */
export class TiannvStarSuitUI extends PanelUILayer<{ starId: number }> {
  readonly pskinName = 'tiannvStarSuitUISkin';
  declare bkImg: Image;
  declare titleLabel: Label;
  declare scroller: Scroller;

  protected override initCommon(): void {
    const cfg = TiannvStarPowerCfg.ins();
    const { starId } = this.data;
    // Each row needs the star as well as the skill, since level and parts are looked up by star.
    const dp = new ArrayCollection<SuitSkill>(cfg.getSuitSkillIds(starId).map((skillId) => ({ starId, skillId })));
    this.closesOnTap(this.bkImg);
    this.titleLabel.text = cfg.getStarName(starId);
    this.bindList(this.scroller, { dp, ir: TiannvStarSuitItem_IR, irsn: 'tiannv_starsuit_item01', layout: new VerticalLayout({ gap: 5 }) });
  }
}

/** A skill of the suit; the one that works now is green. */
export class TiannvStarSuitItem_IR extends ItemRenderer<SuitSkill> {
  declare descLabel: Label;
  declare condLabel: Label;
  private usualColor = 0;

  protected override onUIComplete(): void {
    // Taken from the skin before any row is painted green; read later, it could pick up the green
    // as the usual colour.
    this.usualColor = this.descLabel.textColor;
  }
  override dataChanged(): void {
    const cfg = TiannvStarPowerCfg.ins();
    const { starId, skillId } = this.data;
    const from = cfg.getSuitSkillUnlockLv(skillId);
    // All three must hold: the skill is the star's current one, the level has reached its
    // threshold, and every position has its needed part. With a threshold of 3, a star at level 2
    // fails even with a full suit.
    const works = skillId === cfg.getSuitSkillId(starId) && starLine.lv(starId) >= from && TiannvStarPowerMgr.ins().isSuitActive(starId);
    this.descLabel.text = cfg.getSuitSkillDesc(skillId);
    this.condLabel.text = SN.GS('aux_tiannv_skill_active_starpower').replace('PARAM', String(from));
    // The usual colour is set back explicitly, because a row may be given new data after it was
    // green.
    this.descLabel.textColor = works ? GREEN_COLOR2 : this.usualColor;
  }
}
