/*
 * Shows the four sources of cultivation bonuses side by side, with the fighting score of their
 * attributes below. initCommon collects title, attributes and rate of each part into one table,
 * which feeds first the cells and then the total, so both rest on the same figures. They are read
 * once, when initCommon runs.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { type AttrPair, fcOfMerged } from '../../../common/growth/fcSums';
import { setFcComp } from '../../../common/uiFormat';
import type { FcCell } from '../../../role/FcCell';
import { tizhiAttrs, tizhiRate, trackAttrs, trackRate } from './grades';
import { Track_Huasheng, Track_Xiuxing } from './lists';
import type { XcAdditionCell } from './XcAdditionCell';
import { XiuchanMgr } from './XiuchanMgr';

/** What cultivation gives at this moment, part by part. */
export class XcDetailAdditionUI extends PanelUILayer {
  readonly pskinName = 'xcDetailAdditionUISkin';
  declare bgComp: BgComp;
  declare addComp1: XcAdditionCell;
  declare addComp2: XcAdditionCell;
  declare addComp3: XcAdditionCell;
  declare addComp4: XcAdditionCell;
  declare fcComp: FcCell;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // After the cell, each tuple keeps the order of showAddition's parameters, because the rest of
    // it is spread into that call.
    const parts: [cell: XcAdditionCell, title: string, attrs: AttrPair[], rate: number][] = [
      [this.addComp1, 'n_xc_xiuxing_add', trackAttrs(Track_Xiuxing), trackRate(Track_Xiuxing)],
      [this.addComp2, 'n_xc_huasheng_add', trackAttrs(Track_Huasheng), trackRate(Track_Huasheng)],
      [this.addComp3, 'n_xc_tizhi_add', tizhiAttrs(), tizhiRate()],
      [this.addComp4, 'n_xc_fofa_add', [], XiuchanMgr.ins().getXianfaAllXiuxianXiaolv()],
    ];
    for (const [cell, ...addition] of parts) cell.showAddition(...addition);
    // The score is worked out for each part by itself and then added up.
    setFcComp(
      this.fcComp,
      parts.reduce((sum, [, , attrs]) => sum + fcOfMerged(attrs), 0),
    );
  }
}
