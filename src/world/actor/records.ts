/** Names an actor: who was tapped, or is challenged. */
export interface EntityRef {
  entityType: number;
  entityId: number;
}

/** What an actor begins with. A look id of 0 stands for none. */
export interface ActorInitData {
  entityId: number;
  /** A profession, a pet, a monster ... */
  protoId: number;
  mapId: number;
  x: number;
  y: number;
  name?: string;
  /** The server streams what stands on the map. */
  aoi_flag?: boolean;
  guild_id?: number;
  title_id?: number;
  fazhen_id?: number;
  shouhun_id?: number;
  lingjie_id?: number;
  magic_id?: number;
  fly_lv?: number;
}
export interface PlayerInitData extends ActorInitData {
  name: string;
  lv: number;
  fashion_id: number;
  footprint_id: number;
  mount_id: number;
  shenbing_id: number;
  wing_id: number;
  huakun_id: number;
  spmodel_type: number;
  spmodel_id: number;
  sptopinfo_id: number;
  scene_title_id: number;
  /** The leader first. */
  teamMemberIds: number[];
  teamId: number;
  dan: number;
  kuafu_flag?: boolean;
  teamfuben_flag?: boolean;
  mainPlayer?: boolean;
}
/** What only the server's records tell of a role. */
export type ServerLooks = Pick<PlayerInitData, 'spmodel_type' | 'spmodel_id' | 'sptopinfo_id' | 'scene_title_id'>;
export interface PetInitData extends ActorInitData {
  neidan_id: number;
}
export type PartnerInitData = ActorInitData;
export interface MonsterInitData extends ActorInitData {
  showName?: boolean;
  activity_boss_flag?: boolean;
}
export interface NpcInitData extends ActorInitData {
  showName?: boolean;
}
export interface StoryActorInitData extends ActorInitData {
  /** The clip of its figure. */
  model: string;
}
export type CollectionInitData = ActorInitData;

/** A player on the map with its companions. */
export interface PlayerAllData {
  playerData: PlayerInitData;
  petData: PetInitData | null;
  partnerData: PartnerInitData | null;
}
