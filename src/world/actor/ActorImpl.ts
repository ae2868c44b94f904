/*
 * Moves, fades and labels one figure on a map. Unless it is paused, each frame lets the base class
 * act first, then adjusts the transparency to the tile, steers after a followed target and fills
 * the collecting bar. Marks over the head are kept by kind and placed together with the title. The
 * name label is made only once there is a name to write.
 */
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { VectorUtil } from '../../engine/VectorUtil';
import { AAS_DIEBACK, AAS_DIEFRONT } from '../../ids/actorStates';
import { AoiState_Dead } from '../../ids/aoiStates';
import { LocalMsg_SelActor } from '../../ids/localMessages';
import { EntityUtil } from '../../engine/map/EntityUtil';
import type { DisplayEvent } from '../../platform/events';
import type { SceneNode } from '../../platform/SceneNode';
import { ProgressBar } from '../../platform/ui/controls';
import { MapTile } from '../map/MapTile';
import { DecoratedActor } from './DecoratedActor';
import type { ActorInitData } from './records';
import { makeTopInfo } from './topInfo';
import { TopInfo_Challenge, TopInfo_Collecting } from './topInfoKinds';
import * as V from './values';

/** Followers stop at this share of the inner range; within the range they walk at `SLOW` of their speed. */
const STOP_AT = 0.5;
/**
 * Replaces STOP_AT for actors with the aoi flag, which thus stop farther from their target.
 */
const STOP_AT_AOI = 0.9;
const SLOW = 0.7;

/** Every figure of the game's maps. */
export class ActorImpl extends DecoratedActor {
  static readonly DEF_SPEED = V.DEF_SPEED;
  static readonly DEF_MIN_FOLLOW_RANGE = V.DEF_MIN_FOLLOW_RANGE;
  static readonly DEF_MAX_FOLLOW_RANGE = V.DEF_MAX_FOLLOW_RANGE;
  static readonly DEF_FOLLOW_TICK = V.DEF_FOLLOW_TICK;
  static readonly DEF_TITLE_Y = V.DEF_TITLE_Y;
  static readonly NAME_LABEL_COL_GREEN = V.NAME_LABEL_COL_GREEN;
  static readonly NAME_LABEL_COL_RED = V.NAME_LABEL_COL_RED;
  protected _mapId = -1;
  /**
   * Seconds until the distance to the target is looked at again.
   */
  protected _follew_tick = 0;
  protected _min_follow_range = V.DEF_MIN_FOLLOW_RANGE;
  protected _max_follow_range = V.DEF_MAX_FOLLOW_RANGE;
  protected _fly_lv = -1;
  /**
   * The tile for which the transparency was last set; it spares a lookup in every frame spent on
   * the same tile.
   */
  private _last_tile_x = -1;
  private _last_tile_y = -1;
  /**
   * The marks now shown, at most one of a kind.
   */
  private readonly _top_info_uis = new Map<number, SceneNode>();
  /** Server second at which a timed state ends, and at which it began. */
  private _state_end_tick = 0;
  private stateBegin = 0;
  protected _guild_id = 0;
  private _pause_update = false;
  protected _aoi_state = 0;

  constructor(protected readonly _map_tile: MapTile) {
    super();
    this._sprite_container.zorder = V.Z.sprite;
    this._sprite_container.$sortChildren = true;
    this.$sortChildren = true;
  }

  override init(data: ActorInitData): void {
    super.init(data);
    this.x = data.x;
    this.y = data.y;
    this._aoi_flag = !!data.aoi_flag;
    // A missing value and 0 both become -1, here and in the lines below, so there is a single
    // value for having none.
    this._title_id = data.title_id || -1;
    this._fazhen_id = data.fazhen_id || -1;
    this._shouhun_id = data.shouhun_id || -1;
    this._guild_id = data.guild_id || -1;
    this._lingjie_id = data.lingjie_id || -1;
    this._fly_lv = data.fly_lv || -1;
    this._magic_id = data.magic_id || -1;
    // Needs the position set above; without it, a figure that never moves would not be faded
    // behind a house.
    this.refreshOpacity();
  }
  /** What every kind takes over from its record. */
  protected initIdentity({ entityId, protoId, mapId, name = '' }: ActorInitData): void {
    this._entityId = entityId;
    this._protoId = protoId;
    this._mapId = mapId;
    this._name = name;
  }
  /** Builds the figure of a single clip. */
  protected showFigure(key: string, scale = 1): void {
    // Without a key there is no clip to build, and a shadow without a figure must go too.
    if (!key) return this._shadow?.removeSelf();
    this._sprite = this._sprite_container.addChild(SN.MCC(key));
    this._sprite.scaleX = this._sprite.scaleY = scale;
  }
  override release(): void {
    this._top_info_uis.clear();
    super.release();
  }

  /**
   * A pause holds movement, following and its countdown alike. The collecting bar reads the server
   * time, so it jumps to the right value on resuming.
   */
  override update(dt: number): void {
    if (!this._pause_update) this.step(dt);
  }
  /** A frame of an actor that is not paused. */
  protected step(dt: number): void {
    // Asked before the base class moves the actor, so that the frame in which he arrives still
    // checks the tile he arrives on.
    const moving = this.isMoving();
    super.update(dt);
    if (moving) this.refreshOpacity();
    this.updateFollow(dt);
    this.updateShouhun(dt);
    this.updateHuakun(dt);
    if (this._state_end_tick) this.updateCollectBar();
  }
  /** While a battle plays. */
  pauseUpdate(): void {
    this._pause_update = true;
  }
  resumeUpdate(): void {
    this._pause_update = false;
  }

  /** The server has sent it there. */
  moveByServer(x: number, y: number): void {
    this.moveTo(x, y);
  }
  /**
   * Takes effect once per DEF_FOLLOW_TICK. With a range of 100 to 200, an actor at distance 40
   * stops, at 60 he has the slow speed, at 150 the full one, and beyond 200 followTarget is called
   * as well. With the aoi flag he stops below 90 instead of 50.
   */
  updateFollow(dt: number): void {
    const target = this._follew_target;
    // A target that is gone or dead also halts the countdown, so nothing is steered until there is
    // a living one.
    if (!target?.isAlive) return;
    this._follew_tick -= dt;
    if (this._follew_tick > 0) return;
    this._follew_tick = V.DEF_FOLLOW_TICK;
    const distance = VectorUtil.calcLength(target.x - this.x, target.y - this.y);
    if (distance < this._min_follow_range * (this._aoi_flag ? STOP_AT_AOI : STOP_AT)) return this.stopMove();
    this._speed = distance < this._min_follow_range ? V.DEF_SPEED * SLOW : V.DEF_SPEED;
    // Between the two ranges only the speed is set, which keeps followTarget from being called for
    // every small step of the target.
    if (distance > this._max_follow_range) this.followTarget();
  }
  initFollowTarget(target: ActorImpl | null): void {
    // A first target leaves the speed untouched; changing or dropping one brings it back to the
    // default.
    if (this._follew_target) this._speed = V.DEF_SPEED; // it may just have slowed down
    this._follew_target = target;
  }
  /**
   * Expects min to be the smaller one, as updateFollow measures the stopping distance and the slow
   * walk by min and the pursuit by max.
   */
  setFollowRange(min: number, max: number): void {
    this._min_follow_range = min;
    this._max_follow_range = max;
  }

  /** Behind a house or a tree, the figure is half transparent. */
  private refreshOpacity(): void {
    const x = MapTile.world2tile(this.x);
    const y = MapTile.world2tile(this.y);
    if (x === this._last_tile_x && y === this._last_tile_y) return;
    this._last_tile_x = x;
    this._last_tile_y = y;
    this._sprite_container.alpha = this._map_tile.isOpacityTile(x, y) ? V.HIDDEN_ALPHA : 1;
  }

  getAoiState(): number {
    return this._aoi_state;
  }
  setAoiState(state: number): void {
    this._aoi_state = state;
  }
  /**
   * Falls on the back or the front according to the heading; the action isn't looped, so the
   * figure doesn't die over and over.
   */
  die(): void {
    this.setActionState(EntityUtil.isNorth(this._dir) ? AAS_DIEBACK : AAS_DIEFRONT, false);
  }
  /**
   * Calls the base class directly, because the override below refuses as long as the state still
   * says dead.
   */
  revive(): void {
    super.standAct();
  }
  /** The dead don't get up by themselves. */
  override standAct(): void {
    if (this._aoi_state !== AoiState_Dead) super.standAct();
  }

  createTopInfoUI(kind: number): SceneNode | null {
    return makeTopInfo(kind, this);
  }
  showTopInfo(kind: number): void {
    // A mark already shown is used again; a kind for which makeTopInfo has nothing is passed over.
    const mark = this._top_info_uis.get(kind) ?? this.createTopInfoUI(kind);
    if (!mark) return;
    this._top_info_uis.set(kind, mark);
    mark.zorder = V.Z.topInfo;
    this.addChild(mark);
    // The new mark has no height of its own yet and gets it here.
    this.repositionTitle();
  }
  protected override repositionTitle(): void {
    super.repositionTitle();
    const raised = this.getTitleY() - V.DEF_TITLE_Y;
    // If the title sits 30 above its default, the challenge mark lies at -30 and the others
    // another TOP_INFO_Y higher. Up is negative.
    for (const [kind, mark] of this._top_info_uis) mark.y = -raised - (kind === TopInfo_Challenge ? 0 : V.TOP_INFO_Y);
  }
  hideTopInfo(kind: number): void {
    this._top_info_uis.get(kind)?.removeSelf();
    // Forgotten as well as removed, so the next showTopInfo builds a new one.
    this._top_info_uis.delete(kind);
  }
  /**
   * Progress is counted from this call, not from when the server began the state, so the bar
   * starts at 0.
   */
  setStateEndTick(serverTime: number): void {
    this._state_end_tick = serverTime;
    this.stateBegin = NetTimer.ins().getServerTime();
  }
  /**
   * An end of 0 means no timed state, and step then leaves the bar alone. The mark itself stays
   * until hideTopInfo.
   */
  resetStateEndTick(): void {
    this._state_end_tick = 0;
  }
  private updateCollectBar(): void {
    const bar = this._top_info_uis.get(TopInfo_Collecting);
    // The mark may be absent or of another class, and then there is no value to set.
    if (!(bar instanceof ProgressBar)) return;
    const whole = this._state_end_tick - this.stateBegin;
    // From 100 to 110, a server time of 104 gives 40 percent. A state without any length counts as
    // full, which avoids dividing by 0.
    bar.value = whole > 0 ? (100 * (NetTimer.ins().getServerTime() - this.stateBegin)) / whole : 100;
  }

  getGuildId(): number {
    return this._guild_id;
  }
  getName(): string {
    return this._name;
  }
  setName(name: string): void {
    this._name = name;
    // An actor who had no name until now has no label either and gets it here.
    if (this._nameLabel) this.refreshName();
    else this.initNameLabel();
  }
  getProtoId(): number {
    return this._protoId;
  }
  getFlyLv(): number {
    return this._fly_lv;
  }
  setFlyLv(lv: number): void {
    this._fly_lv = lv;
    // Keeps the present text colour, as the level decides only about the stroke. Without a label
    // the level is just stored, and initNameLabel uses it later.
    if (this._nameLabel) this.refreshNameLabelColor(this._nameLabel.textColor, lv);
  }
  /** The names of those who have ascended shine. */
  refreshNameLabelColor(color: number, flyLv: number): void {
    if (!this._nameLabel) return;
    this._nameLabel.textColor = color;
    // 0 and the -1 from init both give the ordinary stroke.
    this._nameLabel.strokeColor = flyLv > 0 ? V.NAME_STROKE_FLY : V.NAME_STROKE;
  }
  /** Companions have no names, and a label each would be a waste. */
  protected override initNameLabel(): void {
    if (!this._name) return;
    super.initNameLabel();
    this.refreshNameLabelColor(this.getNameLabelColor(), this._fly_lv);
  }

  override onTouchTab(event: DisplayEvent): void {
    // Keeps the tap from reaching the nodes that hold this actor, which would otherwise handle it
    // as well.
    event.stopPropagation();
    SN.DLM(LocalMsg_SelActor, { entityType: this.entityType, entityId: this._entityId });
  }
}
