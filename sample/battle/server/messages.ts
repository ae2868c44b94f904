import { POS_INTERVAR, reaction_2_hit_state } from '../../../src/battle/assembly';
import * as Rec from '../../../src/battle/battleRecord';
import { gameObjType2RecorderActorType, RecordKind, ServerKind } from '../../../src/battle/unitKinds';
import type { Messages } from '../../../src/ids/messages';
import type { Gains } from '../../common/server';
import type { Fields, Player } from '../../../sandbox/server/Player';

type Hurt = Fields<Messages['BattleHurt']>;
const kinds = Object.values(ServerKind).filter((kind) => typeof kind === 'number');
const serverKind = (kind: RecordKind): ServerKind => kinds.find((one) => gameObjType2RecorderActorType(one) === kind)!;
const reactions = [1, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19];

/** From this number on, units on the player's side belong to somebody else. */
export const FRIENDS = 500;

/** A computed fight on its way to the client, as a server sends it. `leader`: whose fight it is, for a member of his team. */
export function pushBattle(player: Player, record: Rec.BattleRecorder_Result, winAwardTips: Gains | null, leader = player): void {
  const units = [...record.battle_objs_grp_a, ...record.battle_objs_grp_b];
  const hp = new Map(units.map((unit) => [unit.id, unit.hp]));
  const ownerOf = ({ id, group, name }: Rec.BattleRecorder_Actor): number => {
    if (group !== 1) return 0;
    if (id < FRIENDS) return leader.role.roleId;
    return player !== leader && name === player.role.roleName ? player.role.roleId : 0;
  };
  const soldier = (unit: Rec.BattleRecorder_Actor): Fields<Messages['BattleSoldier']> => ({
    instId: unit.id,
    ownerId: ownerOf(unit),
    type: serverKind(unit.type),
    lv: unit.lv,
    pos: unit.position + (unit.group === 1 ? 0 : POS_INTERVAR),
    soldierProp: { hpLmt: unit.maxHp, hp: unit.hp },
    cfgId: unit.protoId,
    name: unit.name,
    shenyinId: unit.shenyinId,
    zhuanZhi2ActSkills: unit.zhuanZhi2ActSkills,
    skins: Object.entries(unit.skin_data).map(([ck, cv]) => ({ ck: Number(ck), cv })),
    summonerInstId: unit.summonInstId,
  });
  const enter = (actors: Rec.BattleRecorder_Actor[]): Fields<Messages['BattleSoldier']>[] => {
    for (const actor of actors) hp.set(actor.id, actor.hp);
    return actors.map(soldier);
  };
  const hurt = ({ def_id, hit_status, def_attr_change: [change] }: Rec.BattleRecorder_DefData): Hurt => {
    const lost = -(change?.delta_value ?? 0);
    const curHp = Math.max(0, (hp.get(def_id) ?? 0) - lost);
    hp.set(def_id, curHp);
    return { instId: def_id, reaction: reactions.find((code) => reaction_2_hit_state(code) === hit_status), curHp, hp: lost };
  };

  const suppressor = Number(record.battle_objs_grp_a.some(({ type }) => type === RecordKind.Xingjun));
  player.push('BattleStartNty', { initData: { fightType: record.fight_type, param1: record.param1, soldierList: units.map(soldier), suppressor } });
  const starts = record.battle_start_skill_act_list.map((action) => ({ attackerInstId: action.att_id, buffList: action.buff_list }));
  player.push('BattleStartSkillNty', { actionMsg: starts });
  for (const round of record.battle_round_list) {
    player.push('BattleNewRoundNty', { curWave: round.cur_wave, hetiInstId1: round.hetiInstId1 });
    for (const action of round.battle_action_list)
      player.push('BattleActionNty', { kind: action.type, attackerInstId: action.att_id, ...details(action) });
    player.push('BattleEndRoundNty', { buffList: round.end_round_action?.buff_list });
  }
  player.push('BattleEndNty', { winId: record.win_grp, winAwardTips });

  function details(action: Rec.BattleRecorder_Action): Fields<Messages['BattleActionNty']> {
    if (action.type === Rec.ActionKind.Attack)
      return { skillId: action.skill_id, skillLv: action.skill_level, hurtList: action.def_list.map(hurt), buffList: action.buff_list };
    if ('actors' in action) return { msgs: enter(action.actors) };
    return {};
  }
}
