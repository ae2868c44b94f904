/*
 * Builds what a role looks like out of separate clips for body, mount, weapon and wing in one
 * container, and swaps them for a single other figure when asked. The setters store an id, make
 * the clips concerned anew and then reset the action state, because a new clip has not been told
 * what to play. `_setActionState` passes each pose on to the clips, so body, mount and weapon move
 * together. The mount's height is shared state: `refreshMount` computes it, and body, weapon,
 * wing, magic and titles are placed by it.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { BCUtil } from '../../boot/BCUtil';
import { RoleCfg } from '../../boot/RoleCfg';
import { SN } from '../../boot/SN';
import { lookKey, type Wearer } from '../../common/model/lookKeys';
import { Look_Lingjie } from '../../common/model/slots';
import { type ActorActionState, type ActorDir, EntityUtil } from '../../engine/map/EntityUtil';
import { MCAdv } from '../../engine/mc/MCAdv';
import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { AAS_RUNBACK, AAS_RUNFRONT } from '../../ids/actorStates';
import { AoiState_Dead } from '../../ids/aoiStates';
import * as Aux from '../../ids/auxTypes';
import { Ev_Tap } from '../../platform/events';
import { SceneNode } from '../../platform/SceneNode';
import type { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { ActorImpl } from './ActorImpl';
import { ActorUtil } from './ActorUtil';
import type { Place } from './DecoratedActor';
import { Look_SpModel, SpModel_Angler } from './lookSlots';
import * as V from './values';

const Z_FIGURE = 6;
/** Base professions that fish as the first of the two angler figures. */
const FIRST_ANGLER = [1, 3];
/**
 * The two places mirror each other in x, so the companion changes sides when the role turns
 * between east and west.
 */
const jinglingEast: Place = [-AuxJinglingCfg.JINGLING_OFFSET_X, -AuxJinglingCfg.JINGLING_OFFSET_Y];
const jinglingWest: Place = [AuxJinglingCfg.JINGLING_OFFSET_X, -AuxJinglingCfg.JINGLING_OFFSET_Y];

/** How a role looks on the map: its body, what it rides, wears and carries, or another figure in place of all that. */
export class PlayerFigure extends ActorImpl {
  mainPlayer = false;
  /** The full profession number; `_protoId` is the base profession. */
  protected _oriProtoId = 0;
  /**
   * In these ids 0 and -1 both mean that nothing is worn; the checks ask for more than 0.
   */
  protected _mount_id = -1;
  protected _shenbing_id = -1;
  protected _wing_id = -1;
  protected _fashion_id = -1;
  protected _spmodel_type = -1;
  protected _spmodel_id = -1;
  protected _scene_title_id = -1;
  /** How high the mount carries its rider. */
  protected _mount_y_offset = 0;
  /**
   * This clip and `_mount2` are made from the same key and are created and released as a pair.
   */
  private _mount: MCAdv | null = null;
  /** What of the mount its rider hides. */
  private _mount2: MCAdv | null = null;
  private _shenbing: MCAdv | null = null;
  private _wing: MCAdv | null = null;
  /**
   * Made when the first replacing figure is needed, then kept and only shown or hidden.
   */
  private _spmodel_container: SceneNode | null = null;
  private _spmodel: MCAdv | null = null;
  private _scene_title: Image | null = null;

  hasMount(): boolean {
    return this._mount_id > 0;
  }
  hasFashion(): boolean {
    return this._fashion_id > 0;
  }
  private keyOf(slot: number, look: number): string {
    // Weapon and other looks may have a variant for riders, so the key depends on whether there is
    // a mount at the moment of asking.
    const wearer: Wearer = { profession: this._protoId, has_mount: this.hasMount() };
    return lookKey(slot, look, wearer);
  }
  protected getMountResKey(id: number): string {
    return this.keyOf(Aux.AuxType_mount, id);
  }
  protected getFashionResKey(id: number): string {
    // Leaves the mount out, because `initSprite` appends the rider's ending itself, to fashion and
    // plain body alike.
    return lookKey(Aux.AuxType_fashion, id, { profession: this._protoId });
  }
  /** 0 is the profession's own weapon. */
  protected getShenbingResKey(id: number): string {
    return this.keyOf(Aux.AuxType_shenbing, id);
  }

  protected override initSprite(): void {
    this._sprite?.removeSelf();
    const body = this.hasFashion() ? this.getFashionResKey(this._fashion_id) : RoleCfg.ins().getModelResKey(this._oriProtoId);
    // The rider's body has the same key with an r at its end: player_1 becomes player_1r.
    const key = this.hasMount() ? `${body}r` : body;
    if (this.mainPlayer) BCUtil.setLastPlayerResKey(key);
    this._sprite = this.wear(key, Z_FIGURE);
  }
  private wear(key: string, zorder: number): MCAdv | null {
    // An empty key means that there is nothing to show; callers store the null and later steps
    // skip that part.
    if (!key) return null;
    const clip = this._sprite_container.addChild(SN.MCC(key));
    clip.zorder = zorder;
    return clip;
  }

  private releaseMount(): void {
    this._mount?.removeSelf();
    this._mount2?.removeSelf();
    this._mount = this._mount2 = null;
    // The height goes back to 0 together with the clips, so a role that gets off its mount is
    // placed on the ground again.
    this._mount_y_offset = 0;
  }
  refreshMount(): void {
    this.releaseMount();
    if (this.hasMount()) {
      const key = this.getMountResKey(this._mount_id);
      // Two clips of one picture lie at different depths, so that the rider can sit between them.
      this._mount = this.wear(key, ActorUtil.mountActSt2Order(this._actionState));
      this._mount2 = this.wear(key, ActorUtil.mount2ActSt2Order(this._actionState));
      this._mount_y_offset = AuxUtil.getMountYOffset(this._mount_id);
    }
    // Titles and wing follow the new height here. Body and weapon don't: they wait for
    // `refreshSpriteYOffset`, which `refreshShenbing` calls, so a change of mount needs that call
    // afterwards.
    this.repositionTitle();
    this.repositionWing();
  }
  refreshShenbing(): void {
    this._shenbing?.removeSelf();
    // An unset id of -1 becomes 0, so a role without a special weapon gets its profession's own.
    const key = this.getShenbingResKey(Math.max(this._shenbing_id, 0));
    this._shenbing = this.wear(key, ActorUtil.shenbingActSt2Order(this._protoId, this._actionState));
    this.refreshSpriteYOffset();
    // A new clip starts out visible, so the player's settings have to be applied again.
    this.refreshAuxVisible();
  }
  refreshWing(): void {
    this._wing?.removeSelf();
    this._wing = this._wing_id > 0 ? this.wear(this.keyOf(Aux.AuxType_wing, this._wing_id), ActorUtil.wingActSt2Order(this._actionState)) : null;
    this.repositionWing();
    this.refreshAuxVisible();
  }
  private repositionWing(): void {
    // Up is negative: a mount that carries its rider 40 high puts the wing at y = -40.
    if (this._wing) this._wing.y = -this._mount_y_offset;
  }
  protected refreshSpriteYOffset(): void {
    for (const part of [this._sprite, this._shenbing]) if (part) part.y = -this._mount_y_offset;
  }

  /** Riders sit, so the body and the weapon change with the mount. */
  setMount(id: number): void {
    this._mount_id = id;
    this.refreshBody();
  }
  setFashion(id: number): void {
    this._fashion_id = id;
    this.refreshBody();
  }
  private refreshBody(): void {
    // `initSprite` comes first, since the new body starts at height 0; the weapon's refresh after
    // the mount lifts both to the right height.
    this.initSprite();
    this.refreshMount();
    this.refreshShenbing();
    this.refreshMagic(); // it floats at the rider's height
    this.resetActionState();
  }
  setShenbing(id: number): void {
    this._shenbing_id = id;
    this.refreshShenbing();
    this.resetActionState();
  }
  setWing(id: number): void {
    this._wing_id = id;
    this.refreshWing();
    this.resetActionState();
  }

  protected override _setActionState(state: ActorActionState, loop: boolean): void {
    // -1 repeats the animation without end, 1 plays it once.
    const times = loop ? -1 : 1;
    const label = EntityUtil.actionState2Str(state);
    const now = this._actionState;
    super._setActionState(state, loop);
    if (this._mount && this._mount2) {
      this._mount2.visible = ActorUtil.mount2ActStVisible(state);
      play(this._mount, ActorUtil.mountActSt2Str(state), times, ActorUtil.mountActSt2Order(now));
      play(this._mount2, ActorUtil.mount2ActSt2Str(state), times, ActorUtil.mount2ActSt2Order(now));
    }
    play(this._shenbing, label, times, ActorUtil.shenbingActSt2Order(this._protoId, now));
    play(this._wing, label, times, ActorUtil.wingActSt2Order(now));
    this.repositionWing();
    play(this._lingjie, ActorUtil.lingjieActSt2Str(state), times, ActorUtil.lingjieActSt2Order(now));
    this._spmodel?.playAnimation(label, times);
    // Set after the clips have been given their animations, and for all of them alike, so that the
    // parts of one figure keep in step.
    this.setFrameRate(this.getActStFrmRate(state));
  }
  /** 0 keeps that of the clips. */
  protected getActStFrmRate(state: ActorActionState): number {
    return state === AAS_RUNFRONT || state === AAS_RUNBACK ? V.RUN_FRAME_RATE : V.FRAME_RATE;
  }
  private setFrameRate(rate: number): void {
    // A rate of 0 leaves the clips as they are, which lets a subclass switch the common rate off.
    if (rate <= 0) return;
    for (const clip of [this._sprite, this._mount, this._mount2, this._shenbing, this._wing, this._spmodel, this._lingjie])
      if (clip) clip.frameRate = rate;
  }

  /** 0 takes it off. A figure that an event has given the role comes first. */
  setChangeSkin(skinId: number): void {
    if (this._spmodel_type !== Look_SpModel) this.setSpModel(skinId ? Aux.AuxType_change : 0, skinId);
  }
  /** A figure in place of the role's own; the type is `Look_SpModel` or `AuxType_change`. 0 and 0 bring the own one back. */
  setSpModel(type: number, id: number): void {
    // Setting the same figure again would release its clip and start the animation over.
    if (type === this._spmodel_type && id === this._spmodel_id) return;
    this._spmodel_type = type;
    this._spmodel_id = id;
    if (this._spmodel_container) this._spmodel_container.visible = id > 0;
    // Only hidden, not released: body, mount and weapon keep receiving poses, and are up to date
    // when the own figure comes back.
    this._sprite_container.visible = id <= 0;
    this.refreshSpModel();
    this.repositionTitle();
    this.resetActionState(this._actionState, this._aoi_state !== AoiState_Dead); // the fall of a dead player does not loop
    // A container made just now has not been flipped yet; this gives it the direction of the own
    // figure.
    this.resetFlipX();
  }
  private releaseSpModel(): void {
    this._spmodel?.removeSelf();
    this._spmodel = null;
  }
  refreshSpModel(): void {
    this.releaseSpModel();
    if (this._spmodel_id <= 0) return;
    this._spmodel_container ??= this.makeSpModelContainer();
    const key = this.getSpModelResKey();
    if (!key) return;
    this._spmodel = this._spmodel_container.addChild(SN.MCC(key));
    // The clip is new and doesn't know yet whether the role takes taps.
    this.setTouchEnabled(this.isTouchable);
  }
  private makeSpModelContainer(): SceneNode {
    const container = withProps(new SceneNode(), { zorder: V.Z.sprite, $sortChildren: true });
    // The container of the own figure is hidden meanwhile, so taps have to be caught here and go
    // to the same handler.
    container.on(Ev_Tap, this.onTouchTab, this);
    return this.addChild(container);
  }
  override setTouchEnabled(flag: boolean): void {
    super.setTouchEnabled(flag);
    if (this._spmodel) this._spmodel.touchEnabled = flag;
  }
  private getSpModelResKey(): string {
    if (this._spmodel_type === Aux.AuxType_change) return SkinMgr.ins().getCfg(Aux.AuxType_change).getSkinResKey(this._spmodel_id);
    if (this._spmodel_type !== Look_SpModel) return '';
    if (this._spmodel_id !== SpModel_Angler) return 'tank_1001';
    // Compares the base profession: a role whose full number is 103 gets diaoyu_1906 like
    // profession 1, and profession 2 gets diaoyu_1907.
    return FIRST_ANGLER.includes(this._protoId) ? 'diaoyu_1906' : 'diaoyu_1907';
  }
  override resetFlipX(): void {
    super.resetFlipX();
    // Facing is kept as the sign of the horizontal scale; copying it makes both containers look
    // the same way.
    if (this._spmodel_container) this._spmodel_container.scaleX = this._sprite_container.scaleX;
  }

  setSceneTitle(id: number): void {
    this._scene_title_id = id;
    this.refreshSceneTitle();
  }
  refreshSceneTitle(): void {
    this._scene_title?.removeSelf();
    this._scene_title = this._scene_title_id > 0 ? this.makeTitle(RoleCfg.ins().getSceneTitleResUrl(this._scene_title_id), 1) : null;
    this.repositionTitle();
    // Hides the role's own title once there is one of the scene, and brings it back, if the
    // settings allow, when that is gone.
    this.refreshAuxVisible();
  }
  override getTitleY(): number {
    // The mount is hidden behind a replacing figure, so its height doesn't count then.
    return V.DEF_TITLE_Y + (this._spmodel_id > 0 ? 0 : this._mount_y_offset);
  }
  protected override repositionTitle(): void {
    super.repositionTitle();
    if (this._scene_title) this._scene_title.y = -this.getTitleY();
  }
  private hideTitle(): void {
    for (const title of [this._title, this._title_mc]) if (title) title.visible = false;
  }

  override refreshAuxVisible(): void {
    super.refreshAuxVisible();
    const setting = SysSettingMgr.ins();
    const show = (layer: SceneNode | null, hidden: boolean): void => {
      if (layer) layer.visible = !hidden;
    };
    show(this._wing, setting.getHideWing());
    show(this._title, setting.getHideTitle());
    show(this._title_mc, setting.getHideTitle());
    show(this._shouhun, setting.getHideJingling());
    show(this._shenbing, setting.getHideShenbing());
    // Has to come after the settings have been applied to the own title, or they would show it
    // again. It holds even when the settings hide the scene's title too.
    if (this._scene_title) this.hideTitle();
    show(this._scene_title, setting.getHideTitle());
  }

  protected override getTitleResKey(titleId: number): string {
    return this.keyOf(Aux.AuxType_title, titleId);
  }
  protected override getTitleMcResKey(titleId: number): string {
    return this.keyOf(Aux.AuxType_title, titleId);
  }
  protected override getLingjieResKey(id: number): string {
    return this.keyOf(Look_Lingjie, id);
  }
  protected override getShouhunResKey(id: number): string {
    return this.keyOf(Aux.AuxType_jingling, id);
  }
  protected override getShouhunTarPos(): Place {
    return EntityUtil.isEast(this._dir) ? jinglingEast : jinglingWest;
  }
  protected override refreshShouhunDir(dir: ActorDir): void {
    turn(this._shouhun, dir);
  }
  protected override getMagicResKey(id: number): string {
    return this.keyOf(Aux.AuxType_magic, id);
  }
  protected override getMagicY(): number {
    return -this._mount_y_offset;
  }
  protected override getHuakunResKey(id: number): string {
    return this.keyOf(Aux.AuxType_the_kun_skin, id);
  }
  protected override refreshHuakunDir(dir: ActorDir): void {
    turn(this._huakun, dir);
  }
}

function play(clip: MCAdv | null, label: string, times: number, zorder: number): void {
  if (!clip) return;
  clip.playAnimation(label, times);
  clip.zorder = zorder;
}
function turn(companion: SceneNode | null, dir: ActorDir): void {
  // Companions know two poses: a northward direction shows the back, the others the front. A node
  // that isn't a clip has no animation and is left alone.
  if (companion instanceof MCAdv) companion.playAnimation(EntityUtil.isNorth(dir) ? 'standback' : 'standfront', -1);
}
