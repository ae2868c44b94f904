/*
 * Shows the attributes that awakening adds to one growth line, stars and breaks apart, with the
 * fighting capacity of both together. The panel data names the line: `initCommon` sets the title
 * and figure that depend on it, and `refresh` reads the numbers anew from `AuxAwakeCfg`.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { standFigure } from '../../common/model/standFigure';
import * as UIUtil from '../../common/UIUtil';
import type { Group, Label } from '../../platform/ui/controls';
import type { FcCell } from '../../role/FcCell';
import { AuxAwakeCfg } from './AuxAwakeCfg';
import { auxType2Str } from './auxTypes';
import { detailFigure } from './lineFigures';

/** What awakening has given a line so far. */
export class AuxAwakeDetailUI extends PanelUILayer<{ auxType: number }> {
  readonly pskinName = 'auxAwakeDetailUISkin';
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare starHpLabel: Label;
  declare starAtkLabel: Label;
  declare starDefLabel: Label;
  declare breakHpLabel: Label;
  declare breakAtkLabel: Label;
  declare breakDefLabel: Label;

  protected override initCommon(): void {
    const { auxType } = this.data;
    this.bindFrame(this.bgComp);
    this.titleLabel.text = UIUtil.getTitleStr(`${auxType2Str(auxType)}juexingshuxing`);
    standFigure(this.mcGrp, detailFigure(auxType));
  }
  protected override refresh(): void {
    const { auxType } = this.data;
    const cfg = AuxAwakeCfg.ins();
    // Breaks give a share of the line's upgrade attributes, so these numbers also grow when the
    // line is upgraded: 1000 hp at a ratio of 15 gives 150.
    const [hp, atk, def] = cfg.getBreakTotals(auxType);
    this.starHpLabel.text = String(cfg.getUpStarTotalHp(auxType));
    this.starAtkLabel.text = String(cfg.getUpStarTotalAtk(auxType));
    this.starDefLabel.text = String(cfg.getUpStarTotalDef(auxType));
    this.breakHpLabel.text = String(hp);
    this.breakAtkLabel.text = String(atk);
    this.breakDefLabel.text = String(def);
    // The capacity of stars and that of breaks are worked out separately and then added.
    UIUtil.setFcComp(this.fcComp, cfg.getTotalFc(auxType));
  }
}
