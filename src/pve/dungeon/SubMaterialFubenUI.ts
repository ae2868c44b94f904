/*
 * Lists the material dungeons with what each row needs to offer a fight or a sweep. The list is
 * bound once to entries, and each refresh fills that collection anew from the table and from the
 * counts in DungeonMgr. The two messages in redrawsOn are the ones named here for a redraw after a
 * sweep or new dungeon data.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { switchToBattleOn } from '../../common/event/switchToBattleOn';
import { FightType_MaterialFuben } from '../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../ids/localMessages';
import { NetMsg_DUNGEON_DungeonCleanout, NetMsg_DUNGEON_onMaterialDungeonInfoNty } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import type { FightEntry } from '../FightItem_IR';
import { DungeonMgr } from './DungeonMgr';
import { MaterialFubenCfg } from './MaterialFubenCfg';
import { MaterialFubenItem_IR } from './MaterialFubenItem_IR';

/** The dungeons for materials. */
export class SubMaterialFubenUI extends PanelUILayer {
  readonly pskinName = 'subMaterialFubenUISkin';
  protected override readonly redrawsOn = [NetMsg_DUNGEON_DungeonCleanout, NetMsg_DUNGEON_onMaterialDungeonInfoNty];
  declare fubenScroller: Scroller;
  private readonly entries = new ArrayCollection<FightEntry>();

  protected override initCommon(): void {
    this.bindList(this.fubenScroller, { dp: this.entries, ir: MaterialFubenItem_IR, irsn: 'materialfuben_item01' });
  }
  protected override refresh(): void {
    // The whole source is replaced, not patched, so the rows follow the order of the display ids
    // and carry no stale state.
    this.entries.source = MaterialFubenCfg.ins().getDisplayFubenIds().map(entryOf);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, switchToBattleOn([FightType_MaterialFuben]));
  }
}

function entryOf(id: number): FightEntry {
  const cfg = MaterialFubenCfg.ins();
  // A dungeon counts as passed from its first recorded challenge: a count of 0 gives false, 1 or
  // more gives true.
  return { id, unlock_lv: cfg.getUnlockLv(id), sweep_lv: cfg.getSweepLv(id), pass: DungeonMgr.ins().getMaterialFubenChallengeCnt(id) > 0 };
}
