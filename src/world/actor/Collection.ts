import { EntityType_Collection } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { CollectionInitData } from './records';

/** Something to collect, or to use: a chest, a gridiron, a summit. pending: its figure */
export class Collection extends ActorImpl {
  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number): CollectionInitData {
    return { entityId, protoId, mapId, x, y };
  }
  override get entityType(): number {
    return EntityType_Collection;
  }
  override init(data: CollectionInitData): void {
    super.init(data);
  }
  /** A finger points at it. */
  createGuideFinger(): void {}
  /** The roast of this item lies on it. */
  createRoastGrp(_itemId: number): void {}
  releaseRoastGrp(): void {}
}
