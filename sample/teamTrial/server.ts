/*
 * Serves two team modes: the paths, which lean on the shared ladder, and the trail, whose fights
 * are hosted here. Opened chests and trail progress are kept per role; a new day resets the chests
 * and the trail's counters, and entering sends the state of both modes. A trail fight updates that
 * state in fought, pushes it and then calls partWays.
 */
import { HOUR } from '../../src/common/timeUnits';
import { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_FlyTrail, FightType_Liudaolunhui } from '../../src/ids/fightTypes';
import { hoursToday } from '../activity/server/calendar';
import { hasMoonCard } from '../card/server';
import { gain } from '../common/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { ladder } from '../team/server/ladder';
import { friends, helps, partWays } from '../team/server/teams';
import { strangers } from '../world/server';

type Pairs = readonly (readonly [itemId: number, count: number])[];
/** A new role has won the first two paths, enough to sweep all of them at once. */
const START = 8;
const BOSSES = 'feishengshilian_guanqia';
const BOSS_HP = 1_000_000;

const chests = perRole(() => ({ chestGuanqiaIds: [] as number[] }));
const paths = ladder(FightType_Liudaolunhui, 'liudaolunhui_guanqia', START, (player, progress) =>
  player.push('LiuDaoLunHuiNty', { ...progress, ...chests(player) }),
);

const trail = perRole(() => ({
  assisted: 0,
  hadEnterAct: false,
  bossHp: BOSS_HP,
  bossMaxHp: BOSS_HP,
  guanqiaId: 1,
  guanqiaIds: [] as number[],
  guanqiaIds2: [] as number[],
  remainCreateTeamCount: 2,
  remainTime: 3,
}));

/**
 * With guanqiaId 8 this gives 7. A guanqiaId of 0 turns into Infinity, which passes any comparison
 * with a needed number of paths.
 */
export const pathsWon = (player: Player): number => Math.max((paths.progress(player).guanqiaId || Infinity) - 1, 0);
export const dawned = (player: Player): void => {
  paths.dawned(player);
  chests.renew(player);
  // Only the counters start anew. The boss health, the current stage and the lists of stages carry
  // over to the next day.
  Object.assign(trail(player), { assisted: 0, remainCreateTeamCount: 2, remainTime: 3 });
};
export const entered = (player: Player): void => {
  player.push('LiuDaoLunHuiNty', { ...paths.progress(player), ...chests(player) });
  player.push('FeishengshilianInfoNty', trail(player));
  player.push('FeishengshilianActInfoNty', {
    activityInfos: [Activity_PlayFlyTrail, Activity_PlayFlyTrail2].map((activityId) => {
      const [startTime, endTime] = hoursToday(player, activityId);
      return { activityId, startTime, endTime };
    }),
  });
};

/** Each fight takes half of the boss, who keeps his wounds. */
const trailFights: FightHost = {
  foes: (_player, id) => [number(BOSSES, id, 'monster_id')],
  friends,
  // A helper gets the assist reward alone; the extra reward of the moon card goes only to a role
  // that fights for its own pass.
  prizes: (player, id) => {
    const forCard = hasMoonCard(player) ? column<Pairs>(BOSSES, id, 'display_month_reward') : [];
    return helps(player) ? column<Pairs>(BOSSES, id, 'display_assist_reward') : [...column<Pairs>(BOSSES, id, 'display_pass_reward'), ...forCard];
  },
  fought: (player, id, won) => {
    const mine = trail(player);
    // Helping costs no tries: it raises assisted, while remainTime and remainCreateTeamCount fall
    // only for the others.
    if (helps(player)) mine.assisted++;
    else {
      mine.remainTime--;
      mine.remainCreateTeamCount = Math.max(mine.remainCreateTeamCount - 1, 0);
    }
    // Two wins at the current stage take the health from 1,000,000 to 500,000 and then to 0. A
    // loss, or a win at another stage, leaves it as it is.
    if (won && id === mine.guanqiaId) mine.bossHp -= BOSS_HP / 2;
    if (!mine.guanqiaIds2.includes(id)) mine.guanqiaIds2.push(id);
    if (mine.bossHp <= 0) {
      mine.guanqiaIds.push(id);
      // The next boss starts at full health. Past the last row, Math.min keeps guanqiaId at the
      // highest stage there is.
      Object.assign(mine, { bossHp: BOSS_HP, guanqiaId: Math.min(id + 1, rowIds(BOSSES).at(-1)!) });
    }
    player.push('FeishengshilianInfoNty', mine);
    partWays(player, FightType_FlyTrail, id);
  },
};
export const fights = { [FightType_Liudaolunhui]: paths.fights, [FightType_FlyTrail]: trailFights };

export const handlers: Handlers = {
  LiuDaoLunHuiRecordReq: () => {
    const kill = (round: number, days: number) => ({
      names: strangers.slice(0, 3).map(({ name }) => name),
      round,
      time: seconds() - days * 24 * HOUR,
    });
    return { firstChallenge: kill(12, 3), fastestChallenge: kill(5, 1) };
  },
  LiuDaoLunHuiOpenChestReq: ({ guanqiaId }, player) => {
    // This is the stored array itself, so the push below is what marks the chest as opened.
    const { chestGuanqiaIds: opened } = chests(player);
    if (opened.includes(guanqiaId) || !paths.progress(player).guanqiaIds.includes(guanqiaId)) refuse('unmet');
    // The gold goes first: if this throws, the chest is not marked and no reward is given.
    changeAmount(player, AttrType_Gold, -globals.liudaolunhui_open_chest_cost_gold!);
    opened.push(guanqiaId);
    gain(player, [column('liudaolunhui_display_chest', 1, 'reward')]);
    player.push('LiuDaoLunHuiNty', { ...paths.progress(player), chestGuanqiaIds: opened });
  },
};
