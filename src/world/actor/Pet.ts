import { EntityType_Pet } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { PetInitData } from './records';

/** A role's first battle pet. pending: its figure */
export class Pet extends ActorImpl {
  static genData(
    entityId: number,
    name: string,
    protoId: number,
    mapId: number,
    x: number,
    y: number,
    shouhun_id: number,
    fazhen_id: number,
    neidan_id: number,
  ): PetInitData {
    return { entityId, name, protoId, mapId, x, y, shouhun_id, fazhen_id, neidan_id };
  }
  override get entityType(): number {
    return EntityType_Pet;
  }
  override init(data: PetInitData): void {
    super.init(data);
  }
}
