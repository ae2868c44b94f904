import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { fillMarkup, fillWords } from '../../../common/fillMarkup';
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { confirm } from '../../../common/tip/confirm';
import { LocalMsg_MINGGE_ComposeSel, LocalMsg_MINGGEUI_Skip } from '../../../ids/localMessages';
import { NetMsg_MINGGE_onMinggeBagNty } from '../../../ids/netMessages';
import { Panel_MinggeComposeSelUI } from '../../../ids/panels';
import type { Group, Label } from '../../../platform/ui/controls';
import { MinggeBagMgr } from './MinggeBagMgr';
import type { MinggeCell } from './MinggeCell';
import { MinggeCfg } from './MinggeCfg';
import { MinggeRow, showLines } from './MinggeRow';

interface ComposeChoice {
  item: BagItem;
  /** The slot that is to be filled, from 1 on. */
  selIndex: number;
}

/** A red mingge for one slot of a recipe. */
export class MinggeComposeSelItem_IR extends MinggeRow<ComposeChoice> {
  protected get mingge(): BagItem {
    return this.data.item;
  }
  override dataChanged(): void {
    super.dataChanged();
    if (this.equipBtn) this.equipBtn.label = SN.GS('select');
  }
  protected choose(): void {
    const { item, selIndex } = this.data;
    const confirmFunc = (): void => {
      SN.DLM(LocalMsg_MINGGE_ComposeSel, { id: item.id, selIndex });
      UILayerMgr.ins().releaseUILayerById(Panel_MinggeComposeSelUI);
    };
    const msg = fillMarkup(SN.GS('mingge_compose_sel_tip'), [item.lv, MinggeCfg.ins().getName(item.itemId)]);
    if (item.lv > 1) confirm({ msg, confirmFunc });
    else confirmFunc();
  }
}

interface ComposeSlot {
  /** Slot by slot: what has been put in, and what the recipe asks for. */
  composeIds: readonly number[];
  formulaIds: readonly number[];
  selIndex: number;
  /** The golden mingge that is to be made. */
  minggeId: number;
}

/** The red mingge that can go into one slot of a recipe. */
export class MinggeComposeSelUI extends ChooserUI<ComposeChoice, ComposeSlot> {
  readonly pskinName = 'minggeComposeSelUISkin';
  protected override readonly redrawsOn = [NetMsg_MINGGE_onMinggeBagNty];
  declare srcLabel: Label;
  declare unSelGrp: Group;
  declare unSelLabel: Label;
  /** The mingge that the slot holds now. */
  declare selGrp: Group;
  declare itemComp: MinggeCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;
  declare noneLabel?: undefined;
  protected readonly cell = { ir: MinggeComposeSelItem_IR, irsn: 'mingge_equipitem', columns: 1 };

  /** The red mingge that the slot asks for; 0 for a slot that takes any. */
  private get asked(): number {
    return this.data.formulaIds[this.data.selIndex - 1] ?? 0;
  }
  protected override initCommon(): void {
    super.initCommon();
    const leave = (): void => {
      this.close();
      SN.DLM(LocalMsg_MINGGEUI_Skip);
    };
    this.bindLink(this.srcLabel, leave, false);
  }
  protected things(): ComposeChoice[] {
    const { composeIds, selIndex } = this.data;
    const fitting = MinggeBagMgr.ins()
      .getRedMinggeList()
      .filter(({ id, itemId }) => !composeIds.includes(id) && (!this.asked || itemId === this.asked));
    return fitting.map((item) => ({ item, selIndex }));
  }
  protected refreshWorn(): void {
    const { composeIds, selIndex, minggeId } = this.data;
    const cfg = MinggeCfg.ins();
    const put = MinggeBagMgr.ins().getItemById(composeIds[selIndex - 1]);
    const words = { ITEM: cfg.getGoldenName(minggeId), PARAM: SN.GS('red_mingge') + cfg.getName(this.asked) };
    this.unSelLabel.htmlText = fillWords(SN.GS(this.asked ? 'mingge_compose_required_null' : 'mingge_compose_any_null'), words);
    show(!this.things().length, this.unSelGrp);
    show(!!put, this.selGrp);
    if (put) showLines(this, put);
  }
}
