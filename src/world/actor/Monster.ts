import { EntityType_Monster } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { MonsterInitData } from './records';

/** pending: its figure */
export class Monster extends ActorImpl {
  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number, showName = false): MonsterInitData {
    return { entityId, protoId, mapId, x, y, showName };
  }
  override get entityType(): number {
    return EntityType_Monster;
  }
  override init(data: MonsterInitData): void {
    super.init(data);
  }
}
