/*
 * Shows the list of bonds and the fc that they give together. The order is worked out once, while
 * the panel is being set up; later changes redraw rows where they stand. Activation reaches the
 * panel in two ways: the server's notification updates the total and every row, while the local
 * message that a row raises on its reply redraws just that bond. Either may come first, so neither
 * handler relies on the other.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { sortBy } from '../../../common/lists/sortBy';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { LocalMsg_TIANXiAN_replaceXianyuan } from '../../../ids/localMessages';
import { NetMsg_AUX2_onTianxianXianyuanNty } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import { Aux2Mgr } from '../Aux2Mgr';
import { TianxianUtil } from './TianxianUtil';
import { TianxianXianyuanCfg } from './TianxianXianyuanCfg';
import { TianxianXianyuanItem1_IR } from './TianxianXianyuanItem1_IR';

/** Sort weight: bonds that can be activated stand first, active ones last. */
const MOVED = 10000;

/** The bonds between tianxian. A bond keeps its place until the panel is opened again. */
export class TianxianXianyuanUI extends PanelUILayer {
  readonly pskinName = 'tianxianXianyuanUISkin';
  declare bgComp: BgComp;
  declare fcComp: FcCell;
  declare totalScroller: Scroller;
  private readonly rows = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new VerticalLayout({ gap: 10, paddingTop: 1 });
    this.bindList(this.totalScroller, { dp: this.rows, ir: TianxianXianyuanItem1_IR, irsn: 'tianxian_xianyuan_item01', layout });
    this.totalScroller.scrollPolicyH = 'off';
    this.rows.source = this._getTotalItemDatas();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_AUX2_onTianxianXianyuanNty, () => {
      this.refresh();
      this.rows.refresh(); // the reply may have come before
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_TIANXiAN_replaceXianyuan, ({ xianyuanId }) => {
      // The same id is put back in its own place: the value does not change, but the replacement
      // makes the collection announce the row, so it is drawn again without a new sort. A bond
      // that is not in the list gives -1 and is passed over.
      const place = this.rows.source.indexOf(xianyuanId);
      if (place >= 0) this.rows.replaceItemAt(xianyuanId, place);
    });
  }
  protected override refresh(): void {
    UIUtil.setFcComp(this.fcComp, Aux2Mgr.ins().getMgr(AuxType_tianxian).getXianyuanFc());
  }
  private _getTotalItemDatas(): number[] {
    const cfg = TianxianXianyuanCfg.ins();
    // Smaller weights come first. A bond of order 3 weighs -9997 when it can be activated, 3 while
    // members are missing and 10003 once active. The three groups stay apart only as long as the
    // orders in the table are small beside `MOVED`.
    return sortBy(cfg.getXianyuanIds(), (id) => {
      if (!TianxianUtil.checkCanActiveXianyuan(id)) return cfg.getOrder(id);
      return cfg.getOrder(id) + (Aux2Mgr.ins().getMgr(AuxType_tianxian).isXianyuanActive(id) ? MOVED : -MOVED);
    });
  }
}
