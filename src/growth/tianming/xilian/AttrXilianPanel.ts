import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fcOfEach } from '../../../common/growth/fcSums';
import { isCovered } from '../../../common/growth/Line';
import { askWhile } from '../../../common/tip/confirm';
import { setFcComp2 } from '../../../common/uiFormat';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import type { XilianAttrCell } from './XilianAttrCell';
import { showRows, XilianBoard } from './XilianBoard';
import { rollAgain, type XilianLine } from './XilianLine';

/** The question that rolls and the taking of their attributes share: while a roll is under way the player would take what nobody has seen. */
export const XILIAN = 'xilian';

/** Shows the attributes of a thing beside those of the last roll, which the player takes or rolls again. */
export abstract class AttrXilianPanel<Data> extends PanelUILayer<Data> {
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare xilianAttrCompList: Parts<XilianAttrCell, 6>;
  declare newXilianAttrCompList: Parts<XilianAttrCell, 6>;
  declare xilianNotAttrGrp: Group;
  declare newXilianNotAttrGrp: Group;
  declare fcComp1: FcCell;
  declare fcComp2: FcCell;
  declare lockCostLabel: Label;
  declare goldXilianCostLabel: Label;
  declare itemXilianCostLabel: Label;
  declare itemXilianCostImg?: Image;
  declare goldXilianBtn: Button;
  declare itemXilianBtn: Button;
  declare changeBtn: Button;
  private board!: XilianBoard;

  protected abstract readonly line: XilianLine;
  /** Other panels show the locks too. */
  protected abstract tellLock(index: number, lockStatus: boolean): void;
  /** Takes the new attributes. */
  protected abstract change(): void;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.board = new XilianBoard(this.line, this, this.xilianAttrCompList, (row) => {
      this.refresh();
      this.tellLock(row, this.line.locks().has(row));
    });
    this.bindTap(this.goldXilianBtn, () => rollAgain(this, this.line, true));
    this.bindTap(this.itemXilianBtn, () => rollAgain(this, this.line, false));
    this.bindTap(this.changeBtn, () => this.askChange());
    this.addDotImg(this.itemXilianBtn);
  }
  protected override refresh(): void {
    const { line } = this;
    this.board.refresh();
    showRows(line, this.newXilianAttrCompList, line.newAttrs(), this.newXilianNotAttrGrp);
    setFcComp2(this.fcComp1, fcOfEach(line.attrs()));
    setFcComp2(this.fcComp2, fcOfEach(line.newAttrs()));
    this.switchDotImg(this.itemXilianBtn, isCovered([[line.itemId(), line.itemCost()]]));
  }
  /** Before the new attributes take the place of the old ones. The answer counts for those that the player sees: others may be on their way. */
  private askChange(): void {
    const { line } = this;
    const seen = line.newAttrs().join();
    if (!seen) return SN.AMTK('fabao_have_not_new_attrs');
    if (!this.asksBefore()) return this.change();
    const question = { msg: SN.GS('fabao_xilian_change_tip'), confirmFunc: () => this.change() };
    askWhile(this, () => (line.newAttrs().join() === seen ? question : undefined), this.askedOnce);
  }
  /** The box with which the player is spared the question. */
  protected readonly askedOnce?: string;
  protected asksBefore(): boolean {
    return true;
  }
}
