import { isOn } from '../activity/server/calendar';
import { Activity_KuafuFight } from '../../src/ids/activities';
import { FightType_KuafuFight31, FightType_KuafuFight32 } from '../../src/ids/fightTypes';
import { KuafuFightUtil } from '../../src/pvp/arena/hegemony/KuafuFightUtil';
import { gain, takeScoreReward } from '../common/server';
import { strangers } from '../../sandbox/people';
import { resting } from '../../sandbox/rests';
import { type FightHost, type Handlers } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { eventEnd, seconds } from '../../sandbox/server/state';
import { COIN, column, globals, rowIds } from '../../sandbox/server/tables';

/** The camp of every role: the people, whose towns have fallen. The event never ends before the role has held the royal city for some seconds. */
const CAMP = 1;
const ROYAL_CITY = 1;
const HOLDS = 15;
const TOWN_HP = 100_000;
const CAPTURED = 120;
const BEATEN = 20;
const WON = [[COIN, 2000]] as const;
const Buff_Death = 2;
const Buff_Town = 58;

const event = () => ({
  score: 0,
  curAwardedId: 0,
  guardId: 0,
  deaths: 0,
  towns: rowIds('kuafufight_town_position').map((townId) => {
    const camp = KuafuFightUtil.getCampIdByTownId(townId);
    return { townId, camp, hp: camp === CAMP ? 0 : TOWN_HP, maxHp: TOWN_HP };
  }),
  records: [] as { townId: number; timeTick: number; camp: number; name: string; round: number; hurt: number }[],
});
const events = perRole(event);

function tellInfo(player: Player, reviveCountdown = 0): void {
  player.push('KFHegemonyInfoNty', {
    reviveCountdown,
    isOpen: isOn(player, Activity_KuafuFight),
    closeTime: eventEnd(),
    guardId: events(player).guardId,
    camp: CAMP,
  });
}
function tell(player: Player): void {
  const { towns, score, curAwardedId } = events(player);
  player.push('KFHegemonyTownInfoNty', { updates: towns });
  player.push('KFHegemonyScoreNty', { curAwardedId, score });
  const camps = [
    { ck: CAMP, cv: 300 + score },
    { ck: 2, cv: 450 },
    { ck: 3, cv: 360 },
  ];
  player.push('KFHegemonyCampScoreNty', { ranks: camps.sort((a, b) => b.cv - a.cv) });
}
export const isDaily = true;
export function entered(player: Player): void {
  tellInfo(player);
  tell(player);
}

function capture(player: Player, townId: number): void {
  const mine = events(player);
  mine.score += CAPTURED;
  mine.guardId = townId;
  Object.assign(mine.towns.find((town) => town.townId === townId) ?? {}, { camp: CAMP, hp: TOWN_HP });
  mine.records.unshift({ townId, timeTick: seconds(), camp: CAMP, name: player.role.roleName, round: 3, hurt: TOWN_HP });
  if (townId === ROYAL_CITY) later(player, HOLDS, () => end(player));
}
function end(player: Player): void {
  const rewards = (table: string): [number, number][] => column<[number, number][]>(table, 1, 'reward')!;
  const own = rewards('kuafufight_reward_personal_rank');
  const camp = rewards('kuafufight_reward_camp_rank');
  gain(player, [...own, ...camp]);
  const pairs = (list: [number, number][]): { ck: number; cv: number }[] => list.map(([ck, cv]) => ({ ck, cv }));
  player.push('KFHegemonyEndNty', { camp: CAMP, rank: 1, personalRewards: pairs(own), campRewards: pairs(camp) });
  Object.assign(events(player), event());
  entered(player);
}

const { die, revive } = resting(tellInfo, globals.kuafu_fight_revive_cost!);
const fight = (won: (player: Player, id: number) => void): FightHost => ({
  foes: () => [101, 102],
  prizes: () => WON,
  fought: (player, id, hasWon) => {
    if (hasWon) won(player, id);
    tell(player);
    if (hasWon) tellInfo(player);
    else {
      events(player).deaths++;
      die(player);
    }
  },
});
export const fights: Record<number, FightHost> = {
  [FightType_KuafuFight31]: fight(capture),
  [FightType_KuafuFight32]: fight((player) => void (events(player).score += BEATEN)),
};

export const handlers: Handlers = {
  KFHegemonyTownInfoReq: ({ townId }, player) => {
    const { guardId, records, towns } = events(player);
    const isHeld = towns.some((town) => town.townId === townId && town.camp && town.hp > 0);
    const { roleId, roleName: name, career } = player.role;
    const others = strangers(player)
      .slice(townId - 1, isHeld ? townId + 1 : 0)
      .map((one, i) => ({ roleId: one.id, name: one.name, career: one.career, hp: 100 * i }));
    return { roles: guardId === townId ? [{ roleId, name, career, hp: 100 }] : others, records: records.filter((one) => one.townId === townId) };
  },
  KFHegemonyLeaveTownReq: (_request, player) => {
    events(player).guardId = 0;
    tellInfo(player);
  },
  KFHegemonyReviveReq: (_request, player) => revive(player),
  AwardHegemonyScoreReq: (_request, player) => {
    takeScoreReward(player, 'kuafufight_score_reward', events(player));
    tell(player);
  },
  ViewKFHegemonyRankReq: (_request, player) => {
    const own = { roleId: player.role.roleId, name: player.role.roleName, score: events(player).score };
    const others = strangers(player).map(({ id: roleId, name }, i) => ({ roleId, name, score: 800 - 90 * i }));
    const ranks = [own, ...others].sort((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
    return { ranks, myRank: ranks.findIndex(({ roleId }) => roleId === own.roleId) + 1, myScore: own.score };
  },
  HegemonyLookBuffReq: (_request, player) => ({
    buff: [
      { ck: Buff_Death, cv: events(player).deaths },
      { ck: Buff_Town, cv: events(player).guardId ? 1 : 0 },
    ],
  }),
};
