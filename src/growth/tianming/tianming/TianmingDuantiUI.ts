/*
 * Compares the present tempering level with the one after it. The level comes from TianmingMgr,
 * and `showLevel` draws both halves from the tables, with 0 standing for no level. A player below
 * the first level therefore sees an empty present half and level 1 as the next.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1 } from '../../../common/uiColors';
import type { Image, Label, Parts } from '../../../platform/ui/controls';
import { TianmingCfg } from './TianmingCfg';
import { TianmingMgr } from './TianmingMgr';

const INACTIVE = 0xb5b5b5;

/** The tempering (duanti) of all true bodies: what it gives now, and what the next level gives. */
export class TianmingDuantiUI extends PanelUILayer {
  readonly pskinName = 'tianmingDuantiUISkin';
  declare titleLabel: Label;
  declare lvLabel: Label;
  /** How it is activated. */
  declare activeDescLabel: Label;
  declare inactImg: Image;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare fcLabel: Label;
  declare nextFcLabel: Label;
  /** What the next level takes. */
  declare descLabel: Label;

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
  protected override refresh(): void {
    const cfg = TianmingCfg.ins();
    const lv = TianmingMgr.ins().getDuantiLv();
    const isTop = lv >= cfg.getDuantiMaxLv();
    this.titleLabel.text = SN.GS('真元') + lv + SN.GS('ji');
    this.lvLabel.text = String(lv);
    // Always the text of level 1, whatever the present level, because reaching it is what
    // activates the tempering.
    this.activeDescLabel.text = cfg.getDuantiDesc(1);
    for (const label of [this.lvLabel, this.activeDescLabel]) label.textColor = lv ? GREEN_COLOR1 : INACTIVE;
    show(!lv, this.inactImg);
    this.showLevel(this.attrLabelList, this.fcLabel, lv);
    // With a top level of 10, level 9 previews 10, while level 10 passes 0 and the next half shows
    // no attributes.
    this.showLevel(this.nextAttrLabelList, this.nextFcLabel, isTop ? 0 : lv + 1);
    if (!isTop) this.descLabel.text = cfg.getDuantiDesc(lv + 1);
  }
  /** 0 for no level. */
  private showLevel(labels: Parts<Label>, fcLabel: Label, lv: number): void {
    // The unfiltered list goes to the labels, so that a missing attribute keeps its place and
    // shows the "none" text; only the power below leaves out pairs without a type.
    const attrs = TianmingCfg.ins().getDuantiAttrs(lv);
    fillAttrs(labels, attrs, { sep: '+', keepPlace: true, none: SN.GS('wu') });
    fcLabel.text = lv ? `${SN.GS('fc')}${SN.GS('zengjia')}+${fcOfEach(attrs.filter(([attrType]) => attrType))}` : '';
  }
}
