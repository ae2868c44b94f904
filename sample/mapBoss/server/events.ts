import { isOn } from '../../activity/server/calendar';
import { Activity_KuafuBoss, Activity_PlayActivity30004 } from '../../../src/ids/activities';
import { AoiState_Dead, AoiState_Normal } from '../../../src/ids/aoiStates';
import { FightType_GuildBoss, FightType_JindiBoss46, FightType_KuafuBoss, FightType_LingjieBoss } from '../../../src/ids/fightTypes';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { guildOf } from '../../guild/server/guilds';
import { endGuildBoss } from '../../guildBoss/server';
import { tellBoss, tellOwn } from './mapBoss';
import { changeAmount } from '../../role/server/role';
import type { Handlers } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { eventEnd, makeRoleId, seconds } from '../../../sandbox/server/state';
import { globals } from '../../../sandbox/server/tables';

/** These bosses can be challenged at any time. Whoever loses lies down for a while: seconds from the start of the fight, which takes a part of them. */
const REST = 60;
export const OGRE = 202;
const BOSS_FIGHTS: readonly number[] = [FightType_KuafuBoss, FightType_GuildBoss, FightType_LingjieBoss, FightType_JindiBoss46];
export const isBossFight = (fightType: number): boolean => BOSS_FIGHTS.includes(fightType);
const MAX_HP = 1_000_000;
const BLOW = 40_000;
const bosses = perRole(() => ({ hp: MAX_HP, hurt: 0, rests: undefined as NodeJS.Timeout | undefined }));

const others = [
  { name: '苏沐雪', guildName: '凌霄阁', id: makeRoleId(1, 9002), hurt: 130_000 },
  { name: '一剑霜寒', guildName: '听雪楼', id: makeRoleId(2, 9003), hurt: 70_000 },
];
function tellBosses(player: Player, reviveCountdown = 0): void {
  const bossAppearTime = seconds() - 1;
  const closeTime = eventEnd();
  player.push('KFBossInfoNty', { isOpen: isOn(player, Activity_KuafuBoss), bossLv: 1, bossAppearTime, closeTime, reviveCountdown });
  player.push('GuildBossInfoNty', { isOpen: isOn(player, Activity_PlayActivity30004), bossLv: 1, closeTime, reviveCountdown });
  tellOwn(player, reviveCountdown);
}
interface Fighter {
  rank: number;
  name: string;
  guildName: string;
  id: number;
  roleId: number;
  guildId: number;
  hurt: number;
}
/** The ranking of who has hurt the bosses most. */
export function ranksOf(player: Player): Fighter[] {
  const { roleId: id, roleName: name } = player.role;
  const own = { name, guildName: guildOf(player)?.name ?? '青云宗', id, hurt: bosses(player).hurt };
  return [own, ...others].sort((a, b) => b.hurt - a.hurt).map((one, i) => ({ ...one, rank: i + 1, roleId: one.id, guildId: one.id }));
}
function tellFight(player: Player): void {
  const { hp } = bosses(player);
  const ranks = ranksOf(player);
  player.push('KFBossHpNty', { hp, maxHp: MAX_HP, shieldHp: hp / 5, maxShieldHp: MAX_HP / 5 });
  player.push('GuildBossHpNty', { hp, maxHp: MAX_HP });
  player.push('KFBossPersonalRankNty', { ranks });
  player.push('KFBossGuildRankNty', { ranks });
  player.push('GuildBossPersonalRankNty', { ranks });
  player.push('GuildBossGuildRankNty', { ranks });
  tellBoss(player, { hp, maxHp: MAX_HP }, ranks);
}
export const isDaily = true;
export const entered = (player: Player): void => {
  tellBosses(player);
  tellFight(player);
};

/** The boss has lost some hit points, and the role is dead if it lost. */
export function afterFight(player: Player, fightType: number, won: boolean): void {
  if (!isBossFight(fightType)) return;
  const fight = bosses(player);
  clearTimeout(fight.rests);
  fight.hurt += BLOW;
  fight.hp = fight.hp > BLOW ? fight.hp - BLOW : MAX_HP;
  tellFight(player);
  if (fightType === FightType_GuildBoss) endGuildBoss(player);
  if (won) return tellBosses(player);
  tellBosses(player, REST);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Dead });
  fight.rests = setTimeout(() => wake(player), REST * 1000);
  fight.rests.unref();
}
function wake(player: Player): void {
  clearTimeout(bosses(player).rests);
  if (!player.state.players.has(player)) return;
  tellBosses(player);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Normal });
}

const revive =
  (price: number) =>
  (_request: unknown, player: Player): void => {
    changeAmount(player, AttrType_Gold, -price);
    wake(player);
  };
export const handlers: Handlers = {
  ViewKFBossPersonalRankReq: (_request, player) => tellFight(player),
  ViewKFBossGuildRankReq: (_request, player) => tellFight(player),
  ViewLingjieBossRankReq: ({ bossId }, player) => ({ bossId, ranks: ranksOf(player) }),
  KFBossReviveReq: revive(globals.kuafu_boss_revive_cost),
  GuildBossReviveReq: revive(globals.guild_boss_revive_cost),
  LingjieBossReviveReq: revive(globals.lingjie_boss_revive_cost),
  JindiBossReviveReq: revive(globals.jindi_boss_revive_cost),
};
