import { MapLayer } from '../../engine/map/MapLayer';
import type { Answer } from '../../app/contracts';
import type { Payload } from '../../app/localPayloads';
import type { ActorImpl } from '../actor/ActorImpl';
import type { Collection } from '../actor/Collection';
import type { Monster } from '../actor/Monster';
import type { Partner } from '../actor/Partner';
import type { Pet } from '../actor/Pet';
import type { Player } from '../actor/Player';
import { genPlayerAllData } from '../actor/playerData';
import type { CollectionInitData, PartnerInitData, PetInitData, PlayerInitData } from '../actor/records';
import type { StoryActor } from '../actor/StoryActor';
import type { MapObjInfo } from './MapObjInfoMgr';
import type { MapTile } from './MapTile';

export type { PlayerAllData } from '../actor/records';
/** Who was tapped, or is asked. */
export interface EntityRef {
  entityType: number;
  entityId: number;
}

/** The map with all who are on it. Special maps override its hooks. pending: nearly all */
export class MapLayerImpl extends MapLayer {
  /** Where nobody can walk. */
  protected map_tile!: MapTile;
  protected _curPlayer: Player | null = null;
  /** The entity to which the main player walks, 0 and 0 for none. */
  tar_entity_type = 0;
  tar_entity_id = 0;
  /** One of `PlayerMapState_...`. */
  player_state = 0;

  static genPlayerAllData = genPlayerAllData;

  /** Makes actors of the records that came with the scene. */
  loadAoiMapObjs(): void {}
  createMainPlayer(_id: number, _player: PlayerInitData, _pet: PetInitData | null, _partner: PartnerInitData | null): void {}
  /** The delay in seconds. */
  delayCreateRobotPlayer(_id: number, _player: PlayerInitData, _pet: PetInitData | null, _partner: PartnerInitData | null, _delay: number): void {}

  /** They end with the layer's time on the stage. */
  addNetMsgHdlr<Id extends number>(_id: Id, _fn: (data: Answer<Id>) => void): void {}
  addLocalMsgListener<Id extends number>(_id: Id, _fn: (data: Payload<Id>) => void): void {}

  // hooks: what a map is, and which marks its players carry
  canAutoMove(): boolean {
    return true;
  }
  isAoiMap(): boolean {
    return false;
  }
  isKuafuMap(): boolean {
    return false;
  }
  isTeamFubenMap(): boolean {
    return false;
  }
  isDiffGuildDiffNameCol(): boolean {
    return false;
  }
  isShowGuildElite(): boolean {
    return false;
  }
  isShowCamp(): boolean {
    return false;
  }
  isShowDan(): boolean {
    return false;
  }
  isInZQZDActivity(): boolean {
    return false;
  }
  isMainPlayerDie(): boolean {
    return false;
  }
  isTeamLeaderOpOnly(): boolean {
    return true;
  }
  /** Whether the main player may act for its team now. */
  checkTeamLeaderOpOnly(): boolean {
    return true;
  }
  getCurTeamMemberIds(): number[] {
    return [];
  }
  getCurPlayerGuildId(): number {
    return -1;
  }
  getCurPlayerZQZDTeamId(): number {
    return 0;
  }
  getCurPlayerZQZDDanId(): number {
    return 0;
  }

  // hooks: what happens on it
  onLocalMsg_SelActor(_who: EntityRef): void {}
  onLocalMsg_ActorTopInfoUI_Challenge_Confirm(_who: EntityRef): void {}
  onLocalMsg_ActorTopInfoUI_Challenge_Cancel(_who: EntityRef): void {}
  getGotoTarEntity(): ActorImpl | undefined {
    return undefined;
  }
  onGotoTarEntity(_type: number, _id: number): void {}
  onRequestRevive(): void {}
  protected _requestRevive(): void {}
  onMainPlayerDie(): void {}
  onMainPlayerRevive(): void {}
  onCollectStart(_id: number): void {}
  onCollectComplete(_id: number): void {}
  onCollectCancel(): void {}
  resetTeamFollow(_id: number, _memberIds: readonly number[] | undefined): void {}

  createMapObj_Player(_info: MapObjInfo): void {}
  createAoiPlayer(
    _id: number,
    _player: PlayerInitData,
    _pet: PetInitData | null,
    _partner: PartnerInitData | null,
    _state: number,
    _stateEndTick: number,
  ): void {}
  protected _createPlayer(_data: PlayerInitData): Player {
    throw new Error('pending');
  }
  protected _createMainPlayer(data: PlayerInitData): Player {
    return this._createPlayer(data);
  }
  createCollection(_id: number, _data: CollectionInitData): Collection {
    throw new Error('pending');
  }

  getPlayer(_id: number): Player | undefined {
    return undefined;
  }
  getPet(_ownerId: number): Pet | undefined {
    return undefined;
  }
  getPartner(_ownerId: number): Partner | undefined {
    return undefined;
  }
  getMonster(_id: number): Monster | undefined {
    return undefined;
  }
  getCollection(_id: number): Collection | undefined {
    return undefined;
  }
  getStoryActor(_id: number): StoryActor | undefined {
    return undefined;
  }
  /** A server object, whatever it is. */
  getMapObjById(_id: number): ActorImpl | undefined {
    return undefined;
  }
  /** For reading only. */
  getAllPlayers(): ReadonlyMap<number, Player> {
    return new Map();
  }
  getPlayerCount(): number {
    return 0;
  }
  isMainPlayerId(_id: number): boolean {
    return false;
  }
  isOtherPlayerVisible(): boolean {
    return true;
  }

  /** Sends the main player to its target entity. */
  gotoTarEntity(): void {}
  /** Marks where the main player walks to. */
  createTarMc(_x: number, _y: number): void {}
  /** The bubble that asks whether to fight. */
  selActorAndShowChallengeTopInfo(_entityId: number): void {}
}
