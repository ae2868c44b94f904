/*
 * Lists the recipes and switches between making and taking apart. The current direction is kept in
 * one field, and refresh derives title, visible button, order and row data from it. The rows carry
 * the direction along, so they need no access to the panel. Changes in the bag lead back to the
 * same refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { sortBy } from '../../../common/lists/sortBy';
import { getTitleStr } from '../../../common/uiFormat';
import { Badge } from '../../../ids/badges';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { canCompose } from './lines';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiComposeItem_IR } from './ShengqiComposeItem_IR';
import { Compose_Make, Compose_TakeApart } from './steps';

/** Sort weight that puts rows that lack their items after the others. */
const SHORT = 10_000;

/** Makes the items of artifacts from fragments, and takes them apart again. */
export class ShengqiComposeUI extends PanelUILayer {
  readonly pskinName = 'shengqiComposeUISkin';
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare composeScroller: Scroller;
  declare composeBtn: Button;
  declare decomposeBtn: Button;
  private type = Compose_Make;
  private readonly rows = new ArrayCollection<ShengqiComposeItem_IR['data']>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.composeScroller, { dp: this.rows, ir: ShengqiComposeItem_IR, irsn: 'shengqi_composeitem01' });
    this.composeScroller.scrollPolicyH = 'off';
    this.bindTap(this.composeBtn, () => this.turnTo(Compose_Make));
    this.bindTap(this.decomposeBtn, () => this.turnTo(Compose_TakeApart), false);
  }
  protected override regNetMsgHdlrs(): void {
    // Recipe ids are the made items, and the mapped ids are their fragments. Both are watched,
    // since one is used up in each direction; other items don't cause a redraw.
    const ids = ShengqiCfg.ins().getShengqiComposeIds();
    const items = [...ids, ...ids.map((id) => ShengqiCfg.ins().getShengqiComposeItemId(id))];
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, ({ itemId }) => items.includes(itemId) && this.refresh());
  }
  protected override regDots(): void {
    // A button is visible just while the other direction is open, so its badge points to what
    // waits there.
    this.regDot(Badge.ShengqiMake, this.composeBtn);
    this.regDot(Badge.ShengqiTakeApart, this.decomposeBtn);
  }
  private turnTo(type: number): void {
    // The direction must be set before refresh, which reads it.
    this.type = type;
    this.refresh();
  }
  protected override refresh(): void {
    const { type } = this;
    const makes = type === Compose_Make;
    this.titleLabel.text = getTitleStr(makes ? 'hecheng' : 'fenjie');
    show(makes, this.decomposeBtn);
    show(!makes, this.composeBtn);
    // Feasible recipes come first, by id: a feasible 7 keeps weight 7, while a 3 that lacks items
    // weighs 10003 and follows it. This holds as long as the ids lie less than 10,000 apart.
    const ids = sortBy(ShengqiCfg.ins().getShengqiComposeIds(), (id) => id + (canCompose(id, type) ? 0 : SHORT));
    this.rows.source = ids.map((id) => ({ id, type }));
  }
}
