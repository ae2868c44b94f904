/*
 * Shows one learnt book at its level and lets the player forget it. The panel is drawn once from
 * the data it was opened with. A tap on forget goes through a confirmation, unless the manager's
 * flag says to skip it, and then to the request, whose callback closes the panel.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { ItemCell } from '../../../common/item/ItemCell';
import { confirm } from '../../../common/tip/confirm';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { NetMsg_AUX2_FaxiangForget } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';

/** A book that a faxiang has learnt; it can be forgotten here. */
export class FaxiangSkillTipUI extends PanelUILayer<{ bookId: number; bookLv: number; typeId: number }> {
  readonly pskinName = 'faxiangSkillTipUISkin';
  declare bookComp: ItemCell;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare descLabel: Label;
  declare forgetBtn: Button;

  protected override initCommon(): void {
    const { bookId, bookLv } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_faxiang);
    this.closesOnTap(this);
    this.bindTap(this.forgetBtn, () => this.askToForget());
    UIUtil.initBagItem2ById(this.bookComp, bookId);
    this.nameLabel.text = cfg.getBookName(bookId);
    this.lvLabel.text = bookLv + SN.GS('ji');
    this.nameLabel.textColor = this.lvLabel.textColor = UIUtil.getQualityColorDCBG(cfg.getBookQuality(bookId));
    this.descLabel.htmlText = cfg.getBookDesc(bookId, bookLv);
  }
  private askToForget(): void {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_faxiang);
    // With the flag set, the question is skipped and the request goes out at once.
    if (mgr.getIsPopFlag()) return this.forget();
    confirm({
      msg: SN.GS('faxiang_is_forget_skill_tip'),
      noTipCheckStr: SN.GS('cur_login_no_pop'),
      // The tick is stored in the manager and not in this panel, so it still counts when the panel
      // is opened for another book.
      noTipFunc: (ticked) => mgr.setIsPopFlag(ticked),
      confirmFunc: () => this.forget(),
    });
  }
  private forget(): void {
    const { typeId, bookId } = this.data;
    this.requestOnce(NetMsg_AUX2_FaxiangForget, { typeId, bookId }, () => this.close());
  }
}
