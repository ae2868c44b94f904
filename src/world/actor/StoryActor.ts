import { EntityType_StoryActor } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { StoryActorInitData } from './records';

/** A figure that a story places and directs. pending: its figure */
export class StoryActor extends ActorImpl {
  static genData(entityId: number, name: string, model: string, mapId: number, x: number, y: number): StoryActorInitData {
    return { entityId, protoId: 0, name, model, mapId, x, y };
  }
  override get entityType(): number {
    return EntityType_StoryActor;
  }
  override init(data: StoryActorInitData): void {
    super.init(data);
  }
}
