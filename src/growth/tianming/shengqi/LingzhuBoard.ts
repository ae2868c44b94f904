/*
 * Draws the pearl board in three separate passes: the cells, the mark of the chosen pearl, and the
 * connecting lines. Subclasses decide when each pass runs, so a change of the selection needn't
 * redraw the rest. Pearls are numbered from 1 while the cells sit in a list from 0, hence the
 * shift by one.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { show } from '../../../common/item/cellParts';
import type { Image, Parts } from '../../../platform/ui/controls';
import type { LingzhuCell } from './LingzhuCell';
import { ShengqiMgr } from './ShengqiMgr';

/** Pairs of pearls that are joined. */
const joined = [
  '1_5',
  '1_6',
  '1_9',
  '2_6',
  '2_7',
  '2_10',
  '3_7',
  '3_8',
  '3_11',
  '4_5',
  '4_8',
  '4_12',
  '5_9',
  '5_12',
  '6_9',
  '6_10',
  '7_10',
  '7_11',
  '8_11',
  '8_12',
  '9_13',
  '10_13',
  '11_13',
  '12_13',
] as const;

/** Thirteen pearls, and the lines between those that are awake. */
export abstract class LingzhuBoard extends PanelUILayer {
  declare compList: Parts<LingzhuCell, 13>;
  /**
   * Each line field is named after an entry of joined. The literal types of that list let the
   * compiler check the lookup in refreshLines, so a new pair needs a field here as well.
   */
  declare lineImg1_5: Image;
  declare lineImg1_6: Image;
  declare lineImg1_9: Image;
  declare lineImg2_6: Image;
  declare lineImg2_7: Image;
  declare lineImg2_10: Image;
  declare lineImg3_7: Image;
  declare lineImg3_8: Image;
  declare lineImg3_11: Image;
  declare lineImg4_5: Image;
  declare lineImg4_8: Image;
  declare lineImg4_12: Image;
  declare lineImg5_9: Image;
  declare lineImg5_12: Image;
  declare lineImg6_9: Image;
  declare lineImg6_10: Image;
  declare lineImg7_10: Image;
  declare lineImg7_11: Image;
  declare lineImg8_11: Image;
  declare lineImg8_12: Image;
  declare lineImg9_13: Image;
  declare lineImg10_13: Image;
  declare lineImg11_13: Image;
  declare lineImg12_13: Image;
  /** The chosen pearl, from 1 on. */
  protected selIndex = 1;

  protected refreshComps(): void {
    this.compList.forEach((cell, i) => cell.showLingzhu(i + 1));
  }
  /**
   * Changing selIndex draws nothing by itself; this has to run afterwards to move the mark.
   */
  protected refreshSelection(): void {
    this.compList.forEach((cell, i) => show(i + 1 === this.selIndex, cell.selImg));
  }
  protected refreshLines(): void {
    for (const pair of joined) {
      // A line needs both of its ends awake: '4_12' is split into 4 and 12, and lineImg4_12 stays
      // dark while either one sleeps.
      const isLit = pair.split('_').every((index) => ShengqiMgr.ins().isLingzhuActive(Number(index)));
      show(isLit, this[`lineImg${pair}`]);
    }
  }
}
