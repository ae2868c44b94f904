/*
 * Plays the war of the camps for one role, against rivals whose scores are fixed. Each role has
 * its own record of score, deaths, towns and reports, which the two kinds of fights change and the
 * messages read. Taking the royal city sets a delayed end, which gives the prizes, puts a new
 * record in place and enters the event again. The ranks are worked out from the score on each
 * call, so whatever needs them must run before the record is renewed.
 */
import { closesAt, isOn } from '../activity/server/calendar';
import { Activity_KuafuFight } from '../../src/ids/activities';
import { FightType_KuafuFight31, FightType_KuafuFight32 } from '../../src/ids/fightTypes';
import { KuafuFightUtil } from '../../src/pvp/arena/hegemony/KuafuFightUtil';
import { asPairs, gain, summed, takeScoreReward } from '../common/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { strangers } from '../../sandbox/people';
import { resting } from '../../sandbox/rests';
import { type FightHost, type Handlers } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { COIN, globals, placePrize, rowIds } from '../../sandbox/server/tables';

/** The camp of every role: the people, whose towns have fallen. The event never ends before the role has held the royal city for some seconds. */
const CAMP = 1;
const ROYAL_CITY = 1;
const HOLDS = 15;
const TOWN_HP = 100_000;
const CAPTURED = 120;
const BEATEN = 20;
const WON = [[COIN, 2000]] as const;
/** Whether the role rides a chariot, among the common values of a role. */
const Info_Chariot = 5;
const Buff_Death = 2;
const Buff_Town = 58;

/**
 * Called for a new role and again at the end of each event, so it has to build its towns and
 * records anew each time.
 */
const event = () => ({
  score: 0,
  curAwardedId: 0,
  guardId: 0,
  deaths: 0,
  towns: rowIds('kuafufight_town_position').map((townId) => {
    // The towns of the role's own camp start at 0, as fallen, and all others at full strength.
    const camp = KuafuFightUtil.getCampIdByTownId(townId);
    return { townId, camp, hp: camp === CAMP ? 0 : TOWN_HP, maxHp: TOWN_HP };
  }),
  records: [] as { townId: number; timeTick: number; camp: number; name: string; round: number; hurt: number }[],
});
const events = perRole(event);

/**
 * A plain call tells a countdown of 0. The same function is handed to resting further down, so its
 * parameters have to suit both uses.
 */
function tellInfo(player: Player, reviveCountdown = 0): void {
  player.push('KFHegemonyInfoNty', {
    reviveCountdown,
    isOpen: isOn(player, Activity_KuafuFight),
    closeTime: closesAt(player, Activity_KuafuFight),
    guardId: events(player).guardId,
    camp: CAMP,
  });
}
/** The camps by their scores. */
function campsOf(player: Player): { ck: number; cv: number }[] {
  // The role's score lifts its camp from 300. One captured town makes 420, which passes the third
  // camp, and a second makes 540, which passes the other one too.
  const camps = [
    { ck: CAMP, cv: 300 + events(player).score },
    { ck: 2, cv: 450 },
    { ck: 3, cv: 360 },
  ];
  // Sorting changes the array in place, which is harmless as it was built in this call. The own
  // camp is listed first and so wins a tie.
  return camps.sort((a, b) => b.cv - a.cv);
}
function ranksOf(player: Player): { roleId: number; name: string; score: number; rank: number }[] {
  const own = { roleId: player.role.roleId, name: player.role.roleName, score: events(player).score };
  // The strangers score 800, 710, 620 and so on.
  const others = strangers(player).map(({ id: roleId, name }, i) => ({ roleId, name, score: 800 - 90 * i }));
  // The role is put first and the sort is stable, so it ranks above a stranger with the same
  // score.
  return [own, ...others].sort((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
}
/**
 * The role is always in its own list, so the search cannot come back empty.
 */
const ownRank = (player: Player): number => ranksOf(player).find(({ roleId }) => roleId === player.role.roleId)!.rank;
function tell(player: Player): void {
  const { towns, score, curAwardedId } = events(player);
  player.push('KFHegemonyTownInfoNty', { updates: towns });
  player.push('KFHegemonyScoreNty', { curAwardedId, score });
  player.push('KFHegemonyCampScoreNty', { ranks: campsOf(player) });
}
export const isDaily = true;
export function entered(player: Player): void {
  // A closed event is settled instead of shown. The end calls entered again with the score back at
  // 0, so hasClosed must be false by then, or the two would call each other without stopping.
  if (hasClosed(player, Activity_KuafuFight, events(player).score)) return end(player);
  tellInfo(player);
  tell(player);
}

function capture(player: Player, townId: number): void {
  const mine = events(player);
  mine.score += CAPTURED;
  mine.guardId = townId;
  // The town is changed in place. An unknown id changes a throwaway object instead, and no town.
  Object.assign(mine.towns.find((town) => town.townId === townId) ?? {}, { camp: CAMP, hp: TOWN_HP });
  // The newest report comes first.
  mine.records.unshift({ townId, timeTick: seconds(), camp: CAMP, name: player.role.roleName, round: 3, hurt: TOWN_HP });
  // Only the royal city brings the end, and after a delay; with any other town the event goes on.
  if (townId === ROYAL_CITY) later(player, HOLDS, () => end(player));
}
function end(player: Player): void {
  const shared = sharedPrizes(Activity_KuafuFight, 'kuafufight_score_reward', events(player));
  // Prizes for the role's rank and for its score are merged into one list, while the camp's prizes
  // stay apart, since the sheet shows the two separately.
  const own = summed([...placePrize('kuafufight_reward_personal_rank', ownRank(player)), ...shared]);
  const place = campsOf(player).findIndex(({ ck }) => ck === CAMP) + 1;
  const camp = placePrize('kuafufight_reward_camp_rank', place);
  gain(player, [...own, ...camp]);
  player.push('KFHegemonyEndNty', { camp: CAMP, rank: place, personalRewards: asPairs(own), campRewards: asPairs(camp) });
  player.push('CommonInfoNty', { kvs1: [{ ck: Info_Chariot, cv: 0 }] });
  // Writes the new values onto the same object, so that the role's record is renewed for every
  // later call. It comes after the prizes and places, which still need the old score.
  Object.assign(events(player), event());
  entered(player);
}

const { die, revive } = resting(tellInfo, globals.kuafu_fight_revive_cost!);
/**
 * Both kinds of fights differ only in what a victory does, so that part is passed in.
 */
const fight = (won: (player: Player, id: number) => void): FightHost => ({
  foes: () => [101, 102],
  prizes: () => WON,
  fought: (player, id, hasWon) => {
    // The victory is booked first, so that the messages after it carry the new score and towns.
    if (hasWon) won(player, id);
    tell(player);
    if (hasWon) tellInfo(player);
    else {
      // A defeat leaves the score alone and counts towards the death buff; die then takes over,
      // with tellInfo given to it through resting.
      events(player).deaths++;
      die(player);
    }
  },
});
/**
 * One kind of fight takes the town it was fought for; the other adds 20 points and leaves the
 * towns alone.
 */
export const fights: Record<number, FightHost> = {
  [FightType_KuafuFight31]: fight(capture),
  [FightType_KuafuFight32]: fight((player) => void (events(player).score += BEATEN)),
};

export const handlers: Handlers = {
  KFHegemonyTownInfoReq: ({ townId }, player) => {
    const { guardId, records, towns } = events(player);
    // A town has defenders only while it belongs to some camp and has strength left.
    const isHeld = towns.some((town) => town.townId === townId && town.camp && town.hp > 0);
    const { roleId, roleName: name, career } = player.role;
    // A held town shows two strangers, from the position before its number: town 3 takes positions
    // 2 and 3, with 0 and 100 as their hp. For a town not held the slice ends at 0 and is empty.
    const others = strangers(player)
      .slice(townId - 1, isHeld ? townId + 1 : 0)
      .map((one, i) => ({ roleId: one.id, name: one.name, career: one.career, hp: 100 * i }));
    // While the role guards this town it is shown alone, in place of the strangers.
    return { roles: guardId === townId ? [{ roleId, name, career, hp: 100 }] : others, records: records.filter((one) => one.townId === townId) };
  },
  KFHegemonyLeaveTownReq: (_request, player) => {
    // Zero stands for guarding no town. The town itself stays with the camp.
    events(player).guardId = 0;
    tellInfo(player);
  },
  KFHegemonyReviveReq: (_request, player) => revive(player),
  AwardHegemonyScoreReq: (_request, player) => {
    // The record itself is passed, not a copy, and the client is told afterwards, so changes made
    // to it show in the message.
    takeScoreReward(player, 'kuafufight_score_reward', events(player));
    tell(player);
  },
  ViewKFHegemonyRankReq: (_request, player) => ({ ranks: ranksOf(player), myRank: ownRank(player), myScore: events(player).score }),
  // The first value counts the role's defeats, and the second is 1 as long as it guards a town.
  HegemonyLookBuffReq: (_request, player) => ({
    buff: [
      { ck: Buff_Death, cv: events(player).deaths },
      { ck: Buff_Town, cv: events(player).guardId ? 1 : 0 },
    ],
  }),
};
