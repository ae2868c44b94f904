/*
 * Builds the partner that follows a role, with a fazhen under it and a rank picture as its title.
 * init widens the follow range, builds the figure and then has DecoratedActor make the
 * decorations, whose keys come from the overrides below. Walking is left to CompanionActor.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { PARTNER_TITLE_SCALE } from '../../common/model/values';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_fazhen, AuxType_partner, AuxType_xianwei } from '../../ids/auxTypes';
import { EntityType_Partner } from '../../ids/entityTypes';
import { CompanionActor, stageKey } from './CompanionActor';
import type { PartnerInitData } from './records';
import { DEF_MAX_FOLLOW_RANGE, DEF_MIN_FOLLOW_RANGE, PARTNER_DISTANCE } from './values';

/** A role's first battle partner. */
export class Partner extends CompanionActor {
  static readonly TITLE_SCALE = PARTNER_TITLE_SCALE;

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
    // followTarget stops at a share of the minimum range, so the added distance makes the partner
    // rest farther behind its owner.
    this.setFollowRange(DEF_MIN_FOLLOW_RANGE + PARTNER_DISTANCE, DEF_MAX_FOLLOW_RANGE + PARTNER_DISTANCE);
    this.initShadowImg();
    this.initSprite();
    this.initNameLabel();
    // These two read the ids the actor holds, so they must follow super.init, the one call here
    // that is given the record.
    this.refreshFazhen();
    this.refreshTitle();
    this.standAct();
    this.setTouchEnabled(false);
  }
  protected override initSprite(): void {
    this.showFigure(Aux2Mgr.ins().getCfg(AuxType_partner).getResKey(this._protoId), AuxUtil.getAuxModelScale(this._protoId));
  }

  /**
   * A look that is a skin gives an empty key in stageKey, and then no fazhen is made.
   */
  protected override getFazhenXiaResKey(id: number): string {
    return stageKey(id, (stage) => AuxMgr.ins().getCfg(AuxType_fazhen).getResKeyXia(stage));
  }
  /** Its rank among the immortals is a picture. */
  protected override isTitleClip(): boolean {
    // So refreshTitle always takes the picture branch, even for an id above TITLE_MIN_ID, and uses
    // the key and scale given below.
    return false;
  }
  protected override getTitleResKey(id: number): string {
    return stageKey(id, (stage) => AuxMgr.ins().getCfg(AuxType_xianwei).getResKey(stage));
  }
  protected override getTitleScale(): number {
    return Partner.TITLE_SCALE;
  }
  override refreshAuxVisible(): void {
    super.refreshAuxVisible();
    // Either node may be null when nothing is worn. The title shows the xianwei here, so it obeys
    // that setting.
    if (this._fazhen_xia) this._fazhen_xia.visible = !SysSettingMgr.ins().getHideFazhen();
    if (this._title) this._title.visible = !SysSettingMgr.ins().getHideXianwei();
  }
}
