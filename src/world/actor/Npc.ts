import { EntityType_Npc } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { NpcInitData } from './records';

/** pending: its figure */
export class Npc extends ActorImpl {
  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number, showName = false): NpcInitData {
    return { entityId, protoId, mapId, x, y, showName };
  }
  override get entityType(): number {
    return EntityType_Npc;
  }
  override init(data: NpcInitData): void {
    super.init(data);
  }
}
