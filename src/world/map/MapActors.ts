/*
 * Keeps the actors of the loaded map in one table per kind and sees to their making, marking,
 * replacing and removal. loadMap has to run first, because the actors are built with its map_tile.
 * Server records come in through createMapObj and changeMapObj, which choose the kind; other
 * players go on to createAoiPlayer, while the main player only has its looks updated. Making an
 * actor under an id already in use releases the old one first. A player enters its table before
 * its companions are made, since they look up their owner there.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { kv2SkinDatas } from '../../common/idSets';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { AoiState_Collecting, AoiState_Dead, AoiState_Fighting } from '../../ids/aoiStates';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc } from '../../ids/entityTypes';
import { LocalMsg_CreateAoiPlayer } from '../../ids/localMessages';
import { withProps } from '../../platform/withProps';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { ActorImpl } from '../actor/ActorImpl';
import { Collection } from '../actor/Collection';
import type { CompanionActor } from '../actor/CompanionActor';
import { Monster } from '../actor/Monster';
import { Npc } from '../actor/Npc';
import { Partner } from '../actor/Partner';
import { Pet } from '../actor/Pet';
import { Player } from '../actor/Player';
import { genPlayerAllData, serverLooks } from '../actor/playerData';
import type * as Data from '../actor/records';
import { StoryActor } from '../actor/StoryActor';
import { TopInfo_Collecting, TopInfo_Fighting } from '../actor/topInfoKinds';
import { CityCfg } from './CityCfg';
import type { MapObjInfo } from './MapObjInfoMgr';
import { MapRules } from './MapRules';
import { MapTile } from './MapTile';
import { jitter } from './MapUtil';
import * as V from './values';

type Table<Kind extends ActorImpl> = Map<number, Kind>;
/** Squares around a blocked place in which a free one is looked for. */
const SEARCH = 5;
/**
 * Counts the leader, so at most two members follow.
 */
const TEAM_SIZE = 3;

/** All who are on a map, by their ids: how they come, what marks they carry, and how they go. */
export class MapActors extends MapRules {
  static genPlayerAllData = genPlayerAllData;
  /** Where nobody can walk; there from `loadMap` on. */
  protected map_tile!: MapTile;
  /**
   * The same object also stands in _players, so loops over all players meet it too and must tell
   * it apart by its id.
   */
  protected _curPlayer: Player | null = null;
  protected readonly _players: Table<Player> = new Map();
  /** Companions by the role ids of their owners. */
  protected readonly _pets: Table<Pet> = new Map();
  protected readonly _partners: Table<Partner> = new Map();
  protected readonly _monsters: Table<Monster> = new Map();
  protected readonly _collections: Table<Collection> = new Map();
  protected readonly _npcs: Table<Npc> = new Map();
  protected readonly _storyactors: Table<StoryActor> = new Map();
  /**
   * release walks this list, so a new kind of table has to be added here or its actors would
   * outlive the map. It must stay below the tables, as field initialisers run in order.
   */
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
    // Actors receive this object in their constructors, so none may be made before it exists.
    this.map_tile = new MapTile(mapId, CityCfg.ins().getWidth(mapId), CityCfg.ins().getHeight(mapId));
  }
  override release(): void {
    for (const table of this.tables) {
      for (const actor of table.values()) actor.release();
      // Cleared rather than replaced, because the tables list refers to these same maps.
      table.clear();
    }
    this._curPlayer = null;
    super.release();
  }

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
    // Pets and partners are left out because their tables are keyed by the owner's id: a lookup
    // there would answer a role's id with its pet. Story actors are not looked up either.
    return this._players.get(id) ?? this._monsters.get(id) ?? this._npcs.get(id) ?? this._collections.get(id);
  }
  /** For reading only. */
  getAllPlayers(): ReadonlyMap<number, Player> {
    return this._players;
  }
  getPlayerCount(): number {
    return this._players.size;
  }
  isOtherPlayerVisible(): boolean {
    return !SysSettingMgr.ins().getHideOtherPlayer();
  }

  createMainPlayer(id: number, player: Data.PlayerInitData, pet: Data.PetInitData | null, partner: Data.PartnerInitData | null): void {
    // Takes the old companions away as well, so a null pet or partner here leaves the role without
    // one.
    this.removePlayer(id);
    this._createMainPlayer(player);
    this.createCompanions(id, pet, partner);
  }
  protected _createMainPlayer(data: Data.PlayerInitData): Player {
    // Writes the flags into the caller's record, and does so before _createPlayer, which passes
    // that record to init.
    withProps(data, {
      aoi_flag: this.isAoiMap(),
      kuafu_flag: this.isKuafuMap(),
      teamfuben_flag: this.isTeamFubenMap(),
      mainPlayer: true,
    });
    const player = this._createPlayer(data);
    this._curPlayer = player;
    this._players.set(player.entityId, player);
    // A role that is dead when the map opens has to be laid down here, as its new actor knows
    // nothing of that.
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
    // On such a map the shouhun_id of the record is overridden for players, the main player
    // included.
    if (this.isAoiMap()) data.shouhun_id = -1;
    // Must come before init: it changes x and y in the record itself, and init then places the
    // player by them.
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
    // Removing comes before counting, so a role that is already here is not turned away by its own
    // old entry. With the map exactly full, a known id brings the count down to one below the
    // limit and is made anew, while an unknown id is refused.
    this.removePlayer(id);
    if (this.getPlayerCount() >= V.MAX_PLAYER_CNT) return;
    const player = this._createPlayer(playerData);
    this._players.set(id, player);
    this.markPlayer(player, playerData);
    // The state is set before the marks and die. Of the states, only fighting, dead and collecting
    // need more than this; stateEndTick is used for collecting alone.
    player.setAoiState(state);
    if (state === AoiState_Fighting) player.showTopInfo(TopInfo_Fighting);
    if (state === AoiState_Dead) player.die();
    if (state === AoiState_Collecting) {
      player.showTopInfo(TopInfo_Collecting);
      player.setStateEndTick(stateEndTick);
    }
    this.createCompanions(id, petData, partnerData);
    // Has to follow createCompanions, since it sets the visibility of the pet and partner too.
    this.showOther(id);
    // Sent last, so that whoever listens finds the player and its companions already in the
    // tables.
    SN.DLM(LocalMsg_CreateAoiPlayer, id);
  }
  /** The colour of its name, and the marks beside it. */
  private markPlayer(player: Player, { guild_id, teamId, dan }: Data.PlayerInitData): void {
    const own = this.getCurPlayerGuildId();
    const { NAME_LABEL_COL_GREEN: green, NAME_LABEL_COL_RED: red } = ActorImpl;
    if (this.isDiffGuildDiffNameCol() && own !== guild_id) player.refreshNameLabelColor(red, player.getFlyLv());
    // Runs after the guild colour and so overrides it: a player of another guild but the same team
    // is first made red, then green.
    if (this.isInZQZDActivity()) player.refreshNameLabelColor(this.getCurPlayerZQZDTeamId() === teamId ? green : red, player.getFlyLv());
    if (this.isShowCamp()) player.refreshCampImg(guild_id ?? 0);
    // A dan of 0 gets no image at all.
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
    // The main player is passed over, so the setting hides neither it nor its companions.
    for (const id of this._players.keys()) if (!this.isMainPlayerId(id)) this.showOther(id);
  }

  /** Strolls about by itself, for decoration. */
  protected createRobotPlayer(id: number, { playerData, petData, partnerData }: Data.PlayerAllData): void {
    // A robot skips the limit on players, the marks of markPlayer and the local message; otherwise
    // it is made like a player of the server.
    this.removePlayer(id);
    const player = this._createPlayer(playerData);
    player.becomeRobot();
    this._players.set(id, player);
    this.createCompanions(id, petData, partnerData);
    this.showOther(id);
  }

  private createCompanions(ownerId: number, pet: Data.PetInitData | null, partner: Data.PartnerInitData | null): void {
    if (pet) this.createPet(ownerId, pet);
    if (partner) this.createPartner(ownerId, partner);
  }
  createPet(ownerId: number, data: Data.PetInitData): Pet {
    return this.addCompanion(this._pets, ownerId, new Pet(this.map_tile), data);
  }
  createPartner(ownerId: number, data: Data.PartnerInitData): Partner {
    return this.addCompanion(this._partners, ownerId, new Partner(this.map_tile), data);
  }
  /** It appears where its owner stands, who may have been scattered. */
  private addCompanion<Kind extends CompanionActor>(table: Table<Kind>, ownerId: number, actor: Kind, data: Data.ActorInitData): Kind {
    // The owner must already be in _players. Without one the companion stands at the place in its
    // own data and follows nobody.
    const owner = this._players.get(ownerId) ?? null;
    const { x, y } = owner ?? data;
    // The record is copied with the new place, so the caller's data keeps its own x and y.
    this.add(table, ownerId, actor, { ...data, x, y });
    actor.initFollowTarget(owner);
    // Needed because the companion has just been put on the very spot of its owner.
    actor.stepAside();
    return actor;
  }

  /** The second and third member of a team follow the first, each a little further away. */
  resetTeamFollow(id: number, memberIds: readonly number[] | undefined): void {
    const player = this.getPlayer(id);
    if (!player) return;
    // An empty or absent list means that the player has no team, so it stops following.
    if (!memberIds?.length) return player.initFollowTarget(null);
    // Takes the members in list order and turns the ids into actors. A leader who is not on the
    // map ends the call below with nothing changed.
    const [leader, ...members] = memberIds.slice(0, TEAM_SIZE).map((member) => this.getPlayer(member));
    if (!leader) return;
    leader.initFollowTarget(null);
    // Members who are not here are dropped before counting, so the distances have no gaps. For a
    // team of 7, 8 and 9, player 8 keeps the plain range and 9 gets one DEF_DELTA_FOLLOW_RANGE
    // more; if 8 is absent, 9 gets the plain range.
    const followers = members.filter((member) => !!member);
    for (const [i, member] of followers.entries()) {
      const more = i * V.DEF_DELTA_FOLLOW_RANGE;
      member.initFollowTarget(leader);
      member.setFollowRange(V.DEF_MIN_FOLLOW_RANGE + more, V.DEF_MAX_FOLLOW_RANGE + more);
    }
  }

  createCollection(id: number, data: Data.CollectionInitData): Collection {
    remove(this._collections, id);
    const collection = this._createCollection(data);
    this._collections.set(id, collection);
    return collection;
  }
  protected _createCollection(data: Data.CollectionInitData): Collection {
    const collection = new Collection(this.map_tile);
    // Collections are scattered like players, whereas monsters, npcs and story actors made through
    // add stay exactly where their data puts them.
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
  private add<Kind extends ActorImpl>(table: Table<Kind>, id: number, actor: Kind, data: Data.ActorInitData): Kind {
    // The old actor is released before the new one takes its id; setting the table alone would
    // leave the old figure without an entry to remove it by.
    remove(table, id);
    actor.init(data);
    table.set(id, actor);
    return this._entityLayer.addChild(actor);
  }

  /** Builds the actor of a server record. A bad record is logged and skipped, so that the rest of its push is not lost. */
  protected createMapObj(info: MapObjInfo): void {
    // A record without a pos is placed at 0, 0. Any entityType other than the three named below is
    // taken for a player, and the main player is told apart by its id.
    const { id, cfgId, entityType, pos, state } = info;
    const place = [id, cfgId, this._map_id, pos?.x ?? 0, pos?.y ?? 0] as const;
    try {
      if (entityType === EntityType_Monster) this.createMonster(id, Monster.genData(...place, true)).setAoiState(state);
      else if (entityType === EntityType_Npc) this.add(this._npcs, id, new Npc(this.map_tile), Npc.genData(...place, true));
      else if (entityType === EntityType_Collection) this.createCollection(id, Collection.genData(...place));
      else if (this.isMainPlayerId(id)) this.changeMainPlayer(info);
      else this.createMapObj_Player(info);
    } catch (error) {
      console.error('map object invalid', id, error);
    }
  }
  createMapObj_Player(info: MapObjInfo): void {
    const { id, name, cfgId, skins, pos, petId, partnerId, guildId, teamId, dan, state, stateEndTick } = info;
    const team = [...info.teamMemberIds];
    const x = pos?.x ?? 0;
    const y = pos?.y ?? 0;
    const all = genPlayerAllData(id, name, cfgId, 1, kv2SkinDatas(skins), this._map_id, x, y, petId, partnerId, team, guildId, teamId, dan);
    this.createAoiPlayer(id, all.playerData, all.petData, all.partnerData, state, stateEndTick);
    // Runs once the player is in its table. Members arrive one by one, so a follower who comes
    // before its leader finds nobody to follow; when the leader arrives with the same team list,
    // this call links them all.
    this.resetTeamFollow(id, team);
  }
  /** Its actor is made anew; a player stays where it stands, and walks on if it was on its way. */
  changeMapObj(info: MapObjInfo): void {
    const before = this.getMapObjById(info.id);
    if (!before) return;
    // Read now, because createMapObj releases this actor and puts another in its place.
    const { x, y } = before;
    const walked = before.isMoving();
    // A player is rebuilt at its present spot, so its companions appear near it; other kinds go
    // straight to the pos of the record.
    this.createMapObj(before instanceof Player ? { ...info, pos: { x, y } } : info);
    const player = this.getPlayer(info.id);
    // Stops here for kinds that are not players, and for the main player, whose actor was kept and
    // only given new looks.
    if (!player || player === before) return;
    // Undoes the scattering of _createPlayer. A player that stood at 500, 300 may have been
    // rebuilt a little beside it, and would seem to hop with each change.
    withProps(player, { x, y });
    // For a player on its way, the pos of the record serves as the goal of the walk, not as the
    // place to stand.
    if (walked && info.pos) player.moveTo(info.pos.x, info.pos.y);
  }
  /** The role knows its own looks, but for those that an event gives it: a chariot, a mark, a title. */
  protected changeMainPlayer({ skins }: MapObjInfo): void {
    this._curPlayer?.setServerLooks(serverLooks(kv2SkinDatas(skins)));
  }

  protected removeMapObj(id: number): void {
    // Only the id is known, not the kind, so each table of server objects is tried; those without
    // the id do nothing.
    this.removePlayer(id);
    this.removeMonster(id);
    this.removeCollection(id);
    remove(this._npcs, id);
  }
  protected removePlayer(id: number): void {
    remove(this._players, id);
    // Companions share the id of their owner as key and go with it.
    this.removePet(id);
    this.removePartner(id);
  }
  removePet(ownerId: number): void {
    remove(this._pets, ownerId);
  }
  removePartner(ownerId: number): void {
    remove(this._partners, ownerId);
  }
  removeMonster(id: number): void {
    remove(this._monsters, id);
  }
  removeCollection(id: number): void {
    remove(this._collections, id);
  }
  removeStoryActor(id: number): void {
    remove(this._storyactors, id);
  }

  /** Moves a spawn point a little at random, and off blocked squares. A coordinate of 0 is not jittered. */
  private scatter(data: Data.ActorInitData): void {
    [data.x, data.y] = this._getValidPos(data.x && jitter(data.x), data.y && jitter(data.y));
  }
  /** The place itself, or the first free one among the squares around it. */
  _getValidPos(x: number, y: number): [x: number, y: number] {
    if (this.isFreePlace(x, y)) return [x, y];
    // Tries up to 100 squares, with offsets from -5 to 4 on both axes, starting at the corner of
    // -5, -5 and running through j before i. The first free one wins, which need not be the
    // nearest.
    for (let i = -SEARCH; i < SEARCH; i++)
      for (let j = -SEARCH; j < SEARCH; j++) {
        const tx = x + i * MapTile.TILE_SIZE;
        const ty = y + j * MapTile.TILE_SIZE;
        // Places on or beyond the edge of the map are ruled out before their squares are looked
        // up.
        if (tx > 0 && tx < this.width && ty > 0 && ty < this.height && this.isFreePlace(tx, ty)) return [tx, ty];
      }
    // With nothing free around it, the blocked place itself is returned, so callers always get a
    // position.
    return [x, y];
  }
  private isFreePlace(x: number, y: number): boolean {
    // An opacity square counts as taken too, so nobody is moved onto one by the search.
    return !this.map_tile.isBlockTileInWorld(x, y) && !this.map_tile.isOpacityTileInWorld(x, y);
  }
}

/**
 * Releases the actor and forgets it in one step; an id that is not in the table is no error, which
 * lets callers remove without asking first.
 */
function remove<Kind extends ActorImpl>(table: Table<Kind>, id: number): void {
  table.get(id)?.release();
  table.delete(id);
}
