import { SN } from '../../boot/SN';
import { EntityType_Npc } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { NpcInitData } from './records';
import { NAME_LABEL_COL_GREEN } from './values';

/** Someone who lives on the map, a row of the table "map_npc". */
export class Npc extends ActorImpl {
  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number, showName = false): NpcInitData {
    return { entityId, protoId, mapId, x, y, showName };
  }
  override get entityType(): number {
    return EntityType_Npc;
  }

  override init(data: NpcInitData): void {
    super.init(data);
    this.initIdentity({ ...data, name: this.cell(data.protoId, 'name') });
    this.initShadowImg();
    this.initSprite();
    if (data.showName) this.initNameLabel();
    this.standAct();
    this.setTouchEnabled(true);
  }
  protected override initSprite(): void {
    this.showFigure(`partner_${this.cell(this._protoId, 'res')}`);
  }
  private cell(protoId: number, column: string): any {
    const value = SN.CNFVAL('map_npc', protoId, column);
    if (value === undefined) throw new Error(`map_npc ${protoId} has no ${column}`);
    return value;
  }
  protected override getNameLabelColor(): number {
    return NAME_LABEL_COL_GREEN;
  }
}
