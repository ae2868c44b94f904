/*
 * Fills a small panel from the kage id it was opened with: the skill's name, level, pictures and
 * attributes now, then what the next level would give and what it demands. The current level comes
 * from the manager, which holds what the server sent, while the texts and pictures for that level
 * come from the configuration. A tap on the panel closes it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { fillAttrs } from '../../../common/growth/attrLines';
import { show } from '../../../common/item/cellParts';
import type { Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { pairsOf } from './attrTexts';
import { kageName } from './kageLooks';
import { MagicPowerCfg } from './MagicPowerCfg';
import { type Attr, MagicPowerMgr } from './MagicPowerMgr';

/** The skill of a kage: what it gives now and on its next level. */
export class MagicPowerKageSkillUI extends PanelUILayer<{ kageId: number }> {
  readonly pskinName = 'magicPowerKageSkillUISkin';
  declare iconImg: Image;
  declare qualityImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare notLearntLabel: Label;
  declare attrLabelList: Parts<Label>;
  declare nextGrp: Group;
  declare nextAttrLabelList: Parts<Label>;
  declare condGrp: Group;
  declare condLabel: Label;
  declare maxLvLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { kageId } = this.data;
    const cfg = MagicPowerCfg.ins();
    const mgr = MagicPowerMgr.ins();
    const lv = mgr.getSkillLv(kageId);
    const isTop = lv >= cfg.getSkillMaxLv(kageId);
    this.nameLabel.text = cfg.getSkillName(kageId, lv);
    this.lvLabel.text = lv + SN.GS('ji');
    this.iconImg.source = cfg.getSkillIcon(kageId, lv);
    this.qualityImg.source = cfg.getSkillQualityIcon(kageId, lv);
    this.fill(this.attrLabelList, mgr.getSkillAttrList(kageId));
    show(!lv, this.notLearntLabel);
    show(isTop, this.maxLvLabel);
    show(!isTop, this.nextGrp, this.condGrp);
    // Everything below asks for level lv + 1, so a full skill must leave first. With a top of 5,
    // level 4 still previews level 5, and level 5 stops here with both groups hidden. A skill not
    // yet learnt is at level 0 and previews level 1.
    if (isTop) return;
    this.condLabel.text = StrUtil.ins().getParamStr('magic_power_kage_6_lv', kageName(kageId), cfg.getSkillNeedPLv(kageId, lv + 1));
    this.fill(this.nextAttrLabelList, mgr.getSkillAttrList(kageId, lv + 1));
  }
  private fill(labels: Parts<Label>, attrs: readonly Attr[]): void {
    fillAttrs(labels, pairsOf(attrs), { sep: '+' });
  }
}
