/*
 * Builds a simple actor from one model key. `genData` packs the values, and `init` turns them into
 * shadow, figure and name, then lets it stand.
 */
import { EntityType_StoryActor } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { StoryActorInitData } from './records';

/** A figure that a story places and directs. */
export class StoryActor extends ActorImpl {
  private _model = '';

  static genData(entityId: number, name: string, model: string, mapId: number, x: number, y: number): StoryActorInitData {
    return { entityId, protoId: 0, name, model, mapId, x, y };
  }
  override get entityType(): number {
    return EntityType_StoryActor;
  }

  override init(data: StoryActorInitData): void {
    super.init(data);
    this.initIdentity(data);
    // Must precede `initSprite`, which takes the model from this field.
    this._model = data.model;
    this.initShadowImg();
    this.initSprite();
    this.initNameLabel();
    this.standAct();
  }
  protected override initSprite(): void {
    this.showFigure(this._model);
  }
}
