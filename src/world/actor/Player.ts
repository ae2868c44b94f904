/*
 * Steers a role about the map and keeps the marks beside its name. `init` copies the given data
 * into fields and then builds the figure from them, so a field has to be set before `build` reads
 * it. Frame by frame `step` counts the footprint timer of a walker, the rest of a standing robot
 * or the waiting of the main player, and the last two end in a walk between guide points. Those
 * walks pass through `moveTo`, which also reports the main player's walks to the server;
 * `onMoveEnd` then chooses between walking on and standing.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { MathUtil } from '../../engine/MathUtil';
import { VectorUtil } from '../../engine/VectorUtil';
import { GuildEliteUtil } from '../../guild/elite/GuildEliteUtil';
import { AAS_ATTACKFRONT } from '../../ids/actorStates';
import { AoiState_Dead } from '../../ids/aoiStates';
import { EntityType_Player } from '../../ids/entityTypes';
import { Map_ZQZD1, Map_ZQZD2 } from '../../ids/maps';
import { NetMsg_MAP_RoleMove } from '../../ids/netMessages';
import type { Point } from '../../platform/NodeLook';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { StrongestTeamUtil } from '../../pvp/arena/strongestTeam/StrongestTeamUtil';
import { RoleUtil } from '../../role/RoleUtil';
import { CityCfg } from '../map/CityCfg';
import { findRoute } from '../map/findRoute';
import { MapTile } from '../map/MapTile';
import { SpTopInfo_UniversalKey } from './lookSlots';
import { PlayerFigure } from './PlayerFigure';
import type { PlayerInitData, ServerLooks } from './records';
import { TopInfo_UniversalKey } from './topInfoKinds';
import * as V from './values';

/** On these each member of a team walks by itself. */
const MAPS_ZQZD = [Map_ZQZD1, Map_ZQZD2];
/** Chances in eleven that a robot player walks on without a rest. */
const WALKS_ON = 7;
/** Special marks and what they look like. */
const spTopInfos: Readonly<Record<number, number>> = { [SpTopInfo_UniversalKey]: TopInfo_UniversalKey };
/**
 * Camps count from 1, so camp 1 takes entry 0.
 */
const CAMP_IMG = ['211zhenying_ren', '211zhenying_xian', '211zhenying_mo'];

/** A role on the map: the player's own, one that the server moves, or a robot that wanders about. */
export class Player extends PlayerFigure {
  private guidepoint_list: readonly Point[] = [];
  /** Which guide points are joined. */
  private guidepath_list: readonly (readonly [number, number])[] = [];
  /**
   * Index into `guidepoint_list`; -1 until the first stroll, or when the last search found no
   * point.
   */
  private last_guide_pt_id = -1;
  /**
   * Seconds of rest a robot has left. It starts at 0, so the first step that finds the robot
   * standing already tries a walk.
   */
  private auto_move_block_tick = 0;
  /**
   * Seconds the main player still waits before it strolls. They run down only while it stands,
   * because `step` calls `wait` only then.
   */
  private manual_move_block_tick = 0;
  private auto_move_flag = true;
  private _robot_flag = false;
  private _footprint_id = -1;
  private _footprint_tick = 0;
  private _sptopinfo_id = -1;
  private _teamMemberIds: readonly number[] = [];
  protected _kuafu_flag = false;
  protected _teamfuben_flag = false;
  private _camp_img: Image | null = null;
  private _guild_elite_img: Image | null = null;
  private _zqzd_img: Image | null = null;

  override get entityType(): number {
    return EntityType_Player;
  }

  override init(data: PlayerInitData): void {
    super.init(data);
    this._kuafu_flag = !!data.kuafu_flag;
    this._teamfuben_flag = !!data.teamfuben_flag;
    this.initIdentity(data);
    this._oriProtoId = data.protoId;
    // The base profession chooses weapons and most other looks, while `initSprite` takes the body
    // from the full number kept one line above.
    this._protoId = RoleUtil.calcOldProfession(data.protoId);
    this._speed = V.DEF_SPEED;
    // Map sizes, guide points and the team rule in `moveTo` are all looked up with this
    // transformed number, not with the one in the data.
    this._mapId = PlatformUtil.mapIdTransform(data.mapId);
    this._wing_id = data.wing_id;
    this._footprint_id = data.footprint_id;
    this._mount_id = data.mount_id;
    this._shenbing_id = data.shenbing_id;
    this._fashion_id = data.fashion_id;
    this._fly_lv = data.fly_lv ?? 0;
    this._shouhun_scale = 1;
    this._huakun_id = data.huakun_id;
    this._teamMemberIds = data.teamMemberIds;
    // Has to be known before `build`, since `initSprite` records the body key of the main player.
    this.mainPlayer = data.mainPlayer === true;
    if (this.mainPlayer) this.setTouchEnabled(false); // a tap on it is a walk order
    this.build(data);
  }
  private build(data: PlayerInitData): void {
    this.initGuidePath();
    this.initShadowImg();
    this.initSprite();
    this.initNameLabel();
    // The mount comes before the weapon: it sets the height that `refreshShenbing` then applies to
    // body and weapon.
    this.refreshMount();
    this.refreshShenbing();
    this.refreshWing();
    this.refreshTitle();
    this.refreshShouhun();
    this.refreshLingjie();
    this.refreshMagic();
    this.refreshHuakun();
    this.refreshSpriteYOffset();
    this.repositionTitle();
    this.setServerLooks(data);
    // Comes after all parts have been made, so that they take up the standing pose together.
    this.standAct();
  }
  setServerLooks({ spmodel_type, spmodel_id, sptopinfo_id, scene_title_id }: ServerLooks): void {
    this.setSpModel(spmodel_type, spmodel_id);
    this.setSpTopInfo(sptopinfo_id);
    this.setSceneTitle(scene_title_id);
  }

  protected override step(dt: number): void {
    super.step(dt);
    // The footprint timer may fall below zero; it stays there until `resetFootprintTick` is
    // called.
    if (this.isMoving()) this._footprint_tick -= dt;
    else if (this._robot_flag) this.rest(dt);
    else if (this.mainPlayer) this.wait(dt);
  }
  private rest(dt: number): void {
    this.auto_move_block_tick -= dt;
    if (this.auto_move_block_tick > 0) return;
    // The new rest is set before the walk is tried. If `robotAutoMove` refuses the point, the
    // robot waits this long before the next try instead of trying again in each frame.
    this.auto_move_block_tick = MathUtil.randInRangeFloat(...V.ROBOT_REST);
    this.robotAutoMove();
  }
  /** The main player strolls on when nobody has sent it anywhere for a while. */
  private wait(dt: number): void {
    this.manual_move_block_tick -= dt;
    if (this.manual_move_block_tick < 0 && this.canAutoMove()) this.autoMove();
  }

  override moveTo(x: number, y: number): void {
    // A refused goal leaves a walk that is under way as it is, and nothing is sent.
    if (!this.mayGoTo(x, y)) return;
    super.moveTo(x, y);
    // A member who follows a leader doesn't report its steps. The leader does, and so does each
    // member on the maps of `MAPS_ZQZD`. With the team [8, 5], role 5 is silent elsewhere and role
    // 8 reports.
    const leadsItself = !this.isInTeam() || this.isTeamLeader() || MAPS_ZQZD.includes(this._mapId);
    if (this.mainPlayer && this._aoi_flag && leadsItself) NetMsgHdlr.ins().requestMsg(NetMsg_MAP_RoleMove, { x, y });
  }
  /** Reported back, it would come again and again. */
  override moveByServer(x: number, y: number): void {
    // Calls the inherited `moveTo` to pass by the report, but keeps the same checks for death and
    // map edge.
    if (this.mayGoTo(x, y)) super.moveTo(x, y);
  }
  private mayGoTo(x: number, y: number): boolean {
    return this._aoi_state !== AoiState_Dead && this.isOnMap(x, y);
  }
  private isOnMap(x: number, y: number): boolean {
    // Both edges belong to the map: with a width of 3200, x = 3200 is accepted and 3201 is not.
    return x >= 0 && x <= CityCfg.ins().getWidth(this._mapId) && y >= 0 && y <= CityCfg.ins().getHeight(this._mapId);
  }
  /** Around obstacles; from inside one, straight to the goal. */
  protected override findWay(x: number, y: number, way: number[]): void {
    // A role can stand inside an obstacle; the straight way lets it get out without a route search
    // that would start on a blocked tile.
    if (this._map_tile.isBlockTileInWorld(this.x, this.y)) super.findWay(x, y, way);
    else findRoute(this._map_tile, this.x, this.y, x, y, way);
  }
  /** Ordered by a tap on the map. */
  manualMoveTo(x: number, y: number): void {
    // The wait doesn't run down during the walk, so it is still whole on arrival. That keeps
    // `onMoveEnd` from sending the role off to a guide point right after a tapped walk.
    this.manual_move_block_tick = V.MANUAL_MOVE_BLOCK;
    this.moveTo(x, y);
  }

  protected override onMoveEnd(): void {
    // The tick is already below zero when the walk was a stroll, so the next stroll follows at
    // once, without the standing pose in between. If there is nowhere to go, `autoMove` makes the
    // role stand itself.
    if (this.mainPlayer && this.canAutoMove() && this.manual_move_block_tick < 0) return this.autoMove();
    super.onMoveEnd(); // a robot's next walk may be refused, and it must not run on the spot then
    if (!this._robot_flag) return;
    // The draw covers 0 to 10; 0 to 6 walk on, and 7 to 10 begin a rest.
    if (MathUtil.randInRange(0, 10) < WALKS_ON) this.robotAutoMove();
    else this.auto_move_block_tick = MathUtil.randInRangeFloat(...V.ROBOT_REST);
  }

  setAutoMoveFlag(flag: boolean): void {
    this.auto_move_flag = flag;
  }
  canAutoMove(): boolean {
    return this.auto_move_flag;
  }
  /** From guide point to guide point, as far as the way is free. */
  autoMove(): void {
    const next = this.nextGuidePoint();
    // Remembered even if the point turns out to be out of reach, so the next try starts from its
    // neighbours instead of drawing the same point again.
    this.last_guide_pt_id = next;
    const place = next < 0 ? null : this.getValidMovePos(this.guidepoint_list[next].x, this.guidepoint_list[next].y);
    // A place nearer than one tile isn't worth a walk. It counts as no place, which also covers a
    // role that stands right before an obstacle.
    if (place && VectorUtil.calcLength(place[0] - this.x, place[1] - this.y) >= MapTile.TILE_SIZE) return this.moveTo(...place);
    // Without this pause `wait` would search again in the next frame.
    this.manual_move_block_tick = V.AUTO_MOVE_RETRY;
    this.standAct();
  }
  /** One that is joined to the last, or any other; -1 when there is none. */
  private nextGuidePoint(): number {
    const last = this.last_guide_pt_id;
    // A path can be walked both ways. With the paths [1, 2] and [2, 4] and the last point 2, the
    // choice is between 1 and 4.
    const joined = this.guidepath_list.flatMap(([a, b]) => (a === last ? [b] : b === last ? [a] : []));
    // Before the first stroll `last` is -1, which joins nothing, so the choice is among all
    // points. A map whose one point was the last gives an empty list and thus -1.
    const others = joined.length ? joined : this.guidepoint_list.map((_, i) => i).filter((i) => i !== last);
    return others.length ? others[MathUtil.randInRange(0, others.length - 1)] : -1;
  }

  /** A robot wanders about by itself, and lets taps through to the ground. */
  becomeRobot(): void {
    this._robot_flag = true;
    this.setTouchEnabled(false);
  }
  robotAutoMove(): void {
    const [x, y] = this.getRandGuidePos();
    // [0, 0] is how `getRandGuidePos` says that the map has no guide points, so a zero coordinate
    // is refused.
    if (!x || !y || !this.isOnMap(x, y)) return;
    if (VectorUtil.calcLength(x - this.x, y - this.y) < MapTile.TILE_SIZE) return;
    const map = this._map_tile;
    // Unlike `autoMove`, a robot doesn't go part of the way: the whole line must be free, unless
    // it stands in an obstacle and has to leave it.
    if (map.isBlockTileInWorld(this.x, this.y) || !map.isBlockBetweenTilesInWorld(this.x, this.y, x, y)) this.moveTo(x, y);
  }
  private initGuidePath(): void {
    const map = IntfcProxy.getCnfMgr().getMapConfig(this._mapId);
    this.guidepoint_list = map?.guidepoint_list ?? [];
    this.guidepath_list = map?.guidepath_list ?? [];
  }
  getRandGuidePos(): [x: number, y: number] {
    const point = this.guidepoint_list[MathUtil.randInRange(0, this.guidepoint_list.length - 1)];
    return point ? [point.x, point.y] : [0, 0];
  }

  /** The last free point on the straight line to a place; none when nothing of the line is free, or when it is too short to tell. */
  getValidMovePos(tx: number, ty: number): [x: number, y: number] | null {
    const { x, y, _map_tile: map } = this;
    if (map.isBlockTileInWorld(x, y) && map.isBlockTileInWorld(tx, ty)) return null;
    if (!map.isBlockBetweenTilesInWorld(x, y, tx, ty)) return [tx, ty];
    const length = Math.floor(VectorUtil.calcLength(tx - x, ty - y));
    const [ux, uy] = VectorUtil.calcDir(x, y, tx, ty);
    let last: [x: number, y: number] = [x, y];
    // Feels its way in steps of one tile. With tiles of 32, from x = 48 to 176 the length is 128,
    // so a runs from 1 to 3; if x = 80 is blocked, the first sample already fails and the start is
    // returned.
    for (let a = 1; a < length / MapTile.TILE_SIZE; a++) {
      const sample: [x: number, y: number] = [Math.floor(x + a * ux * MapTile.TILE_SIZE), Math.floor(y + a * uy * MapTile.TILE_SIZE)];
      if (map.isBlockTileInWorld(...sample)) return last;
      last = sample;
    }
    return null;
  }

  /** The leader first. */
  setTeamMemberIds(ids: readonly number[]): void {
    this._teamMemberIds = ids;
  }
  isInTeam(): boolean {
    return this._teamMemberIds.length > 0;
  }
  isTeamLeader(): boolean {
    // The member at index 0 leads. With an empty list the comparison is against undefined, so a
    // role without a team is no leader.
    return this._teamMemberIds[0] === this.entityId;
  }

  setFootprint(id: number): void {
    this._footprint_id = id;
  }
  getFootprint(): number {
    return this._footprint_id;
  }
  /** Seconds until the next footprint, counted while it walks. */
  getFootprintTick(): number {
    return this._footprint_tick;
  }
  resetFootprintTick(): void {
    this._footprint_tick = V.FOOTPRINT_INTERVAL;
  }
  fishAct(): void {
    this.resetActionState(AAS_ATTACKFRONT, true);
  }

  setSpTopInfo(id: number): void {
    // The old mark is looked up by its own id, so it has to go before the field takes the new one.
    // Ids that `spTopInfos` doesn't list show nothing.
    this.releaseSpTopInfo(this._sptopinfo_id);
    this._sptopinfo_id = id;
    if (spTopInfos[id]) this.showTopInfo(spTopInfos[id]);
  }
  releaseSpTopInfo(id: number): void {
    if (spTopInfos[id]) this.hideTopInfo(spTopInfos[id]);
  }

  /** A picture left of the name. */
  private mark(width: number, height: number, y: number): Image {
    const mark = this.addChild(withProps(new Image(), { width, height, y, zorder: V.Z.topInfo, touchEnabled: false }));
    this.placeMark(mark);
    return mark;
  }
  private placeMark(mark: Image | null): void {
    // The name is centred on x = 0. For a text 80 wide and a mark 36 wide, x is -40 - 36 = -76,
    // and the mark ends where the name begins.
    if (mark) mark.x = -(this._nameLabel?.textWidth ?? 0) / 2 - mark.width;
  }
  override setName(name: string): void {
    super.setName(name);
    // The marks hang on the width of the text, so they move after the new name is in the label.
    for (const mark of [this._camp_img, this._guild_elite_img, this._zqzd_img]) this.placeMark(mark);
  }
  refreshCampImg(camp: number): void {
    // `mark` adds a child to the role, and `??=` runs it only while there is none, so repeated
    // calls don't pile up pictures.
    if (camp > 0) this._camp_img ??= withProps(this.mark(36, 33, 10), { source: CAMP_IMG[camp - 1] ?? '' });
    else this._camp_img = remove(this._camp_img);
  }
  refreshGuildEliteImg(memberType: number): void {
    if (memberType > 0) {
      this._guild_elite_img ??= this.mark(51, 27, 10);
      // Set on each call, so a changed rank replaces the picture while the node stays.
      this._guild_elite_img.source = GuildEliteUtil.memberTypeToImgUrl(memberType);
      this.setDanImgVisible(false);
    } else if (this._guild_elite_img) {
      // The field has to be cleared first, because `setDanImgVisible` keeps the other mark hidden
      // as long as it is set.
      this._guild_elite_img = remove(this._guild_elite_img);
      if (StrongestTeamMgr.ins().getIsShowDan()) this.setDanImgVisible(true);
    }
  }
  refreshDanImg(dan: number): void {
    // The picture is chosen when the mark is made; a later call with another positive grade keeps
    // it. A grade of 0 removes it, and the next positive one makes it anew.
    if (dan > 0) this._zqzd_img ??= withProps(this.mark(57, 54, -5), { source: StrongestTeamUtil.getDanImgSource(dan) });
    else this._zqzd_img = remove(this._zqzd_img);
  }
  /** The guild-elite mark has the same place, and comes first. */
  setDanImgVisible(visible: boolean): void {
    if (this._zqzd_img) this._zqzd_img.visible = visible && !this._guild_elite_img;
  }
}

/**
 * Returns null so that a caller can take the picture off and clear its field in one assignment.
 */
function remove(image: Image | null): null {
  image?.removeSelf();
  return null;
}
