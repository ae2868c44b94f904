import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { fontTag } from '../../../common/uiRichText';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2Util } from '../Aux2Util';
import type { TianxianSkillCell } from './TianxianSkillCell';

/** Pixels between two texts, and the height of the hint. */
const GAP = 10;
const HINT = 20;
const COND = '00ff00';

interface Shown {
  typeId: number;
  skillId: number;
  /** The stage of the soul that is described. */
  stageLv: number;
  /** The skill is only described: the next level and its price are left out, whatever the player has. */
  isDisplay?: boolean;
}

/** The xian skill of a tianxian: what it does, and what the next stage of the soul will make of it. */
export class TianxianSkillTipUI extends PanelUILayer<Shown> {
  readonly pskinName = 'tianxianSkillTipUISkin';
  declare bgImg: Image;
  declare commonSkillComp: TianxianSkillCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curDescLabel: Label;
  declare nextGrp: Group;
  declare nextDescLabel: Label;
  declare condGrp: Group;
  declare condDescLabel: Label;
  declare activeTipLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { typeId, skillId, stageLv, isDisplay = false } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    const lv = cfg.getHuahunUpstageSkillLv(typeId, stageLv);
    const top = cfg.getHuahunUpstageSkillLv(typeId, cfg.getHuahunUpstageMaxLv(typeId));
    this.nameLabel.text = cfg.getPassiveSkillName2(skillId);
    this.nameLabel.textColor = Aux2Util.getActiveLvColor(cfg.getQuality(typeId));
    this.lvLabel.text = lv + SN.GS('ji');
    this.commonSkillComp.showXianSkill(typeId, stageLv);
    show(false, this.commonSkillComp.lvLabel);
    this.curDescLabel.htmlText = lv > 0 ? cfg.getPSkillDescByLv(skillId, lv) : SN.GS('aux_skill_inactive');
    show(!isDisplay && !Aux2Mgr.ins().getMgr(AuxType_tianxian).checkXianyuanSkillActive(typeId), this.activeTipLabel);
    show(top > lv, this.nextGrp, this.condGrp);
    if (top > lv) {
      this.nextDescLabel.htmlText = cfg.getPSkillDescByLv(skillId, lv + 1);
      this.condDescLabel.htmlText = SN.GS('tianxian_huahun_up_skill_cond') + fontTag(COND, lv + 1 + SN.GS('jie'));
    }
    this.placeTexts();
  }
  /** The texts stand below each other, as long as they are; the frame ends below the last one. */
  private placeTexts(): void {
    const { curDescLabel, nextGrp, nextDescLabel, condGrp, condDescLabel, activeTipLabel, bgImg } = this;
    let end = curDescLabel.y + curDescLabel.textHeight;
    if (nextGrp.visible) {
      nextGrp.y = end + GAP;
      condGrp.y = nextGrp.y + nextDescLabel.y + nextDescLabel.textHeight + GAP;
      end = condGrp.y + condDescLabel.y + condDescLabel.textHeight;
      bgImg.height = end + GAP;
    }
    if (!activeTipLabel.visible) return;
    activeTipLabel.y = end + GAP;
    bgImg.height = Math.max(bgImg.height, end + GAP) + HINT;
  }
}
