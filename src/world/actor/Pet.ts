/*
 * Builds the pet that follows a role, in its normal or its fly form, with a shouhun above it and a
 * tongling in the place of the fazhen. The sign of the proto id picks the form, and a neidan, if
 * there is one, replaces the pet's own figure. The decorations are made by DecoratedActor from the
 * keys answered here.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet, AuxType_shouhun, AuxType_tongling } from '../../ids/auxTypes';
import { EntityType_Pet } from '../../ids/entityTypes';
import { PetExcNeidanCfg } from '../../pet/neidan/PetExcNeidanCfg';
import type { SceneNode } from '../../platform/SceneNode';
import { CompanionActor, stageKey } from './CompanionActor';
import type { Place } from './DecoratedActor';
import type { PetInitData } from './records';
import { PET_SHOUHUN_Y } from './values';

/**
 * One fixed place for all directions, so the shouhun doesn't drift when the pet turns.
 */
const shouhunPlace: Place = [0, -PET_SHOUHUN_Y];

/** A role's first battle pet. */
export class Pet extends CompanionActor {
  /** It shows its fly form: then the record has its id negated. */
  private fly_frag = false;
  private _neidan_id = 0;

  static genData(
    entityId: number,
    name: string,
    protoId: number,
    mapId: number,
    x: number,
    y: number,
    shouhun_id: number,
    fazhen_id: number,
    neidan_id: number,
  ): PetInitData {
    return { entityId, name, protoId, mapId, x, y, shouhun_id, fazhen_id, neidan_id };
  }
  override get entityType(): number {
    return EntityType_Pet;
  }

  override init(data: PetInitData): void {
    super.init(data);
    // Has to be stored before initSprite, as getModelResKey chooses the figure by it.
    this._neidan_id = data.neidan_id;
    this.initShadowImg();
    this.initSprite();
    this.initNameLabel();
    this.refreshShouhun();
    this.refreshFazhen();
    this.standAct();
    this.setTouchEnabled(false);
  }
  protected override initSprite(): void {
    // An id of -1203 becomes 1203 with fly_frag set. The lookups below need the positive id, and a
    // second call finds it positive and leaves the flag as it is.
    if (this._protoId < 0) {
      this._protoId = -this._protoId;
      this.fly_frag = true;
    }
    this.showFigure(this.getModelResKey(), AuxUtil.getAuxModelScale(this._protoId));
  }
  /** An exclusive neidan changes the figure. */
  private getModelResKey(): string {
    const neidans = PetExcNeidanCfg.ins();
    // The neidan goes before the pet's own figure and has one key for each form. The scale still
    // comes from _protoId.
    if (this._neidan_id > 0) return this.fly_frag ? neidans.getResKey2(this._neidan_id) : neidans.getResKey1(this._neidan_id);
    const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
    // The fly form is looked up by an id of its own, which the config derives from the pet's id.
    return this.fly_frag ? cfg.getFlyResKey(cfg.getFlyAttrId(this._protoId)) : cfg.getResKey(this._protoId);
  }

  protected override getShouhunResKey(id: number): string {
    return stageKey(id, (stage) => AuxMgr.ins().getCfg(AuxType_shouhun).getResKey(stage));
  }
  /**
   * A particle system here, where the base class would make a clip.
   */
  protected override createShouhun(key: string): SceneNode {
    return SN.PSC(key);
  }
  protected override getShouhunTarPos(): Place {
    return shouhunPlace;
  }
  /**
   * The fazhen slot holds the tongling of a pet; that is why refreshAuxVisible hides it by the
   * tongling setting.
   */
  protected override getFazhenXiaResKey(id: number): string {
    return stageKey(id, (stage) => AuxMgr.ins().getCfg(AuxType_tongling).getResKeyXia(stage));
  }
  override refreshAuxVisible(): void {
    super.refreshAuxVisible();
    if (this._fazhen_xia) this._fazhen_xia.visible = !SysSettingMgr.ins().getHideTongling();
    if (this._shouhun) this._shouhun.visible = !SysSettingMgr.ins().getHideShouhun();
  }
}
