import { EntityType_Partner } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { PartnerInitData } from './records';

/** A role's first battle partner. pending: its figure */
export class Partner extends ActorImpl {
  static readonly TITLE_SCALE = 1.2;

  static genData(
    entityId: number,
    name: string,
    protoId: number,
    mapId: number,
    x: number,
    y: number,
    fazhen_id: number,
    title_id: number,
  ): PartnerInitData {
    return { entityId, name, protoId, mapId, x, y, fazhen_id, title_id };
  }
  override get entityType(): number {
    return EntityType_Partner;
  }
  override init(data: PartnerInitData): void {
    super.init(data);
  }
}
