/*
 * Shows a pet in its normal or fly form, with its circle and a particle effect as companion. The
 * sign of the recorded id is split off in `initData` and put back only when the model key is
 * built, so the code between can use a positive `protoId`.
 */
import { SysSettingMgr } from '../../../app/sys/SysSettingMgr';
import { SN } from '../../../boot/SN';
import { circleKey, stageLookKey } from '../../../common/model/fighters';
import { Look_ExcNeidan, lookKey } from '../../../common/model/lookKeys';
import { AuxType_pet, AuxType_shouhun, AuxType_tongling } from '../../../ids/auxTypes';
import type { SceneNode } from '../../../platform/SceneNode';
import type { BattleRecorder_Actor } from '../../battleRecord';
import { DialogCfg } from '../../DialogCfg';
import { RecordKind } from '../../unitKinds';
import { type Place, setHidden } from '../DressedFigure';
import { SHOUHUN_Y } from '../values';
import { SpeakingCompanion } from './SpeakingCompanion';

export class BattleObjPet extends SpeakingCompanion {
  protected readonly auxType = AuxType_pet;
  /** It shows its fly form: then the record has its id negated. */
  protected fly_flag = false;

  override getType(): RecordKind {
    return RecordKind.Pet;
  }
  override initData(actor: BattleRecorder_Actor): void {
    super.initData(actor);
    // The sign must be read before `Math.abs` drops it: a recorded -1203 gives `fly_flag` true and
    // `protoId` 1203.
    this.fly_flag = this.protoId < 0;
    this.protoId = Math.abs(this.protoId);
  }
  getNeidanId(): number {
    return this.lookOf(Look_ExcNeidan);
  }
  /** An exclusive neidan changes the figure. */
  protected override getModelResKey(): string {
    // The sign applies to either id, so a flying pet with neidan 7 asks for look -7, and one
    // without asks for its negated `protoId`.
    const form = this.fly_flag ? -1 : 1;
    const neidanId = this.getNeidanId();
    return neidanId > 0 ? lookKey(Look_ExcNeidan, neidanId * form, { profession: 0 }) : lookKey(AuxType_pet, this.protoId * form, { profession: 0 });
  }
  protected getDialogProb(lv: number): number {
    return DialogCfg.ins().getPetDialogProb(lv);
  }
  /** It speaks its last words while it still can. */
  protected override onLowHp(): void {
    // `react` gets here only after a hit that leaves some health, so a pet felled by a single blow
    // from high health doesn't speak. Further hits at low health ask again.
    this.say('getDieDlg');
  }

  protected override getShouhunId(): number {
    return this.lookOf(AuxType_shouhun);
  }
  protected override getShouhunResKey(look: number): string {
    return stageLookKey(AuxType_shouhun, look);
  }
  protected override createShouhun(key: string): SceneNode {
    return SN.PSC(key);
  }
  protected override getShouhunTarPos(): Place {
    return [0, -SHOUHUN_Y];
  }
  protected override getFazhenId(): number {
    return this.lookOf(AuxType_tongling);
  }
  protected override getFazhenXiaResKey(look: number): string {
    return circleKey(AuxType_tongling, look);
  }
  override refreshAuxVisible(): void {
    super.refreshAuxVisible();
    setHidden(SysSettingMgr.ins().getHideTongling(), this.fazhen_xia);
    setHidden(SysSettingMgr.ins().getHideShouhun(), this.shouhun);
  }
}
