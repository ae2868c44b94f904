/*
 * Runs the fights that players ask for and hands out what they bring. `challenge` is the main
 * path: it checks the stage, has `fight` compute a record, takes the prizes from the feature that
 * hosts this type of fight or from the defaults here, sends record and gains to the client and
 * then moves the main line on. `fight` gathers the role, its companions and the `foes` for the
 * client's simulator, for which `computer` must first register tables and skill sources.
 * `mainLine` holds each role's progress, and the handlers read and change that same object.
 */
import type { BattleRecorder_Actor, BattleRecorder_Result } from '../../../src/battle/battleRecord';
import { GuanqiaUtil } from '../../../src/battle/GuanqiaUtil';
import { MonsterUtil } from '../../../src/battle/MonsterUtil';
import { BattleSimulator } from '../../../src/battle/sim/BattleSimulator';
import type { BaseAttrs, SimActorData } from '../../../src/battle/sim/SimActorData';
import { SkillOwner_Monster, SkillOwner_Role } from '../../../src/battle/skillOwners';
import { regSkillSources } from '../../../src/battle/skillSources';
import { RecordKind, SimKind } from '../../../src/battle/unitKinds';
import { CalcEval } from '../../../src/common/CalcEval';
import { IntfcProxy } from '../../../src/engine/IntfcProxy';
import { sameId } from '../../../src/engine/ids';
import { Activity_KuafuKFBZ, Activity_KuafuTTBZ, Activity_KuafuTXDY, Activity_GuildElite } from '../../../src/ids/activities';
import { AuxType_faxiang, AuxType_pet, AuxType_tianxian, AuxType_xiantong, AuxType_xingjun, AuxType_yijieshenmo } from '../../../src/ids/auxTypes';
import { FightType_BattleChat, FightType_Guanqia, FightType_GuildElite, FightType_TTBZ50, FightType_TXDYWatch } from '../../../src/ids/fightTypes';
import { Item_Exp, Item_GoldBind } from '../../../src/ids/moneyItems';
import { COMBAT_ATTRS } from '../../../src/role/combatAttrs';
import { TaskType_Stage } from '../../../src/task/main/taskTypes';
import { linesWorn } from '../../aux1/server/lines';
import { companionsInFight } from '../../aux2/server';
import { addBeast, addExtras } from './extras';
import { pushBattle } from './messages';
import { entrants, rivalsOf } from '../../cup/server/games';
import { askForHelp } from '../../chat/server';
import { gain, type Gains, give, summed } from '../../common/server';
import { practiseFight } from '../../lilian/server';
import { afterFight, isBossFight, OGRE, ogreLevel } from '../../mapBoss/server/events';
import { stepMapTask } from '../../guild/server/guild';
import { dropPiece } from '../../equipment/server/equip';
import { attrsOf } from '../../role/server/role';
import { fightHostOf, type Handlers, type Opponent, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { COIN, column, globals, number, rowIds, tables } from '../../../sandbox/server/tables';
import { sealShown } from '../../shenyin/server';
import { skillsOf } from '../../role/server/skill';
import { skinsWorn } from '../../role/server/skin';
import { beastInFight } from '../../syzygy/server';
import { talismanSkills } from '../../talisman/server';
import { progress } from '../../mainTask/server';

const GUILD_MAP = 1101;
const TICKET = 1001;
/** The table row of the monsters on maps, and wherever else no stage is named. */
const MAP_MONSTERS = 3;
const WON = [
  [COIN, 2000],
  [Item_Exp, 3000],
  [TICKET, 1],
] as const;
/** A stage also drops a piece of equipment. */
const STAGE_WON = [...WON, [Item_GoldBind, 20]] as const;
const SWEPT = [
  [COIN, 2000],
  [TICKET, 2],
] as const;
const FOR_HELP = [[COIN, 1000]] as const;
/** Waves that a new role has behind it, so that it meets the first boss within its first minute. */
const HEAD_START = 3;

/**
 * `curGuanqia` is the stage to fight next, `guajiCnt` the waves counted since the last attempt at
 * a stage, and `rewardGuanqias` the last stages of finished chapters whose reward still waits.
 */
const mainLine = perRole(() => ({
  curGuanqia: 1,
  allPass: false,
  guajiCnt: HEAD_START,
  rewardGuanqias: [] as number[],
  seekHelpCnt: 0,
  assistCnt: 0,
}));

/** Fights are computed by the client's own code; only its rules for monsters' skills are the server's. */
function computer(): BattleSimulator {
  if (!IntfcProxy.getCnfMgr()) IntfcProxy.regCnfMgr(tables);
  // Puts the level into the text of a formula and evaluates it: `100+5*LV` becomes `100+5*3` at
  // level 3, which is 115. A skill without the column counts as 0.
  const formula = (table: string, id: number, name: string, lv: number): number =>
    CalcEval.complexEval((column<string>(table, id, name) ?? '0').replace('LV', String(lv)));
  const skills = (table: string) => ({
    targets: (id: number): number => number(table, id, 'target'),
    // A fixed rate wins; the formula is evaluated where that is 0.
    dmgRate: (id: number, lv: number): number => number(table, id, 'dmg_rate') || formula(table, id, 'dmg_rate_formula', lv),
    dmgAdd: (id: number, lv: number): number => formula(table, id, 'dmg_add_formula', lv),
  });
  regSkillSources({
    [SkillOwner_Role]: skills('skillnew'),
    [SkillOwner_Monster]: skills('monster_actskill'),
    [AuxType_pet]: skills('pet_actskill'),
    [AuxType_tianxian]: skills('tianxian_actskill'),
    [AuxType_xiantong]: skills('xiantong_actskill'),
    [AuxType_xingjun]: skills('xingjun_actskill'),
    [AuxType_yijieshenmo]: skills('yijieshenmo_actskill'),
    [AuxType_faxiang]: {
      ...skills('faxiang_actskill'),
      activeRow: (id) => tables.getConfig('faxiang_actskill')?.[id],
      getBaseHp: (typeId) => number('faxiang', typeId, 'hp'),
    },
  });
  return BattleSimulator.ins();
}

function fight(player: Player, fightType: number, param1: number): BattleRecorder_Result {
  const simulator = computer();
  const { roleName: name, career: protoId, lv } = player.role;
  const attrs = attrsOf(player);
  // The simulator wants attributes by word, while the role has them by number. One that the role
  // lacks becomes 0.
  const base_val_data = Object.fromEntries(COMBAT_ATTRS.map(([attrType, word]) => [word, attrs[attrType] ?? 0])) as BaseAttrs;
  // Where both have the same key, the value from `skinsWorn` stays, as it is spread last.
  const skin_data = { ...linesWorn(player), ...skinsWorn(player) };
  const who = { id: 1, type: SimKind.Player, protoId, name, lv, skin_data, shenyinId: sealShown(player) };
  const role: SimActorData = { ...who, group: 1, position: 1, base_val_data, skill_list: skillsOf(player) };
  const friends = fightHostOf(fightType)?.friends?.(player) ?? [];
  const against = foes(player, fightType, param1);
  // A duel sets the role alone against the first foe, both with the same hit points, attack and
  // defence from `lasting`. It returns before companions, talismans and the beast come in.
  if (duels.has(fightType)) return simulator.simulateBattle(fightType, param1, [lasting(role)], [lasting(against[0]!)]);
  const record = simulator.simulateBattle(fightType, param1, [role, ...companionsInFight(player), ...friends], against);
  // These two work on the finished record, so they must follow the simulation.
  addExtras(record, talismanSkills(player));
  addBeast(record, beastInFight(player));
  return record;
}
/** A fighter with more health, so that the fight lasts and viewers have time to talk. */
const lasting = (actor: SimActorData): SimActorData => ({ ...actor, base_val_data: { ...actor.base_val_data, hp: 20_000, atk: 2000, defense: 0 } });
function foes(player: Player, fightType: number, param1: number): SimActorData[] {
  const { lv } = player.role;
  // Bosses come first, then the foes named by the hosting feature, then those of the map. `ofMap`
  // is a function so that map monsters are generated just when the feature names none.
  if (isBossFight(fightType)) return [monster(OGRE, 2, ogreLevel(player, fightType))];
  const ofMap = (): number[] =>
    fightType === FightType_Guanqia ? GuanqiaUtil.ins().genTuituMonsterList(param1) : GuanqiaUtil.ins().genMonsterList(MAP_MONSTERS);
  const monsterIds = fightHostOf(fightType)?.foes(player, param1) ?? ofMap();
  // The role has id 1, so foes count from 2: the first gets id 2, which makes it the leader in
  // `monster`, and position 1.
  return monsterIds.map((id, i) => monster(id, i + 2, lv));
}
/** A monster as strong as befits the role's level. The leader uses a skill of each kind of attack in turn. */
function monster(protoId: number, id: number, lv: number): SimActorData {
  const skill_list = id === 2 ? rowIds('monster_actskill').map((skill_id) => ({ skill_id, skill_lv: 1 })) : [];
  const base_val_data = MonsterUtil.ins().genBaseAttrs(protoId, [lv], lv);
  return { id, type: SimKind.Monster, group: 2, position: id - 1, protoId, name: '', lv, base_val_data, skill_list };
}

/** Battles that are asked for by the number of their event. */
const storedAs: Readonly<Record<number, number>> = {
  [Activity_GuildElite]: FightType_GuildElite,
  [Activity_KuafuTXDY]: FightType_TXDYWatch,
  [100 * Activity_KuafuTXDY]: FightType_TXDYWatch, // as it happens
  [Activity_KuafuTTBZ]: FightType_TTBZ50,
  [Activity_KuafuKFBZ]: FightType_BattleChat,
  [100 * Activity_KuafuKFBZ + 1]: FightType_BattleChat, // as it happens
};
/** Matches of a cup: one against one, and the player only watches. */
const duels: ReadonlySet<number> = new Set([FightType_TXDYWatch, FightType_TTBZ50, FightType_BattleChat]);
/** The map of the stage that comes next. */
export const stageMapOf = (player: Player): number => number('guanqia', mainLine(player).curGuanqia, 'map_id');
/** Stages of the main line that are won. */
export const stagesWon = (player: Player): number => mainLine(player).curGuanqia - Number(!mainLine(player).allPass);
const chapterOf = (stageId: number): number => number('guanqia', stageId, 'guanqia1');
function passStage(player: Player, stageId: number): void {
  const line = mainLine(player);
  const last = rowIds('guanqia').at(-1)!;
  // After the last stage `curGuanqia` stays where it is and `allPass` tells the difference. With
  // 12 stages, `stagesWon` gives 11 while the twelfth is open and 12 once it is won.
  Object.assign(line, { allPass: stageId === last, curGuanqia: Math.min(stageId + 1, last) });
  // The test for the last stage comes first, because there is no stage after it whose chapter
  // could be read.
  if (stageId === last || chapterOf(stageId) !== chapterOf(stageId + 1)) line.rewardGuanqias.push(stageId);
  player.push('DungeonInfoNty', line);
  progress(player, TaskType_Stage, stageId);
}

export const entered = (player: Player): void => player.push('DungeonInfoNty', mainLine(player));

function showAs(actor: BattleRecorder_Actor, { name, career: protoId = 1, skins = [] }: Opponent): void {
  const skin_data = Object.fromEntries(skins.map(({ ck = 0, cv = 0 }) => [ck, cv]));
  Object.assign(actor, { type: RecordKind.Player, name, protoId, skin_data });
}

/** The fight that each role has led last: its team sees the same one. */
const ledLast = new WeakMap<Player, BattleRecorder_Result>();
/** Fights, gives what it brings, and tells the client all of it. `leader`: whose last fight it is that the player takes part in. */
export function challenge(player: Player, fightType: number, param1: number, leader = player): void {
  const line = mainLine(player);
  const isStage = fightType === FightType_Guanqia;
  // Just the next stage may be fought, and none once all are passed. The refusal comes before the
  // waves are reset, so a wrong request costs nothing.
  if (isStage && (line.allPass || param1 !== line.curGuanqia)) refuse('unmet');
  if (isStage) line.guajiCnt = 0;
  // A team member gets the very record of the leader, so both see the same fight. If the leader
  // has none yet, the member's own fight is computed.
  const record = (leader !== player && ledLast.get(leader)) || fight(player, fightType, param1);
  ledLast.set(player, record);
  const won = record.win_grp === 1;
  const host = fightHostOf(fightType);
  // A host may name one opponent, several or none; wrapping and flattening makes a list in all
  // three cases. The first person is shown as the first unit of the other side, and so on, so
  // there must be a unit for each.
  [host?.opponent?.(player, param1) ?? []].flat().forEach((person, i) => showAs(record.battle_objs_grp_b[i]!, person));
  // A boss fight pays its prizes even when lost. Another loss brings the host's consolation or
  // nothing, and then `gains` is null.
  const brings = won || isBossFight(fightType) ? (host?.prizes(player, param1) ?? (isStage ? STAGE_WON : WON)) : host?.consolation?.(player, param1);
  const gains: Gains | null = brings ? give(player, brings) : null;
  if (gains && host?.extras) gains.extraKvs = host.extras(player, param1, won);
  if (isStage && gains) gains.equiplist = [dropPiece(player, param1)];
  // The record goes out before the main line moves on, so the client is sent the fight ahead of
  // the news of the next stage.
  pushBattle(player, record, gains, leader);
  if (isStage && gains) passStage(player, param1);
  host?.fought(player, param1, won);
  if (won) practiseFight(player, fightType);
  afterFight(player, fightType, won);
}

export const handlers: Handlers = {
  DungeonChallengeReq: ({ fightType, param1 }, player) => {
    challenge(player, fightType, param1);
    return { fightType };
  },
  DungeonCleanoutReq: ({ fightType, param1, costType }, player) => {
    const prizes = summed(fightHostOf(fightType)?.swept?.(player, param1, costType) ?? SWEPT);
    practiseFight(player, fightType);
    return { fightType, winAwardTips: give(player, prizes) };
  },
  BuyDungeonChallengeReq: ({ fightType }, player) => ({ fightType, ...(fightHostOf(fightType)?.bought?.(player) ?? refuse('unmet')) }),
  /** Claims the reward of a finished chapter, or what else a feature keeps for the player. */
  DungeonAwardReq: ({ fightType, param1 }, player) => {
    const claimed = fightHostOf(fightType)?.claimed;
    // A feature with claims of its own answers for its whole type of fight; just without one does
    // the request mean a chapter.
    if (claimed) return gain(player, claimed(player, param1));
    const { rewardGuanqias: waiting } = mainLine(player);
    if (fightType !== FightType_Guanqia || !waiting.includes(param1)) refuse('unmet');
    // `waiting` is the role's own list, so cutting the entry makes a second claim fail the check
    // above.
    waiting.splice(waiting.indexOf(param1), 1);
    give(player, [column<[number, number]>('guanqia', param1, 'fall_item')!]);
  },
  DungeonSeekHelpReq: ({ channelType }, player) => {
    const line = mainLine(player);
    if (line.seekHelpCnt >= globals.guanqia_seek_help_cnt) refuse('unmet');
    line.seekHelpCnt++;
    player.push('DungeonInfoNty', line);
    askForHelp(player, channelType, column('guanqia', line.curGuanqia, 'title'));
  },
  /** Helping others exists by name only. */
  DungeonAssistReq: ({ roleId }, player) => {
    const line = mainLine(player);
    if (sameId(roleId, player.role.roleId) || line.assistCnt >= globals.guanqia_assist_cnt) refuse('unmet');
    line.assistCnt++;
    player.push('DungeonInfoNty', line);
    gain(player, FOR_HELP);
  },
  /** Nobody keeps reports here: a fight that is to be seen again is fought again. */
  ViewBattleReq: ({ fightType, reportId }, player) => {
    // The fight is computed with the watching role and then relabelled: for a duel the first rival
    // takes over the unit of group A, the second that of group B. Report 810 stands for match 81,
    // as the last digit is dropped.
    const record = fight(player, storedAs[fightType] ?? fightType, 0);
    const rivals = duels.has(record.fight_type) ? rivalsOf(entrants(player), Math.floor(reportId / 10)) : [];
    rivals.forEach((one, i) => showAs((i ? record.battle_objs_grp_b : record.battle_objs_grp_a)[0]!, one));
    pushBattle(player, record, null);
  },
  GetMonsterAwardReq: ({ sceneId }, player) => {
    const line = mainLine(player);
    if (sceneId === GUILD_MAP) stepMapTask(player, 2);
    else if (sceneId > 0) line.guajiCnt = Math.min(line.guajiCnt + 1, number('guaji_tuitu_base', stageMapOf(player), 'bo'));
    return {
      winAwardTips: give(player, [
        [COIN, 200],
        [Item_Exp, 300],
      ]),
    };
  },
};
