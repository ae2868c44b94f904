/*
 * Shows a row of "map_npc" as an actor that can be tapped. init reads the row once and keeps it,
 * and the name and the figure are both taken from that copy.
 */
import { SN } from '../../boot/SN';
import { EntityType_Npc } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { NpcInitData } from './records';
import { NAME_LABEL_COL_GREEN } from './values';

function readRow(protoId: number): { name: string; res: number } {
  const [name, res] = ['name', 'res'].map((column) => SN.CNFVAL('map_npc', protoId, column));
  // Only res is tested: without it there is no figure to show.
  if (res === undefined) throw new Error(`map_npc has no row ${protoId}`);
  return { name, res };
}

/** Someone who lives on the map. */
export class Npc extends ActorImpl {
  private _npc_cnf = { name: '', res: 0 };

  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number, showName = false): NpcInitData {
    return { entityId, protoId, mapId, x, y, showName };
  }
  override get entityType(): number {
    return EntityType_Npc;
  }

  override init(data: NpcInitData): void {
    // Read first, so that a missing row throws before anything of the actor is set up.
    this._npc_cnf = readRow(data.protoId);
    super.init(data);
    this.initIdentity({ ...data, name: this._npc_cnf.name });
    this.initShadowImg();
    this.initSprite();
    if (data.showName) this.initNameLabel();
    this.standAct();
    this.setTouchEnabled(true);
  }
  protected override initSprite(): void {
    // A res of 12 gives the key "partner_12".
    this.showFigure(`partner_${this._npc_cnf.res}`);
  }
  protected override getNameLabelColor(): number {
    return NAME_LABEL_COL_GREEN;
  }
}
