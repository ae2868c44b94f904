/*
 * Shows the soul fires as icons, with their summed attributes and the fc figure for these. All of
 * it is filled in initCommon and no refresh is defined here, so the totals are those of the moment
 * of setup.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import type { Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';
import type { HunhuoCell } from './HunhuoCell';

const SHOWN = 8;

/** What all soul fires give together. */
export class QishouHunhuoDetailUI extends PanelUILayer {
  readonly pskinName = 'qishouHunhuoDetailUISkin';
  declare bgComp?: BgComp;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare soulItemList: Parts<HunhuoCell>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const ids = TianmingCfg.ins().getHunhuoIds();
    this.soulItemList.forEach((cell, i) => {
      // The skin has a fixed set of cells; those beyond the number of fires are hidden and get the
      // icon lookup with id 0.
      show(i < ids.length, cell);
      cell.showIcon(TianmingCfg.ins().getHunhuoIconUrl(ids[i] ?? 0));
    });
    const attrs = TianmingMgr.ins().getHunhuoTotalAttrs().slice(0, SHOWN);
    fillAttrs(this.attrLabelList, attrs, { sep: '：', colour: UIUtil.GREEN_COLOR1_STR, keepPlace: true });
    // The figure is computed from the same shortened list that the labels receive.
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
  }
}
