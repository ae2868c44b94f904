/*
 * Puts a row of "map_collection" on the map as an actor that can be tapped. init reads the name
 * and the figure from the row by protoId and then builds shadow, figure and label. A guide finger
 * and a roast picture can be hung on it later, each held in a field so that it can be taken off
 * again.
 */
import { BaseCnst } from '../../boot/BaseCnst';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { setImageAndAnchor } from '../../common/uiLayout';
import { DEF_ANIM } from '../../common/uiValues';
import type { MCAdv } from '../../engine/mc/MCAdv';
import { EntityType_Collection } from '../../ids/entityTypes';
import type { DisplayEvent } from '../../platform/events';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { ActorImpl } from './ActorImpl';
import type { CollectionInitData } from './records';
import { COLLECTION_Y, Z } from './values';

/** Something to collect or to use: a chest, a gridiron, a summit; a row of the table "map_collection". */
export class Collection extends ActorImpl {
  private finger: MCAdv | null = null;
  private roast: Image | null = null;

  static genData(entityId: number, protoId: number, mapId: number, x: number, y: number): CollectionInitData {
    return { entityId, protoId, mapId, x, y };
  }
  override get entityType(): number {
    return EntityType_Collection;
  }

  /**
   * initSprite reads _protoId, so it has to come after the two calls that receive the data.
   */
  override init(data: CollectionInitData): void {
    super.init(data);
    this.initIdentity({ ...data, name: SN.CNFVAL('map_collection', data.protoId, 'name') });
    this.initShadowImg();
    this.initSprite();
    this.initNameLabel();
    this.standAct();
    this.setTouchEnabled(true);
  }
  protected override initSprite(): void {
    this.showFigure(SN.CNFVAL('map_collection', this._protoId, 'res') ?? '');
  }

  /** A finger points at it until it is tapped. */
  createGuideFinger(): void {
    // The finger takes no touches itself, so that the tap reaches the collection under it.
    const finger = SN.MCC(BaseCnst.FINGER_CLICK_RESKEY);
    withProps(finger, { y: -COLLECTION_Y, zorder: Z.topInfo, touchEnabled: false });
    finger.playAnimation(DEF_ANIM, -1);
    this.finger = this.addChild(finger);
  }
  /**
   * The first tap drops the finger before the usual handling; on later taps the field is null and
   * nothing is removed.
   */
  override onTouchTab(event: DisplayEvent): void {
    this.finger?.removeSelf();
    this.finger = null;
    super.onTouchTab(event);
  }
  /** The roast of this item lies on it. */
  createRoastGrp(itemId: number): void {
    // The former picture goes first, so calling this again replaces the roast and doesn't stack a
    // second one.
    this.releaseRoastGrp();
    this.roast = this.addChild(withProps(new Image(), { y: -COLLECTION_Y, zorder: Z.title, touchEnabled: false }));
    setImageAndAnchor(this.roast, BagCfg.ins().getItemIconUrl(itemId), 0.5, 0.5);
  }
  /**
   * Does nothing when there is no roast, so it may be called at any time.
   */
  releaseRoastGrp(): void {
    this.roast?.removeSelf();
    this.roast = null;
  }
}
