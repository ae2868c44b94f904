import { SceneNode } from '../../platform/SceneNode';

/** An actor's first data: who it is, where it stands and how it looks. pending: its fields */
export type ActorData = object;
export interface PlayerAllData {
  playerData: ActorData;
  petData: ActorData | null;
  partnerData: ActorData | null;
}

/** The map with its actors. pending: all but what scenes call */
export class MapLayerImpl extends SceneNode {
  static genPlayerAllData(
    id: number,
    name: string,
    career: number,
    lv: number,
    skins: Readonly<Record<number, number>>,
    mapId: number,
    x: number,
    y: number,
    petId: number,
    partnerId: number,
    teamMemberIds: readonly number[],
    guildId: number,
    teamId: number,
    dan: number,
  ): PlayerAllData {
    const playerData = { id, name, career, lv, skins, mapId, x, y, teamMemberIds, guildId, teamId, dan };
    return { playerData, petData: petId ? { petId } : null, partnerData: partnerId > 0 ? { partnerId } : null };
  }

  loadMap(_mapId: number): void {}
  createMainPlayer(_id: number, _player: ActorData, _pet: ActorData | null, _partner: ActorData | null): void {}
  /** The delay in seconds. */
  delayCreateRobotPlayer(_id: number, _player: ActorData, _pet: ActorData | null, _partner: ActorData | null, _delay: number): void {}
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
  update(_dt: number): void {}
  update_1s(_dt: number): void {}
}
