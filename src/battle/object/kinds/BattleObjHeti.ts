/*
 * Gives a companion a fixed place behind stand 4 of its side and starts it fully transparent with
 * its bars hidden. In editor mode it keeps the inherited place and stays visible.
 */
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { AuxType_heti } from '../../../ids/auxTypes';
import type { BattleRecorder_Actor, Side } from '../../battleRecord';
import { along, getDir, getPos, type Point } from '../../standGrid';
import { RecordKind } from '../../unitKinds';
import { BattleObjCompanion } from './BattleObjCompanion';

const HETI_DIST = 100;
const HETI_STAND = 4;

/** A merged beast. The stage shows it in the rounds that name it. */
export class BattleObjHeti extends BattleObjCompanion {
  protected readonly auxType = AuxType_heti;

  override getType(): RecordKind {
    return RecordKind.Heti;
  }
  static getHetiPos(side: Side): Point {
    return along(getPos(side, HETI_STAND), getDir(side), -HETI_DIST);
  }
  protected override initPos(actor: BattleRecorder_Actor): void {
    if (PlatformUtil.isBEditorMode()) super.initPos(actor);
    else this.oriPos = BattleObjHeti.getHetiPos(actor.group);
  }
  override initDisplay(): void {
    super.initDisplay();
    this.hideHpBar();
    // Alpha 0 rather than `visible = false`, because the inherited `fadeIn` and `fadeOut` only
    // tween alpha.
    if (!PlatformUtil.isBEditorMode()) this.alpha = 0;
  }
}
