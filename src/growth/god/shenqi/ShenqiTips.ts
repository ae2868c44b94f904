/*
 * Two small panels that only show figures for one artifact and close on a tap. The first splits
 * the capacity by source, the second lists attributes. Both take the figures from `ShenqiUtil`,
 * which reads the current progress from the manager, so nothing is stored here and each refresh
 * calculates again.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { Label, Parts } from '../../../platform/ui/controls';
import { ShenqiCfg } from './ShenqiCfg';
import { ShenqiUtil } from './ShenqiUtil';

/** What each layer adds to the capacity of an artifact. */
export class ShenqiAddUI extends PanelUILayer<{ shenqiId: number }> {
  readonly pskinName = 'shenqiAddUISkin';
  declare nameLabel: Label;
  declare activeFcLabel: Label;
  declare stageFcLabel: Label;
  declare yuanhunFcLabel: Label;
  declare skillFcLabel: Label;
  declare shenyuanFcLabel: Label;
  declare awakeFcLabel: Label;
  declare jilingFcLabel: Label;
  /** The capacity that all artifacts have by it together. */
  declare qilingFcLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { shenqiId: id } = this.data;
    this.nameLabel.text = ShenqiCfg.ins().getShenqiName(id);
    // `calcShenqiActiveFc` gives the capacity of activation whether or not the artifact is active,
    // so the check has to be made here; without it an inactive artifact would show a capacity it
    // does not give.
    this.activeFcLabel.text = String(ShenqiUtil.checkShenqiActive(id) ? ShenqiUtil.calcShenqiActiveFc(id) : 0);
    this.stageFcLabel.text = String(ShenqiUtil.calcShenqiUpgradeFc(id));
    this.yuanhunFcLabel.text = String(ShenqiUtil.calcYuanhunUpgradeFc(id));
    this.skillFcLabel.text = String(ShenqiUtil.calcYuanhunSkillUpFc(id));
    this.shenyuanFcLabel.text = String(ShenqiUtil.calcShenyuanFc(id));
    this.awakeFcLabel.text = String(ShenqiUtil.calcAwakeFc(id));
    this.jilingFcLabel.text = String(ShenqiUtil.calcJilingFc(id));
    // Takes no id, because it depends on the stages of all artifacts added up; the figure is the
    // same whichever artifact the panel was opened for.
    this.qilingFcLabel.text = String(ShenqiUtil.calcQilingFc());
  }
}

/** The attributes of an artifact: its own, and those of its primal soul. */
export class ShenqiDetailUI extends PanelUILayer<{ shenqiId: number }> {
  readonly pskinName = 'shenqiDetailUISkin';
  declare nameLabel: Label;
  declare attrLabelList: Parts<Label, 3>;
  declare soulAttrLabelList: Parts<Label, 3>;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const { shenqiId: id } = this.data;
    const form = { sep: '+', none: SN.GS('wu') };
    this.nameLabel.text = ShenqiCfg.ins().getShenqiName(id);
    // For an artifact that is not active both calculations keep the attribute types and set each
    // value to 0, so the lines still tell which attributes it would raise.
    fillAttrs(this.attrLabelList, ShenqiUtil.calcShenqiBaseAttrs(id), form);
    fillAttrs(this.soulAttrLabelList, ShenqiUtil.calcYuanhunAttrs(id), form);
  }
}
