/*
 * Picks the spare golden mingge that an awakening will use up. The panel is opened with the mingge
 * to awaken and lists what MinggeBagMgr accepts as its cost. A tap on a row only sends a local
 * message with the chosen item; nothing goes to the server from here, and the panel closes itself
 * on that same message.
 */
import { SN } from '../../../boot/SN';
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { LocalMsg_MINGGE_SelectedGoldenMingge } from '../../../ids/localMessages';
import { NetMsg_MINGGE_onMinggeBagNty, NetMsg_MINGGE_onMinggeEquipNty } from '../../../ids/netMessages';
import type { Group } from '../../../platform/ui/controls';
import { Mingge_Golden, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { MinggeRow } from './MinggeRow';

interface Material {
  item: BagItem;
  minggeType: number;
}

/** A spare golden mingge that can be fed to another. */
export class MinggeMaterialItem_IR extends MinggeRow<Material> {
  protected get mingge(): BagItem {
    return this.data.item;
  }
  protected choose(): void {
    SN.DLM(LocalMsg_MINGGE_SelectedGoldenMingge, { item: this.data.item });
  }
}

/** Which golden mingge an awakening uses up, the strongest first. */
export class MinggeMaterialUI extends ChooserUI<Material, { item: BagItem }> {
  readonly pskinName = 'minggeMaterialUISkin';
  protected override readonly redrawsOn = [NetMsg_MINGGE_onMinggeBagNty, NetMsg_MINGGE_onMinggeEquipNty];
  declare itemGrp: Group;
  declare unEquipedGrp: Group;
  /**
   * There is no such label here: refreshWorn switches between two groups instead.
   */
  declare noneLabel?: undefined;
  protected readonly cell = { ir: MinggeMaterialItem_IR, irsn: 'mingge_awake_equipitem', columns: 1 };

  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_MINGGE_SelectedGoldenMingge, () => this.close());
  }
  protected things(): Material[] {
    const { itemId, stage } = this.data.item;
    // The item id and stage of the mingge to awaken decide what is accepted.
    // MinggeUtil.isAwakeDotActive asks the same method, so a lit dot means that this list has at
    // least one entry.
    const spare = MinggeBagMgr.ins().getGoldenAwakeCostItemNoSame(itemId, stage);
    return sortBy(spare, (mingge) => -MinggeCfg.ins().getTotalFc(mingge)).map((item) => ({ item, minggeType: Mingge_Golden }));
  }
  protected refreshWorn(): void {
    // Builds the list again just to learn whether it is empty. Exactly one of the two groups is
    // visible afterwards.
    const hasAny = this.things().length > 0;
    show(hasAny, this.itemGrp);
    show(!hasAny, this.unEquipedGrp);
  }
}
