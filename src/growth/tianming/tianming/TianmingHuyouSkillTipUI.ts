import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { fontTag } from '../../../common/uiRichText';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { Aux2Util } from '../../aux2/Aux2Util';
import type { HuyouSkillCell } from './HuyouSkillCell';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

/** Pixels between two parts of the text, and below the last one. */
const GAP = 10;
const LV_COLOUR = '00ff00';

/** Tells of a skill of the guard: what it does, what its next level does and when that comes. */
export class TianmingHuyouSkillTipUI extends PanelUILayer<{ skillId: number }> {
  readonly pskinName = 'tianmingHuyouSkillTipUISkin';
  declare bgImg: Image;
  declare commonSkillComp: HuyouSkillCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare curGrp: Group;
  declare curDescLabel: Label;
  declare nextGrp: Group;
  declare nextDescLabel: Label;
  /** Stays hidden: at the top the current text says it all. */
  declare maxGrp: Group;
  declare maxDescLabel: Label;
  declare condGrp: Group;
  declare condDescLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
    const [cfg, { skillId }] = [TianmingCfg.ins(), this.data];
    const quality = cfg.getHuyouSkillQualityLv(skillId);
    this.nameLabel.text = cfg.getHuyouSkillName(skillId);
    this.nameLabel.textColor = Aux2Util.getActiveLvColor(quality);
    const { iconImg, bgImg, typeImg, lvImg, lvLabel } = this.commonSkillComp;
    iconImg.source = cfg.getHuyouSkillIconUrl(skillId);
    bgImg.source = Aux2Util.getPassiveBg(quality);
    typeImg.source = '67beidong';
    show(false, lvImg, lvLabel);
  }
  protected override refresh(): void {
    const [cfg, { skillId }] = [TianmingCfg.ins(), this.data];
    const lv = TianmingMgr.ins().getHuyouSkillLv(skillId);
    const isTop = lv >= cfg.getHuyouSkillMaxLv(skillId);
    this.lvLabel.text = lv + SN.GS('ji');
    this.curDescLabel.text = cfg.getHuyouSkillDesc(skillId, lv);
    show(false, this.maxGrp);
    show(!isTop, this.nextGrp, this.condGrp);
    if (isTop) return this.endBelow(this.curGrp, this.curDescLabel);
    this.nextDescLabel.text = cfg.getHuyouSkillDesc(skillId, lv + 1);
    this.condDescLabel.htmlText = SN.GS('tianming_huyou_skill_cond') + fontTag(LV_COLOUR, nextLvNeeds(skillId, lv) + SN.GS('ji'));
    this.nextGrp.y = below(this.curGrp, this.curDescLabel);
    this.condGrp.y = below(this.nextGrp, this.nextDescLabel);
    this.endBelow(this.condGrp, this.condDescLabel);
  }
  private endBelow(group: Group, text: Label): void {
    this.bgImg.height = below(group, text) - this.bgImg.y;
  }
}

const below = (group: Group, text: Label): number => group.y + text.y + text.textHeight + GAP;
/** The guard's level: that which unlocks the skill, as long as it is locked. */
function nextLvNeeds(skillId: number, lv: number): number {
  const unlockLv = TianmingCfg.ins().getHuyouSkillActiveLv(skillId);
  return unlockLv > TianmingMgr.ins().getHuyouLv() ? unlockLv : TianmingCfg.ins().getHuyouSkillNextUnlockLv(skillId, lv);
}
