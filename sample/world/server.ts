import { AoiState_Fighting, AoiState_Normal } from '../../src/ids/aoiStates';
import * as Aux from '../../src/ids/auxTypes';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc } from '../../src/ids/entityTypes';
import * as Maps from '../../src/ids/maps';
import type { Messages } from '../../src/ids/messages';
import { catchUp } from '../activity/server/calendar';
import { gain } from '../common/server';
import { OGRE } from '../mapBoss/server/events';
import { joinWar } from '../guildWar/server';
import { arrive } from '../mapBoss/server/mapBoss';
import type { Handlers } from '../../sandbox/server/handlers';
import { type Fields, later, perRole, type Player } from '../../sandbox/server/Player';
import { makeRoleId, seconds } from '../../sandbox/server/state';
import { COIN, number } from '../../sandbox/server/tables';
import { gather, scatter } from '../strongestTeam/server/event';
import { leaveEvent } from '../team/server/teams';
import { carry, visit } from '../xlsl/server';
import { campOn, frontOf } from '../blcx/server';
import { guidesOn, openChest } from '../hjxb/server';

type MapObj = Fields<Messages['MapObjInfo']>;
type Spot = readonly [x: number, y: number];

/** Roles who were once here: they walk the same ways for ever. */
interface Walker {
  id: number;
  name: string;
  career: number;
  lv: number;
  /** The look in each slot. */
  looks: Record<number, number>;
  pet: number;
  partner: number;
  way: readonly Spot[];
}
const stage = (lv: number): number => 200_000 + lv;
const walker = (
  id: number,
  name: string,
  career: number,
  lv: number,
  looks: Walker['looks'],
  pet: number,
  partner: number,
  ...way: Spot[]
): Walker => ({
  id: makeRoleId(1, id),
  name,
  career,
  lv,
  looks,
  pet,
  partner,
  way,
});
const { AuxType_mount: mount, AuxType_wing: wing, AuxType_shenbing: weapon, AuxType_title: title, AuxType_footprint: footprint } = Aux;
const walkers: readonly Walker[] = [
  walker(9001, '清风徐来', 1, 62, { [mount]: stage(3), [weapon]: stage(3), [title]: 1 }, 1, 0, [-240, -60], [200, -40], [120, 300]),
  walker(9002, '苏沐雪', 2, 58, { [wing]: stage(2), [weapon]: stage(2), [footprint]: 1 }, 2, 1, [420, -180], [-60, -70], [380, 200]),
  walker(9003, '一剑霜寒', 3, 71, { [wing]: stage(5), [title]: 2 }, 0, 2, [60, -370], [-360, 60], [-260, 300]),
  walker(9004, '云外听松', 4, 45, { [mount]: stage(1) }, 3, 0, [170, 170], [300, 90], [360, -280]),
  walker(9005, '江湖夜雨', 1, 39, {}, 4, 3, [440, 20], [40, 340], [-380, 170]),
  walker(9006, '柳如是', 2, 66, { [mount]: stage(4), [wing]: stage(4), [weapon]: stage(4) }, 1, 1, [-340, -220], [-220, 30], [240, 60]),
];
/** Strangers on the maps, for players who need company. */
export const strangers: readonly Pick<Walker, 'id' | 'name' | 'career' | 'lv'>[] = walkers;
/** Looks that come with the one who wears them. */
const companionLooks = { [Aux.AuxType_tongling]: stage(1), [Aux.AuxType_fazhen]: stage(2) };
const skinsOf = ({ looks }: Walker): Fields<Messages['CommonKV1']>[] =>
  Object.entries({ ...looks, ...companionLooks }).map(([slot, look]) => ({ ck: Number(slot), cv: look }));

/** Milliseconds from one change to the next. */
const CHANGE = 2500;
const BOSS = 9101;
const CHEST = 9102;
const IN_CHEST = [[COIN, 1000]] as const;
/** Maps on which players fight each other only. */
const DUEL_MAPS: readonly number[] = [Maps.Map_ZQZD2, Maps.Map_TTBZ, Maps.Map_KuafuFight, Maps.Map_GuildWar3];
/** Maps on which nobody fights. */
const PEACEFUL_MAPS: readonly number[] = [Maps.Map_KuafuFishery, Maps.Map_GuildBarbecue, Maps.Map_KuafuMarry2];
/** Guests of a wedding stand on both sides of the carpet. */
const GUESTS: readonly Spot[] = [
  [-210, -290],
  [210, -290],
  [-280, -170],
  [280, -170],
  [-210, -50],
  [210, -50],
];
/** Maps on which chests are opened. */
const CHEST_MAPS: readonly number[] = [Maps.Map_KuafuBoss, Maps.Map_XLSL1, Maps.Map_XLSL2, Maps.Map_HJXB1, Maps.Map_HJXB2, Maps.Map_HJXB3];
/** What strangers do by turns: one walks, one begins or ends a fight, one comes or goes. */
const changes = ['walk', 'walk', 'fight', 'walk', 'walk', 'visit'] as const;

/** A special map as one role sees it, until it leaves. */
class Visit {
  readonly #middle: Spot;
  readonly #timer: NodeJS.Timeout;
  #count = 0;
  #away = false;
  #fighter = 0;

  constructor(
    private readonly player: Player,
    readonly sceneId: number,
    private readonly layer: number,
  ) {
    this.#middle = [number('city', sceneId, 'born_x'), number('city', sceneId, 'born_y')];
    const [x, y] = this.#middle;
    player.push('KFBossChestInfoNty', { chestCount: 1 });
    player.push('EnterSceneNty', {
      sceneId,
      layer,
      line: 1,
      pos: { x, y },
      otherObjs: [...walkers.map((one) => this.#show(one)), ...this.#things()],
    });
    this.#timer = setInterval(() => this.#change(), CHANGE);
    this.#timer.unref();
  }
  #at([dx, dy]: Spot): { x: number; y: number } {
    return { x: this.#middle[0] + dx, y: this.#middle[1] + dy };
  }
  #show(one: Walker): MapObj {
    const { id, name, career, pet, partner, way } = one;
    const isGuest = this.sceneId === Maps.Map_KuafuMarry2;
    return {
      id,
      name,
      cfgId: career,
      skins: skinsOf(one),
      pos: this.#at(isGuest ? GUESTS[walkers.indexOf(one)]! : way[0]!),
      petId: isGuest ? 0 : pet,
      partnerId: isGuest ? 0 : partner,
      guildId: campOn(this.sceneId, id),
    };
  }
  #things(): MapObj[] {
    const chest = { id: CHEST, cfgId: 1018, entityType: EntityType_Collection, pos: this.#at([-160, 30]) }; // clear of every bar of the HUD
    const ogre = { id: BOSS, cfgId: OGRE, entityType: EntityType_Monster, pos: this.#at([-10, -190]) };
    const isGone = [...DUEL_MAPS, ...PEACEFUL_MAPS].includes(this.sceneId) || (fallen(this.player).get(this.place) ?? 0) > seconds();
    return [
      ...(isGone ? [] : [ogre]),
      ...(CHEST_MAPS.includes(this.sceneId) ? [chest] : []),
      ...guidesOn(this.sceneId, this.layer).map((cfgId, i) => ({
        id: 9103 + i,
        cfgId,
        entityType: EntityType_Npc,
        pos: this.#at([400 * i - 200, -230]),
      })),
    ];
  }

  #change(): void {
    if (!this.player.state.players.has(this.player)) return this.end();
    if (this.sceneId === Maps.Map_KuafuMarry2) return;
    const count = this.#count++;
    const { id, way } = walkers[(count + Math.floor(count / changes.length)) % walkers.length]!;
    const kind = changes[count % changes.length];
    if (kind === 'walk' && id !== this.#fighter) this.player.push('MapObjectMoveNty', { objId: id, toPos: this.#at(way[(count + 1) % way.length]!) });
    if (kind === 'fight' && !PEACEFUL_MAPS.includes(this.sceneId)) this.#fight(id);
    if (kind === 'visit') this.#visit(walkers.at(-1)!);
  }
  /** Lets a stranger begin a fight, or end the one that he is in. */
  #fight(id: number): void {
    this.player.push('MapObjectStateChangeNty', { roleId: this.#fighter || id, state: this.#fighter ? AoiState_Normal : AoiState_Fighting });
    this.#fighter = this.#fighter ? 0 : id;
  }
  #visit(one: Walker): void {
    this.#away = !this.#away;
    const { sceneId, layer } = this;
    if (this.#away) this.player.push('MapObjLeaveMapNty', { objIds: [one.id] });
    else this.player.push('MapObjEnterMapNty', { sceneId, layer, line: 1, mapObjs: [this.#show(one)] });
  }
  get place(): string {
    return `${this.sceneId} ${this.layer}`;
  }
  /** The boss has fallen and left a chest, or another one comes. */
  showThings(): void {
    const { sceneId, layer } = this;
    const mapObjs = this.#things().filter(({ id }) => id === BOSS || id === CHEST);
    this.player.push('MapObjLeaveMapNty', { objIds: [BOSS, CHEST] });
    this.player.push('MapObjEnterMapNty', { sceneId, layer, line: 1, mapObjs });
    this.player.push('KFBossChestInfoNty', { chestCount: 1 });
  }
  end(): void {
    clearInterval(this.#timer);
  }
}
const visits = new WeakMap<Player, Visit>();
/** The special map on which the role is, or 0. */
export const mapOf = (player: Player): number => visits.get(player)?.sceneId ?? 0;
/** The seconds at which the fallen bosses of maps and layers have successors. */
const fallen = perRole(() => new Map<string, number>());
/** The boss of the map where the player is has fallen. Another one comes after so many seconds; `returned` tells of him. */
export function fellBoss(player: Player, returnsIn: number, returned: () => void): void {
  const place = visits.get(player)?.place ?? '';
  fallen(player).set(place, seconds() + returnsIn);
  visits.get(player)?.showThings();
  later(player, returnsIn + 1, () => {
    if (visits.get(player)?.place === place) visits.get(player)!.showThings();
    returned();
  });
}
export function enterMap(player: Player, sceneId: number, layer = 1): void {
  visits.get(player)?.end();
  visits.set(player, new Visit(player, sceneId, gather(player, sceneId) ?? layer));
  arrive(player, sceneId, layer);
  visit(player, sceneId);
  joinWar(player, sceneId);
}

export const handlers: Handlers = {
  /** Others who are seen in the town. */
  SceneUserInfoReq: () => ({
    infos: walkers.map((one) => ({
      userInfo: { id: one.id, name: one.name, career: one.career, lv: one.lv, skins: skinsOf(one) },
      petId: one.pet,
      partnerId: one.partner,
    })),
  }),
  EnterSceneReq: ({ sceneId, layer }, player) => enterMap(player, frontOf(player, sceneId), layer || 1),
  RoleMoveReq: () => {}, // nobody else sees it
  DungeonCollectStartReq: () => {},
  DungeonCollectCompleteReq: ({ id }, player) => {
    if (id !== CHEST) return;
    player.push('MapObjLeaveMapNty', { objIds: [id] });
    player.push('KFBossChestInfoNty', { chestCount: 0 });
    if (!carry(player) && !openChest(player, mapOf(player))) gain(player, IN_CHEST);
  },
  LeaveSceneReq: (_message, player) => {
    visits.get(player)?.end();
    visits.delete(player);
    scatter(player);
    leaveEvent(player);
    visit(player, 0);
    player.push('LeaveSceneNty');
    catchUp(player);
  },
};
