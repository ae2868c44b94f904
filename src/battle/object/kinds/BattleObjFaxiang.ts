import { PlatformUtil } from '../../../boot/PlatformUtil';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import type { BattleRecorder_Actor, Side } from '../../battleRecord';
import { along, getDir, getPos, type Point } from '../../standGrid';
import { RecordKind } from '../../unitKinds';
import { BattleObjCompanion } from './BattleObjCompanion';

const FAXIANG_DIST = 100;

/** It appears behind its owner for its attack, and goes again. */
export class BattleObjFaxiang extends BattleObjCompanion {
  protected readonly auxType = AuxType_faxiang;

  override getType(): RecordKind {
    return RecordKind.Faxiang;
  }
  /** Behind the first of a side. */
  static getFaxiangPos(side: Side): Point {
    return along(getPos(side, 1), getDir(side), -FAXIANG_DIST);
  }
  protected override initPos(actor: BattleRecorder_Actor): void {
    if (PlatformUtil.isBEditorMode()) super.initPos(actor);
    else this.oriPos = { x: 0, y: 0 };
  }
  override initDisplay(): void {
    super.initDisplay();
    this.hideHpBar();
    if (!PlatformUtil.isBEditorMode()) this.alpha = 0;
  }
  override fadeIn(seconds: number): void {
    // in fights that the client computes nobody has an owner
    const side = this.ownerId ? this._stage.getOwnerByOwnerId(this.ownerId)?.group : this.group;
    if (side) this.settle(BattleObjFaxiang.getFaxiangPos(side));
    super.fadeIn(seconds);
  }
}
