/*
 * Draws one row of the skill plate and lets the player move that skill. A tap sends the row's
 * current site and changes nothing locally; the new order shows when the server's push makes the
 * surrounding panel rebuild its list. A skill at level 0 is listed too, but grey and without the
 * button.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { picture } from '../../../common/picture';
import { setGrey } from '../../../common/uiTouch';
import { NetMsg_SYZYGY_HetiSkillMove } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { mainSkillDesc } from './skillTexts';
import { SyzygyCfg } from './SyzygyCfg';
import type { PlateSkill } from './SyzygyMgr';

/** A main skill on the plate. */
export class SyzygySkillSettingItem_IR extends PanelRow<PlateSkill> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;
  declare skill_gailv_label: Label;
  declare moveUpBtn: Button;

  protected override onUIComplete(): void {
    // The site is read at the tap, not at binding, so a row that has been given other data still
    // sends the right one.
    this.bindTap(this.moveUpBtn, () => this.requestOnce(NetMsg_SYZYGY_HetiSkillMove, { skillSite: this.data.site }));
  }
  override dataChanged(): void {
    const { skillId, lv } = this.data;
    const cfg = SyzygyCfg.ins();
    this.nameLabel.text = cfg.getZSkillName(skillId);
    this.lvLabel.text = String(lv);
    this.iconImg.source = picture('skill', cfg.getZSkillIcon(skillId));
    this.descLabel.htmlText = mainSkillDesc(skillId, lv - 1);
    // Rates are stored per level from index 0, in hundredths of a percent: 2500 gives 25%. Level 0
    // reads index -1, finds nothing and shows 0%.
    this.skill_gailv_label.text = `${SN.GS('syzygy_skillsetting_tip')}${(cfg.getZSkillRoundRate(skillId)[lv - 1] ?? 0) / 100}%`;
    setGrey(this, lv <= 0);
    show(lv > 0, this.moveUpBtn);
  }
}
