/*
 * Draws one album button of the card panel: pictures, progress, combat value, selection and badge.
 * The cell keeps no album of its own; `TujianCardUI` passes the type at each redraw, so the same
 * five cells serve both categories. `isAlbumLit` is the badge lookup that the cells share with
 * that panel's tab and category buttons.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { getFcValueStr } from '../../../common/uiFormat';
import { setContainerGrey } from '../../../common/uiTouch';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { dotKinds, Tab_Album } from './tabs';
import { TujianCfg } from './TujianCfg';
import { TujianMgr } from './TujianMgr';
import { TujianUtil } from './TujianUtil';

/** Whether an album has something to do on a page. */
export const isAlbumLit = (type: number, tabType: number, flag = false): boolean =>
  DotMgr.ins().isDotActive(DotUtil.genTujianDotType(type, dotKinds[tabType]), flag);

/** One of the albums, to choose from. */
export class AlbumCell extends Component {
  declare iconImg: Image;
  declare typeNameImg: Image;
  declare cntLabel: Label;
  declare fcLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  refreshTypeItem(type: number, selected: boolean): void {
    this.iconImg.source = TujianUtil.getBigTypeImg(type);
    this.typeNameImg.source = TujianUtil.getBigTypeNameImg(type);
    // Active cards out of all cards of the album, such as 3/20.
    this.cntLabel.text = `${TujianMgr.ins().getActCntByType(type)}/${TujianCfg.ins().getTujianCntByType(type)}`;
    this.fcLabel.text = SN.GS('fc_short') + SN.GS('maohao') + getFcValueStr(TujianMgr.ins().getTotalFcByType(type));
    show(selected, this.selImg);
    // Grey is only the look of a closed album. `selTujianType` in the panel makes its own check
    // before it switches.
    setContainerGrey(this, !FuncMgr.ins().isFuncOpen(TujianUtil.tujianType2FuncId(type)));
  }
  refreshTypeItemDot(type: number, tabType: number): void {
    show(isAlbumLit(type, tabType, tabType === Tab_Album), this.dotImg);
  }
}
