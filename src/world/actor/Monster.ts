/*
 * Shows a row of MonsterCfg as an actor that can be tapped. init takes name, figure and scale by
 * protoId; the activity flag changes nothing but the figure's resource key.
 */
import { MonsterCfg } from '../../battle/MonsterCfg';
import { MCCnfMgr } from '../../engine/mc/MCCnfMgr';
import { EntityType_Monster } from '../../ids/entityTypes';
import { ActorImpl } from './ActorImpl';
import type { MonsterInitData } from './records';
import { NAME_LABEL_COL_RED } from './values';

/** The look of an activity boss, where its clip has one. */
const ACTIVITY_LOOKS = ['a', 'l'];

/** A monster or boss that waits to be challenged. */
export class Monster extends ActorImpl {
  private _activity_boss_flag = false;

  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number, showName = false): MonsterInitData {
    return { entityId, protoId, mapId, x, y, showName };
  }
  override get entityType(): number {
    return EntityType_Monster;
  }

  override init(data: MonsterInitData): void {
    super.init(data);
    this.initIdentity({ ...data, name: MonsterCfg.ins().getName(data.protoId) });
    // Has to be set before initSprite, which reads it. genData leaves the flag out, and a missing
    // one counts as false.
    this._activity_boss_flag = !!data.activity_boss_flag;
    this.initShadowImg();
    this.initSprite();
    if (data.showName) this.initNameLabel();
    this.standAct();
    this.setTouchEnabled(true);
  }
  protected override initSprite(): void {
    const cfg = MonsterCfg.ins();
    const key = cfg.getResKey(this._protoId);
    // For a key "boss" this tries "bossa", then "bossl", and takes the first that has a clip; with
    // neither, find gives undefined and the plain key is used.
    const look = this._activity_boss_flag ? ACTIVITY_LOOKS.find((end) => MCCnfMgr.ins().hasMc(key + end)) : '';
    // A scale of 0 or none at all becomes 1.
    this.showFigure(key + (look ?? ''), cfg.getSceneScale(this._protoId) || 1);
  }
  protected override getNameLabelColor(): number {
    return NAME_LABEL_COL_RED;
  }
}
