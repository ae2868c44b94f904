import { PanelUILayer } from '../../../app/PanelUILayer';
import { sortBy } from '../../../common/lists/sortBy';
import { NetMsg_BAG_onItemChange, NetMsg_FIVELINEBOOK_ComposeTianShuNty } from '../../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { canCompose } from './bookSteps';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookComposeItem_IR } from './FiveLineBookComposeItem_IR';

/** Sort weight of books that lack chips: more than all ids of books differ by. */
const NOT_YET = 10_000;

/** What chips can become, first what there are enough chips for. */
export class SubFiveLineBookSyntheticUI extends PanelUILayer {
  readonly pskinName = 'subFiveLineBookSyntheticUISkin';
  protected override readonly redrawsOn = [NetMsg_FIVELINEBOOK_ComposeTianShuNty, NetMsg_BAG_onItemChange];
  declare composeScroller: Scroller;
  private readonly rows = new ArrayCollection<{ id: number }>();

  protected override initCommon(): void {
    this.bindList(this.composeScroller, { dp: this.rows, ir: FiveLineBookComposeItem_IR, irsn: 'aux_composeitem01' });
  }
  protected override refresh(): void {
    const ids = FiveLineBookCfg.ins().getComposeId();
    this.rows.replaceAll(sortBy(ids, (id) => id + (canCompose(id) ? 0 : NOT_YET)).map((id) => ({ id })));
  }
}
