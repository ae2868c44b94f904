/*
 * Extends a row of the skill list with the name, level, description and icon of the rune bound to
 * that skill. The rune is looked up from the skill id each time the row gets data.
 */
import { SN } from '../../boot/SN';
import { GREEN_COLOR1_STR } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';
import { LocalMsg_FUYIN_MoveUpSkill } from '../../ids/localMessages';
import type { Image, Label } from '../../platform/ui/controls';
import { SkillCfg } from '../skill/SkillCfg';
import { SkillMgr } from '../skill/SkillMgr';
import { SkillSettingItemIR } from '../skill/SkillSettingItemIR';
import { FuyinCfg } from './FuyinCfg';
import { FuyinMgr } from './FuyinMgr';

export class FuyinSkillSettingItemIR extends SkillSettingItemIR {
  declare fuyinNameLabel: Label;
  declare fuyinDescLabel: Label;
  declare fuyinIconImg: Image;

  protected override moveUp(): void {
    // The local message goes out before the inherited move, so it is sent while that move has not
    // yet begun.
    SN.DLM(LocalMsg_FUYIN_MoveUpSkill, { skillId: this.data.skillId });
    super.moveUp();
  }

  override dataChanged(): void {
    super.dataChanged();
    const { skillId } = this.data;
    // Written after the inherited dataChanged, so that this text with the level is the one that
    // remains.
    this.nameLabel.htmlText = withLv(SkillCfg.ins().getSkillName(skillId), SkillMgr.ins().getSkillLv(skillId));
    this.showRune(FuyinCfg.ins().getFuyinId(skillId));
  }
  /** A skill without a rune leaves its half empty. */
  private showRune(rune: number): void {
    const cfg = FuyinCfg.ins();
    const lv = FuyinMgr.ins().getSkillLv(rune);
    // Rune 0 has to blank all three parts, or a row that is given new data would keep the rune it
    // showed before.
    this.fuyinNameLabel.htmlText = rune ? withLv(cfg.getSkillName(rune), lv) : '';
    this.fuyinDescLabel.text = rune ? cfg.getSkillDesc(rune, lv) : '';
    this.fuyinIconImg.source = rune ? cfg.getSkillIconUrl(rune) : '';
  }
}

const withLv = (name: string, lv: number): string => `${name}   ${fontTag(GREEN_COLOR1_STR, lv + SN.GS('ji'))}`;
