/*
 * Supplies the looks for a partner's circle and title and applies the player's hide settings to
 * them. The base classes ask for ids, keys and places through these overrides, so nothing here
 * builds a node itself.
 */
import { SysSettingMgr } from '../../../app/sys/SysSettingMgr';
import { circleKey, stageLookKey } from '../../../common/model/fighters';
import { PARTNER_TITLE_SCALE } from '../../../common/model/values';
import { AuxType_fazhen, AuxType_partner, AuxType_xianwei } from '../../../ids/auxTypes';
import { DialogCfg } from '../../DialogCfg';
import { RecordKind } from '../../unitKinds';
import { setHidden } from '../DressedFigure';
import { PARTNER_TITLE_GAP } from '../values';
import { SpeakingCompanion } from './SpeakingCompanion';

export class BattleObjPartner extends SpeakingCompanion {
  protected readonly auxType = AuxType_partner;

  override getType(): RecordKind {
    return RecordKind.Partner;
  }
  protected getDialogProb(lv: number): number {
    return DialogCfg.ins().getPartnerDialogProb(lv);
  }
  protected override onDie(): void {
    // `die` calls this once the fall has begun. A partner that falls only to get up again goes
    // through `delayDieAndReviveLater`, which doesn't call `onDie`, so it stays silent.
    this.say('getDieDlg');
  }

  protected override getFazhenId(): number {
    return this.lookOf(AuxType_fazhen);
  }
  protected override getFazhenXiaResKey(look: number): string {
    return circleKey(AuxType_fazhen, look);
  }
  /** Its rank among the immortals. */
  protected override getTitleId(): number {
    return this.lookOf(AuxType_xianwei);
  }
  protected override isTitleImg(): boolean {
    return true;
  }
  protected override getTitleResKey(look: number): string {
    return stageLookKey(AuxType_xianwei, look);
  }
  protected override getTitleY(): number {
    return -(this.getHeight() + PARTNER_TITLE_GAP);
  }
  protected override getTitleScale(): number {
    return PARTNER_TITLE_SCALE;
  }
  override refreshAuxVisible(): void {
    // The inherited pass comes first so that the two settings below have the last word on circle
    // and title.
    super.refreshAuxVisible();
    setHidden(SysSettingMgr.ins().getHideFazhen(), this.fazhen_xia);
    setHidden(SysSettingMgr.ins().getHideXianwei(), this.title);
  }
}
