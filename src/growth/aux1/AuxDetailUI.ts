/*
 * Breaks a growth line's attributes down by source: levels, equipment, pills and skins, with the
 * power total beside them. initCommon settles what depends on the type alone, namely the heading,
 * the layout and the figure. refresh then asks the line's manager for the totals again and writes
 * them into the labels.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { standFigure } from '../../common/model/standFigure';
import * as UIUtil from '../../common/UIUtil';
import type { Group, Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { AuxMgr } from './AuxMgr';
import { auxType2Str, skinsRise } from './auxTypes';
import { AuxUtil } from './AuxUtil';
import { detailFigure } from './lineFigures';

/** What the levels, the equipment, the pills and the skins of a growth line give. */
export class AuxDetailUI extends PanelUILayer<{ auxType: number }> {
  readonly pskinName = 'auxDetailUISkin';
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare upHpLabel: Label;
  declare upAtkLabel: Label;
  declare upDefLabel: Label;
  declare equipHpLabel: Label;
  declare equipAtkLabel: Label;
  declare equipDefLabel: Label;
  /** Stands in the place of the skins' group where the line has no skins. */
  declare pillGrp: Group;
  declare pillHpLabel: Label;
  declare pillAtkLabel: Label;
  declare pillDefLabel: Label;
  declare skinGrp: Group;
  declare skinHpLabel: Label;
  declare skinAtkLabel: Label;
  declare skinDefLabel: Label;

  protected override initCommon(): void {
    const { auxType } = this.data;
    this.bindFrame(this.bgComp);
    this.titleLabel.text = UIUtil.getTitleStr(`${auxType2Str(auxType)}shuxing`);
    this.skinGrp.visible = AuxUtil.hasSkin(auxType);
    // The pill group moves up to the skin group's position, so hiding the skins leaves no gap. It
    // reads the visibility set just above and must follow it.
    if (!this.skinGrp.visible) this.pillGrp.y = this.skinGrp.y;
    standFigure(this.mcGrp, detailFigure(auxType));
  }
  protected override refresh(): void {
    const mgr = AuxMgr.ins().getMgr(this.data.auxType);
    // One flag picks the source of the skin rows and of the power total, which keeps the two on
    // the same way of counting.
    const rise = skinsRise(this.data.auxType);
    // Pairs each label with its value so that rounding happens in one place. The skin labels are
    // filled even when their group is hidden, which has no visible effect.
    const values: readonly (readonly [Label, number])[] = [
      [this.upHpLabel, mgr.getUpgradeTotalHp()],
      [this.upAtkLabel, mgr.getUpgradeTotalAtk()],
      [this.upDefLabel, mgr.getUpgradeTotalDef()],
      [this.equipHpLabel, mgr.getEquipTotalHp()],
      [this.equipAtkLabel, mgr.getEquipTotalAtk()],
      [this.equipDefLabel, mgr.getEquipTotalDef()],
      [this.pillHpLabel, mgr.getPillTotalHp()],
      [this.pillAtkLabel, mgr.getPillTotalAtk()],
      [this.pillDefLabel, mgr.getPillTotalDef()],
      [this.skinHpLabel, rise ? mgr.getAllSkinHp() : mgr.getSkinTotalHp()],
      [this.skinAtkLabel, rise ? mgr.getAllSkinAtk() : mgr.getSkinTotalAtk()],
      [this.skinDefLabel, rise ? mgr.getAllSkinDef() : mgr.getSkinTotalDef()],
    ];
    // Totals may carry fractions and are cut, not rounded: 12.9 is shown as 12.
    for (const [label, value] of values) label.text = String(Math.floor(value));
    UIUtil.setFcComp(this.fcComp, rise ? mgr.getTotalFcBySome() : mgr.getTotalFc());
  }
}
