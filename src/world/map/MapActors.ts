import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { kv2SkinDatas } from '../../common/idSets';
import { sameId } from '../../engine/ids';
import { MapLayer } from '../../engine/map/MapLayer';
import { MathUtil } from '../../engine/MathUtil';
import { GuildEliteMgr } from '../../guild/GuildEliteMgr';
import { AoiState_Collecting, AoiState_Dead, AoiState_Fighting } from '../../ids/aoiStates';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc } from '../../ids/entityTypes';
import { LocalMsg_CreateAoiPlayer } from '../../ids/localMessages';
import { StrongestTeamMgr } from '../../pvp/arena/strongestteam/StrongestTeamMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { ActorImpl } from '../actor/ActorImpl';
import { Collection } from '../actor/Collection';
import { Monster } from '../actor/Monster';
import { Npc } from '../actor/Npc';
import { Partner } from '../actor/Partner';
import { Pet } from '../actor/Pet';
import { Player } from '../actor/Player';
import { genPlayerAllData } from '../actor/playerData';
import type * as Data from '../actor/records';
import { StoryActor } from '../actor/StoryActor';
import { TopInfo_Collecting, TopInfo_Fighting } from '../actor/topInfo';
import { CityCfg } from './CityCfg';
import type { MapObjInfo } from './MapObjInfoMgr';
import { MapTile } from './MapTile';
import * as V from './values';

type Table<Kind extends ActorImpl> = Map<number, Kind>;
/** A whole number of squares that a blocked place is searched around. */
const SEARCH = 5;
const jitter = (): number => MathUtil.randInRangeFloat(-V.PLAYER_POS_RAND_RANGE, V.PLAYER_POS_RAND_RANGE);

/** All who are on a map, by their ids: how they come, what marks they carry, and how they go. */
export abstract class MapActors extends MapLayer {
  static genPlayerAllData = genPlayerAllData;
  /** Where nobody can walk. */
  protected map_tile = new MapTile(0, 1, 1);
  protected _curPlayer: Player | null = null;
  protected readonly _players: Table<Player> = new Map();
  /** Companions by the role ids of their owners. */
  protected readonly _pets: Table<Pet> = new Map();
  protected readonly _partners: Table<Partner> = new Map();
  protected readonly _monsters: Table<Monster> = new Map();
  protected readonly _collections: Table<Collection> = new Map();
  protected readonly _npcs: Table<Npc> = new Map();
  protected readonly _storyactors: Table<StoryActor> = new Map();
  protected readonly tables: readonly Table<ActorImpl>[] = [
    this._players,
    this._pets,
    this._partners,
    this._monsters,
    this._collections,
    this._npcs,
    this._storyactors,
  ];

  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    this.map_tile = new MapTile(mapId, CityCfg.ins().getWidth(mapId), CityCfg.ins().getHeight(mapId));
  }
  override release(): void {
    for (const table of this.tables) {
      for (const actor of table.values()) actor.release();
      table.clear();
    }
    this._curPlayer = null;
    super.release();
  }

  // what the map is, and which marks its players carry
  abstract canAutoMove(): boolean;
  abstract isAoiMap(): boolean;
  abstract isKuafuMap(): boolean;
  abstract isTeamFubenMap(): boolean;
  abstract isDiffGuildDiffNameCol(): boolean;
  abstract isShowGuildElite(): boolean;
  abstract isShowCamp(): boolean;
  abstract isShowDan(): boolean;
  abstract isInZQZDActivity(): boolean;
  abstract isMainPlayerDie(): boolean;
  abstract getCurPlayerGuildId(): number;
  abstract getCurPlayerZQZDTeamId(): number;
  abstract resetTeamFollow(id: number, memberIds: readonly number[] | undefined): void;

  getPlayer(id: number): Player | undefined {
    return this._players.get(id);
  }
  getPet(ownerId: number): Pet | undefined {
    return this._pets.get(ownerId);
  }
  getPartner(ownerId: number): Partner | undefined {
    return this._partners.get(ownerId);
  }
  getMonster(id: number): Monster | undefined {
    return this._monsters.get(id);
  }
  getCollection(id: number): Collection | undefined {
    return this._collections.get(id);
  }
  getStoryActor(id: number): StoryActor | undefined {
    return this._storyactors.get(id);
  }
  /** A server object, whatever it is. */
  getMapObjById(id: number): ActorImpl | undefined {
    return this._players.get(id) ?? this._monsters.get(id) ?? this._npcs.get(id) ?? this._collections.get(id);
  }
  /** For reading only. */
  getAllPlayers(): ReadonlyMap<number, Player> {
    return this._players;
  }
  getPlayerCount(): number {
    return this._players.size;
  }
  isMainPlayerId(id: number): boolean {
    return sameId(id, RoleMgr.ins().getRoleId());
  }
  isOtherPlayerVisible(): boolean {
    return !SysSettingMgr.ins().getHideOtherPlayer();
  }

  createMainPlayer(id: number, player: Data.PlayerInitData, pet: Data.PetInitData | null, partner: Data.PartnerInitData | null): void {
    this.removePlayer(id);
    this._createMainPlayer(player);
    if (pet) this.createPet(id, pet);
    if (partner) this.createPartner(id, partner);
  }
  protected _createMainPlayer(data: Data.PlayerInitData): Player {
    Object.assign(data, {
      aoi_flag: this.isAoiMap(),
      kuafu_flag: this.isKuafuMap(),
      teamfuben_flag: this.isTeamFubenMap(),
      mainPlayer: true,
    });
    const player = this._createPlayer(data);
    this._curPlayer = player;
    this._players.set(player.entityId, player);
    if (this.isMainPlayerDie()) {
      player.setAoiState(AoiState_Dead);
      player.die();
    }
    if (this.isShowCamp()) player.refreshCampImg(this.getCurPlayerGuildId());
    player.refreshDanImg(StrongestTeamMgr.ins().getLastSeasonDanId());
    player.setDanImgVisible(this.isShowDan());
    if (this.isShowGuildElite()) player.refreshGuildEliteImg(GuildEliteMgr.ins().getAppointType(player.entityId));
    return player;
  }
  protected _createPlayer(data: Data.PlayerInitData): Player {
    const player = new Player(this.map_tile);
    if (this.isAoiMap()) data.shouhun_id = -1;
    this.scatter(data);
    player.init(data);
    player.setAutoMoveFlag(this.canAutoMove());
    return this._entityLayer.addChild(player);
  }

  /** A role that the server moves; none when the map is full. */
  createAoiPlayer(
    id: number,
    playerData: Data.PlayerInitData,
    petData: Data.PetInitData | null,
    partnerData: Data.PartnerInitData | null,
    state: number,
    stateEndTick: number,
  ): void {
    this.removePlayer(id);
    if (this.getPlayerCount() >= V.MAX_PLAYER_CNT) return;
    const player = this._createPlayer(playerData);
    if (!player) return;
    this._players.set(id, player);
    this.markPlayer(player, playerData);
    player.setAoiState(state);
    if (state === AoiState_Fighting) player.showTopInfo(TopInfo_Fighting);
    if (state === AoiState_Dead) player.die();
    if (state === AoiState_Collecting) {
      player.showTopInfo(TopInfo_Collecting);
      player.setStateEndTick(stateEndTick);
    }
    if (petData) this.createPet(id, petData);
    if (partnerData) this.createPartner(id, partnerData);
    this.showOther(id);
    SN.DLM(LocalMsg_CreateAoiPlayer, id);
  }
  /** What tells friend from foe. */
  private markPlayer(player: Player, { guild_id, teamId, dan }: Data.PlayerInitData): void {
    const own = this.getCurPlayerGuildId();
    const { NAME_LABEL_COL_GREEN: green, NAME_LABEL_COL_RED: red } = ActorImpl;
    if (this.isDiffGuildDiffNameCol() && own !== guild_id) player.refreshNameLabelColor(red, player.getFlyLv());
    if (this.isInZQZDActivity()) player.refreshNameLabelColor(this.getCurPlayerZQZDTeamId() === teamId ? green : red, player.getFlyLv());
    if (this.isShowCamp()) player.refreshCampImg(guild_id ?? 0);
    if (dan) {
      player.refreshDanImg(dan);
      player.setDanImgVisible(this.isShowDan());
    }
    if (this.isShowGuildElite() && own === guild_id) player.refreshGuildEliteImg(GuildEliteMgr.ins().getAppointType(player.entityId));
  }
  /** The settings may hide other players. */
  private showOther(id: number): void {
    const visible = this.isOtherPlayerVisible();
    for (const actor of [this._players.get(id), this._pets.get(id), this._partners.get(id)]) if (actor) actor.visible = visible;
  }
  refreshOtherPlayerVisible(): void {
    for (const table of [this._players, this._pets, this._partners] as Table<ActorImpl>[])
      for (const [id, actor] of table) if (!this.isMainPlayerId(id)) actor.visible = this.isOtherPlayerVisible();
  }

  /** Strolls about by itself, for decoration. */
  protected createRobotPlayer(id: number, { playerData, petData, partnerData }: Data.PlayerAllData): void {
    this.removePlayer(id);
    const player = this._createPlayer(playerData);
    player.becomeRobot();
    this._players.set(id, player);
    if (petData) this.createPet(id, petData);
    if (partnerData) this.createPartner(id, partnerData);
    this.showOther(id);
  }

  createPet(ownerId: number, data: Data.PetInitData): Pet {
    this.removePet(ownerId);
    return this.addCompanion(this._pets, ownerId, new Pet(this.map_tile), data);
  }
  createPartner(ownerId: number, data: Data.PartnerInitData): Partner {
    this.removePartner(ownerId);
    const partner = this.addCompanion(this._partners, ownerId, new Partner(this.map_tile), data);
    partner.setFollowRange(ActorImpl.DEF_MIN_FOLLOW_RANGE + V.PARTNER_DISTANCE, ActorImpl.DEF_MAX_FOLLOW_RANGE + V.PARTNER_DISTANCE);
    return partner;
  }
  private addCompanion<Kind extends ActorImpl>(table: Table<Kind>, ownerId: number, actor: Kind, data: Data.ActorInitData): Kind {
    const owner = this._players.get(ownerId);
    actor.init(data);
    this.placeCompanion(actor, owner?.x ?? data.x, owner?.y ?? data.y);
    actor.initFollowTarget(owner ?? null);
    table.set(ownerId, actor);
    return this._entityLayer.addChild(actor);
  }
  placeCompanion(actor: ActorImpl, x: number, y: number): void {
    actor.x = x + MathUtil.randInRange(-V.COMPANION_RANGE, V.COMPANION_RANGE);
    actor.y = y + MathUtil.randInRange(-V.COMPANION_RANGE, V.COMPANION_RANGE);
  }

  createCollection(id: number, data: Data.CollectionInitData): Collection {
    remove(this._collections, id);
    const collection = this._createCollection(data);
    this._collections.set(id, collection);
    return collection;
  }
  protected _createCollection(data: Data.CollectionInitData): Collection {
    const collection = new Collection(this.map_tile);
    this.scatter(data);
    collection.init(data);
    return this._entityLayer.addChild(collection);
  }
  createMonster(id: number, data: Data.MonsterInitData): Monster {
    return this.add(this._monsters, id, new Monster(this.map_tile), data);
  }
  createStoryActor(id: number, data: Data.StoryActorInitData): StoryActor {
    return this.add(this._storyactors, id, new StoryActor(this.map_tile), data);
  }
  removeStoryActor(id: number): void {
    remove(this._storyactors, id);
  }
  private add<Kind extends ActorImpl>(table: Table<Kind>, id: number, actor: Kind, data: Data.ActorInitData): Kind {
    remove(table, id);
    actor.init(data);
    table.set(id, actor);
    return this._entityLayer.addChild(actor);
  }

  /** Makes the actor of a server record; a record that makes no sense is told and left out. */
  protected createMapObj(info: MapObjInfo): void {
    const { id, cfgId, entityType, pos, state } = info;
    const place = [id, cfgId, this._map_id, pos?.x ?? 0, pos?.y ?? 0] as const;
    try {
      if (entityType === EntityType_Monster) this.createMonster(id, Monster.genData(...place)).setAoiState(state);
      else if (entityType === EntityType_Npc) this.add(this._npcs, id, new Npc(this.map_tile), Npc.genData(...place, true));
      else if (entityType === EntityType_Collection) this.createCollection(id, Collection.genData(...place));
      else if (!this.isMainPlayerId(id)) this.createMapObj_Player(info);
    } catch (error) {
      console.error('map object invalid', id, error);
    }
  }
  createMapObj_Player(info: MapObjInfo): void {
    const { id, name, cfgId, skins, pos, petId, partnerId, guildId, teamId, dan, state, stateEndTick } = info;
    const team = [...info.teamMemberIds];
    const [x, y] = [pos?.x ?? 0, pos?.y ?? 0];
    const all = genPlayerAllData(id, name, cfgId, 1, kv2SkinDatas(skins), this._map_id, x, y, petId, partnerId, team, guildId, teamId, dan);
    this.createAoiPlayer(id, all.playerData, all.petData, all.partnerData, state, stateEndTick);
    this.resetTeamFollow(id, team);
  }
  /** The actor is made anew where it stands, and goes on. */
  changeMapObj(info: MapObjInfo): void {
    const before = this.getMapObjById(info.id);
    if (!before || this.isMainPlayerId(info.id)) return;
    const { x, y } = before;
    this.createMapObj(info);
    const actor = this.getMapObjById(info.id);
    if (!actor) return;
    Object.assign(actor, { x, y });
    if (info.pos) actor.moveTo(info.pos.x, info.pos.y);
  }
  protected removeMapObj(id: number): void {
    this.removePlayer(id);
    for (const table of [this._monsters, this._npcs, this._collections] as Table<ActorImpl>[]) remove(table, id);
  }
  protected removePlayer(id: number): void {
    remove(this._players, id);
    this.removePet(id);
    this.removePartner(id);
  }
  removePet(ownerId: number): void {
    remove(this._pets, ownerId);
  }
  removePartner(ownerId: number): void {
    remove(this._partners, ownerId);
  }

  /** Scatters those who come to the same place, and keeps them off what blocks. A coordinate of 0 stays. */
  private scatter(data: Data.ActorInitData): void {
    const x = data.x ? data.x + jitter() : 0;
    const y = data.y ? data.y + jitter() : 0;
    [data.x, data.y] = this._getValidPos(x, y);
  }
  /** The place itself, or the first free one among the squares around it. */
  _getValidPos(x: number, y: number): [x: number, y: number] {
    if (this.isFreePlace(x, y)) return [x, y];
    for (let i = -SEARCH; i < SEARCH; i++)
      for (let j = -SEARCH; j < SEARCH; j++) {
        const [tx, ty] = [x + i * MapTile.TILE_SIZE, y + j * MapTile.TILE_SIZE];
        if (tx > 0 && tx < this.width && ty > 0 && ty < this.height && this.isFreePlace(tx, ty)) return [tx, ty];
      }
    return [x, y];
  }
  private isFreePlace(x: number, y: number): boolean {
    return !this.map_tile.isBlockTileInWorld(x, y) && !this.map_tile.isOpacityTileInWorld(x, y);
  }
}

function remove<Kind extends ActorImpl>(table: Table<Kind>, id: number): void {
  table.get(id)?.release();
  table.delete(id);
}
