/*
 * Puts a tianxian into battle either as a lasting fighter or as a summoned one, by the flag that
 * initData sets. A summoned one starts hidden, summoned() places it before its summoner and fades
 * it in, and onAtkEnd fades it out again. Without the flag the base class decides its place and
 * the end of its attack.
 */
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { tianxianNameUrl } from '../../../common/model/fighters';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { BattleRecorder_Actor } from '../../battleRecord';
import { along } from '../../standGrid';
import { RecordKind } from '../../unitKinds';
import { BattleObjCompanion } from './BattleObjCompanion';

const TIANXIAN_DIST = 100;
/** Seconds. */
const TIANXIAN_FADE_TIME = 0.5;

/** It fights like others, or only while somebody has summoned it. */
export class BattleObjTianxian extends BattleObjCompanion {
  protected readonly auxType = AuxType_tianxian;
  private summonInstId = 0;

  override getType(): RecordKind {
    return RecordKind.Tianxian;
  }
  override initData(actor: BattleRecorder_Actor): void {
    // Set before the base reads the actor, so that overrides it may call already find the flag; id
    // 0 means nobody summoned it.
    this.summonInstId = actor.summonInstId;
    this.summon_obj_flag = this.summonInstId > 0;
    super.initData(actor);
  }
  protected override initPos(actor: BattleRecorder_Actor): void {
    if (this.summon_obj_flag && !PlatformUtil.isBEditorMode()) this.oriPos = { x: 0, y: 0 };
    else super.initPos(actor);
  }
  override initDisplay(): void {
    super.initDisplay();
    if (this.summon_obj_flag) this.alpha = 0;
    this.refreshAuxVisible();
  }
  /** In front of whoever has called it. */
  override summoned(): void {
    const summoner = this.summon_obj_flag ? this._stage.getBattleObject(this.summonInstId) : undefined;
    // Not summoned, or the summoner is off the stage: no move, no fade, no base step.
    if (!summoner) return;
    this.settle(along(summoner.getOriPos(), summoner.getDir(), TIANXIAN_DIST));
    this.fadeIn(TIANXIAN_FADE_TIME);
    super.summoned();
  }
  override summon(): void {
    super.summon();
    this.popPSkillName(tianxianNameUrl(this.protoId));
  }
  override onAtkEnd(): void {
    if (this.summon_obj_flag) this.fadeOut(TIANXIAN_FADE_TIME);
    else super.onAtkEnd();
  }
}
