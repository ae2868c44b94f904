/*
 * Lists what chips can be made into, with what can be made now at the front. `refresh` sorts the
 * ids anew after a composition or a bag change, because either can alter which rows have enough
 * chips. A row reads its chips and their source from FlyHuashenCfg by its id, which is also the id
 * of the item to make.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ComposeRow_IR } from '../../../common/growth/ComposeRow_IR';
import { sortBy } from '../../../common/lists/sortBy';
import { NetMsg_BAG_onItemChange, NetMsg_FLY_HuashengComposite } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { canComposeHuashen } from './lines';

/**
 * Weight of the order number against the id, which decides between equal orders. Order 2 and id
 * 501 give 20501, or 120501 while chips are lacking. Ids must differ by less than this for the
 * order to come first.
 */
const ORDER = 10_000;
/** Sort weight that puts what lacks chips after all that can be made. */
const NOT_YET = 100_000;

/** Something for an avatar that chips can become. */
export class HuashenComposeItem_IR extends ComposeRow_IR {
  protected get chips(): [itemId: number, need: number] {
    return [FlyHuashenCfg.ins().getComposeChipId(this.data.id), FlyHuashenCfg.ins().getComposeChipNum(this.data.id)];
  }
  protected get source(): number {
    return FlyHuashenCfg.ins().getComposeChipSrc(this.data.id);
  }
  protected compose(): void {
    this.requestOnce(NetMsg_FLY_HuashengComposite, { itemId: this.data.id });
  }
}

/** Makes what activates avatars from chips. */
export class HuashenComposeUI extends PanelUILayer {
  readonly pskinName = 'huashenComposeUISkin';
  protected override readonly redrawsOn = [NetMsg_FLY_HuashengComposite, NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare composeScroller: Scroller;
  private readonly rows = new ArrayCollection<{ id: number }>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.composeScroller, { dp: this.rows, ir: HuashenComposeItem_IR, irsn: 'huashen_composeitem01' });
    this.composeScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    const cfg = FlyHuashenCfg.ins();
    const ids = sortBy(cfg.getAllComposeCnfIds(), (id) => id + ORDER * cfg.getComposeOrder(id) + (canComposeHuashen(id) ? 0 : NOT_YET));
    // Rows carry just the id; the renderer looks up the rest.
    this.rows.source = ids.map((id) => ({ id }));
  }
}
