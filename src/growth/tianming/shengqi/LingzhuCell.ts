/*
 * Draws one pearl from its index: picture, level and badge. The selection mark is left to the
 * board that owns the cell.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { show } from '../../../common/item/cellParts';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { Dot_Lingzhu } from './dotKinds';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';
import { ShengqiUtil } from './ShengqiUtil';

/** A spirit pearl on the board. */
export class LingzhuCell extends Component {
  declare iconImg: Image;
  declare lvLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  /**
   * The index counts from 1. A sleeping pearl gets the fixed picture and an empty level, so
   * nothing remains from an earlier state.
   */
  showLingzhu(index: number): void {
    const active = ShengqiMgr.ins().isLingzhuActive(index);
    this.iconImg.source = active ? ShengqiUtil.getLingzhuIconStr(ShengqiCfg.ins().getLingzhuQuality(index)) : '332suo';
    this.lvLabel.text = active ? String(ShengqiMgr.ins().getLingzhuLv(index)) : '';
    show(DotUtil.isShengqiDotActive(index, Dot_Lingzhu), this.dotImg);
  }
}
