/*
 * Keeps each role's companions by line and answers the requests that change them. `lines` holds
 * one state per role and line: the owned instances, the line-up, pills and presses. A handler
 * finds it through `lineOf` or `instanceOf`, which refuse what is unknown or not owned, takes the
 * price, changes the instance and as a rule ends in `pushInstance`, which tells the client and has
 * power and rankings follow. `companionsInFight` turns the same state into fighters, and
 * `companionsPower` adds up what it is worth.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { auxType2Str } from '../../src/growth/aux1/auxTypes';
import { AttrType_Coin } from '../../src/ids/attrTypes';
import * as Aux from '../../src/ids/auxTypes';
import type { Messages } from '../../src/ids/messages';
import type { SimActorData } from '../../src/battle/sim/SimActorData';
import { SimKind } from '../../src/battle/unitKinds';
import { countOf, take } from '../common/server';
import { raisePartnerSkill } from '../partner/server';
import { raiseFaxiang } from '../faxiang/server';
import { companionPower } from '../../sandbox/companionPower';
import { pay } from '../../sandbox/growth';
import { tellRaces } from '../kaifuRank/server';
import { tellXiantongs } from '../kaifuThemes/server';
import { changeAmount, powerChanged } from '../role/server/role';
import { makeShenbing, raiseXingjun } from '../xingjun/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

export type Instance = Fields<Messages['Aux2Instance']> & { typeId: number };
/** The companions that the sandbox knows, and what they are in a fight. */
const LINES = new Map<number, SimKind>([
  [Aux.AuxType_pet, SimKind.Pet],
  [Aux.AuxType_partner, SimKind.Partner],
  [Aux.AuxType_tianxian, SimKind.Tianxian],
  [Aux.AuxType_xingjun, SimKind.Xingjun],
  [Aux.AuxType_yijieshenmo, SimKind.Shenmo],
  [Aux.AuxType_faxiang, SimKind.Faxiang],
  [Aux.AuxType_xiantong, SimKind.Xiantong],
]);
/** The places in a line-up; faxiang have slots instead. */
const PLACES = 4;
/**
 * Lines not named here get `PLACES`. Being named matters twice: `companionsInFight` sends every
 * place of these lines into the fight but just the first of the others, so an entry added here
 * also changes who fights.
 */
const places: Readonly<Record<number, number>> = { [Aux.AuxType_faxiang]: 5, [Aux.AuxType_partner]: 2 };
/** One press in so many counts double. */
const CRIT_EVERY = 5;
const FIRST_ACTOR = 100;
const BESIDE_THE_ROLE = 2;

const line = (places: number) => ({
  instances: new Map<number, Instance>(),
  battles: Array.from({ length: places }, () => 0),
  pillCount: 0,
  pillCount2: 0,
  presses: 0,
});
const lines = perRole(() => new Map(Array.from(LINES.keys(), (auxType) => [auxType, line(places[auxType] ?? PLACES)])));
const lineOf = (player: Player, auxType: number): ReturnType<typeof line> => lines(player).get(auxType) ?? refuse('unmet');
/** A companion that the role owns; others are refused. */
export const instanceOf = (player: Player, auxType: number, typeId: number): Instance =>
  lineOf(player, auxType).instances.get(typeId) ?? refuse('unmet');

export const companionsOf = (player: Player, auxType: number): Instance[] => [...lineOf(player, auxType).instances.values()];

export function pushInstance(player: Player, auxType: number, info: Instance): void {
  player.push('Aux2InstanceInfoNty', { auxType, info });
  powerChanged(player);
  tellRaces(player);
  if (auxType === Aux.AuxType_xiantong) tellXiantongs(player);
}
const rowOf = (table: string, type: number, lv: number): number =>
  rowIds(table).find((id) => number(table, id, 'type') === type && number(table, id, 'lv') === lv) ?? refuse('unmet');

type Kind = readonly [table: string, value: 'lv' | 'star' | 'stage' | 'skillUpStar', exp?: 'exp' | 'starExp' | 'stageExp'];
/** What each `type` of an upgrade raises; 0 are lines whose members share one table of levels, 1 to 3 those of the faxiang. */
const kinds: Readonly<Record<number, Kind>> = {
  0: ['upgrade', 'lv', 'exp'],
  1: ['upgrade', 'skillUpStar'],
  2: ['upstar', 'lv', 'exp'],
  3: ['upstage', 'stage', 'stageExp'],
  4: ['upgrade', 'lv', 'exp'],
  5: ['upstar', 'star', 'starExp'],
  6: ['upstage', 'stage', 'stageExp'],
};
/** One press on an upgrade; returns whether a new level was reached. */
type Raise = (player: Player, info: Instance, type: number, costType: number, times: number) => boolean;
/** Lines with rules of their own, for these kinds of upgrade. */
const own: Readonly<Record<number, Readonly<Record<number, Raise>>>> = {
  [Aux.AuxType_faxiang]: { 1: raiseFaxiang, 2: raiseFaxiang, 3: raiseFaxiang },
  [Aux.AuxType_xingjun]: { 5: raiseXingjun, 6: raiseXingjun },
};
/** Limited items count like the others and go first. Returns how many went. */
function payLimited(player: Player, itemId: number | undefined, cost: number): number {
  // With a cost of 5 and 3 limited items in the bag, 3 are taken and returned, and `raise` charges
  // the other 2 in the ordinary way. A line without such an item has no id and pays nothing here.
  const count = itemId ? Math.min(countOf(player, itemId), cost) : 0;
  if (count) take(player, itemId!, count);
  return count;
}
/** Exp, or a whole step where the row has none. */
function raise(player: Player, auxType: number, info: Instance, type: number, costType: number, times: number): boolean {
  const [line, value, expKey = 'exp'] = kinds[type] ?? refuse('unmet');
  const stem = auxType2Str(auxType);
  const table = `${stem}_${line}`;
  // Kind 0 uses the level itself as the row id, because one table serves the whole line; the other
  // kinds look for the companion's own row at its present value, with 0 for a value not yet set.
  const row = type ? rowOf(table, info.typeId, info[value] ?? 0) : (info.lv ?? 1);
  // A row without a cost marks the end of the table. The check stands before the first payment, so
  // a companion at the top loses nothing.
  const cost = number(table, row, 'item_cost') || refuse('top');
  const limited = line === 'upgrade' ? payLimited(player, globals[`${stem}_limit_upgrade_limit_item_id`], cost) : 0;
  const itemId = globals[`${stem}_${line}_item_id`] ?? number(stem, info.typeId, 'act_item_id');
  if (cost > limited) pay(player, itemId, cost - limited, costType);
  const coin = number(table, row, 'coin_cost');
  if (coin) changeAmount(player, AttrType_Coin, -coin);
  const ownCost = number(table, row, 'item_cost2');
  if (ownCost) take(player, number(stem, info.typeId, 'act_item_id'), ownCost);
  const need = number(table, row, 'exp');
  const exp = (info[expKey] ?? 0) + times * UPGRADE_EXP;
  // A press gains one level at most. With 50 needed and 60 reached, the level rises and 10 stay;
  // with 40 reached, 40 stay. Where the row needs 0, each press rises and the exp is reset to 0.
  const risen = exp >= need;
  info[value] = (info[value] ?? 0) + Number(risen);
  info[expKey] = need ? exp - (risen ? need : 0) : 0;
  return risen;
}

/** The companions that fight beside the role. */
export const companionsInFight = (player: Player): SimActorData[] =>
  [...lines(player)]
    .flatMap(([auxType, { instances, battles }]) => {
      const inFight = auxType in places ? battles : battles.slice(0, 1); // the others stand by
      // Empty places and ids that are not owned drop out, yet `slot` still counts them: a partner
      // line-up of 0 and an owned 7 gives one fighter, with slot 1. Positions are numbered
      // afterwards over all lines, from 2 upwards, so they have no gaps.
      return inFight.flatMap((typeId, slot) => {
        const info = instances.get(typeId);
        return info ? [fighter(auxType, info, slot)] : [];
      });
    })
    .map((one, i) => ({ ...one, position: BESIDE_THE_ROLE + i }));
/** The number that is the level of their active skill; for other lines it is their stage. */
const skillLevels: Readonly<Record<number, 'lv' | 'star' | 'skillUpStar' | 'skillXiLianCnt'>> = {
  [Aux.AuxType_partner]: 'skillXiLianCnt',
  [Aux.AuxType_faxiang]: 'lv',
  [Aux.AuxType_yijieshenmo]: 'star',
  [Aux.AuxType_xiantong]: 'skillUpStar',
};
function fighter(auxType: number, info: Instance, slot: number): Omit<SimActorData, 'position'> {
  const { typeId, lv } = info;
  const stem = auxType2Str(auxType);
  const isFaxiang = auxType === Aux.AuxType_faxiang;
  // Values grow in proportion to the level: 300 in the table is 1200 at level 4.
  const of = (name: string): number => number(stem, typeId, name) * (lv ?? 1);
  return {
    id: FIRST_ACTOR + 10 * auxType + slot,
    type: LINES.get(auxType)!,
    group: 1,
    protoId: typeId,
    name: column<string>(stem, typeId, 'name'),
    lv,
    skill_list: [{ skill_id: number(stem, typeId, 'act_skill'), skill_lv: Math.max(info[skillLevels[auxType] ?? 'stage'] ?? 0, 1) }],
    base_val_data: { hp: of('hp'), atk: of('atk'), defense: of('defense'), speed: 20 },
    faxiangAtkRound: isFaxiang ? slot + 1 : undefined,
  };
}

const infosOf = (player: Player) =>
  Array.from(lines(player), ([auxType, { instances, ...rest }]) => ({ ...rest, auxType, instances: [...instances.values()] }));
export const entered = (player: Player): void => player.push('Aux2InfoNty', { lines: infosOf(player) });
/** What companions add to the power of their role: those of all lines, or of one. */
export const companionsPower = (player: Player, ofLine = 0): number =>
  infosOf(player)
    .filter(({ auxType }) => !ofLine || auxType === ofLine)
    .reduce((sum, line) => sum + companionPower(line as Messages['Aux2InfoNty']['lines'][number]), 0);

export const handlers: Handlers = {
  Aux2ActiveReq: ({ auxType, typeId }, player) => {
    const { instances } = lineOf(player, auxType);
    // An owned companion is refused before the item is taken, so a repeated request costs nothing
    // and cannot reset its level.
    if (instances.has(typeId)) refuse('unmet');
    take(player, number(auxType2Str(auxType), typeId, 'act_item_id'), 1);
    const passiveSkillIds = column<number[] | undefined>(auxType2Str(auxType), typeId, 'passive_skills')?.slice(0, PLACES);
    const info = { typeId, lv: 1, skillUpStar: 1, passiveSkillIds };
    instances.set(typeId, info);
    pushInstance(player, auxType, info);
  },
  Aux2UpgradeReq: ({ auxType, typeId, costType, type }, player) => {
    const state = lineOf(player, auxType);
    const info = instanceOf(player, auxType, typeId);
    // The count is kept for the line, across its companions, so presses 5, 10 and 15 get rate 2.
    // Kinds 5 and 6 stop at the first test: they neither double nor move the count.
    const rate = type < 5 && ++state.presses % CRIT_EVERY === 0 ? 2 : 1;
    // A rule of the line's own replaces `raise`. It must be `??`, since such a rule returns false
    // when no level was reached, and `||` would then run `raise` as well and charge twice.
    const upgrade = own[auxType]?.[type]?.(player, info, type, costType, rate) ?? raise(player, auxType, info, type, costType, rate);
    pushInstance(player, auxType, info);
    const [, value, exp] = kinds[type]!;
    return { auxType, typeId, type, lv: info[value], exp: exp && info[exp], extraExp: info.extraExp, rate, upgrade };
  },
  Aux2ChangeBattleStateReq: ({ auxType, battles }, player) => {
    const state = lineOf(player, auxType);
    // A 0 leaves a place empty. The whole list is checked before it replaces the old one, so a
    // single unowned id changes nothing.
    for (const typeId of battles) if (typeId) instanceOf(player, auxType, typeId);
    state.battles = battles;
    player.push('Aux2BriefInfoNty', { auxType, battles });
  },
  Aux2ChangeNameReq: ({ auxType, typeId, name }, player) => {
    const info = instanceOf(player, auxType, typeId);
    info.name = name;
    pushInstance(player, auxType, info);
  },
  /** The aptitude of most rises with a second one of their kind. */
  ZiZhiPromoteReq: ({ auxType, typeId }, player) => {
    const info = instanceOf(player, auxType, typeId);
    if (auxType === Aux.AuxType_xingjun) makeShenbing(player, info);
    else take(player, number(auxType2Str(auxType), typeId, 'act_item_id'), 1);
    info.ziZhiPromoteCnt = (info.ziZhiPromoteCnt ?? 0) + 1;
    pushInstance(player, auxType, info);
  },
  /** The star of a companion is also the level of its active skill. */
  Aux2UpgradeSkillReq: ({ auxType, typeId }, player) => {
    const info = instanceOf(player, auxType, typeId);
    if (auxType === Aux.AuxType_partner) return raisePartnerSkill(player, info);
    const stem = auxType2Str(auxType);
    const star = Math.max(info.skillUpStar ?? 0, 1);
    const cost = number(`${stem}_upstar`, rowOf(`${stem}_upstar`, typeId, star), 'item_cost') || refuse('top');
    take(player, number(stem, typeId, 'star_item_id') || number(stem, typeId, 'act_item_id'), cost);
    // A missing star counts as 1, so this writes 2; adding to the field itself would start from 0.
    info.skillUpStar = star + 1;
    pushInstance(player, auxType, info);
  },
  Aux2UsePillReq: ({ auxType, itemId, count }, player) => {
    const state = lineOf(player, auxType);
    take(player, itemId, count);
    if (itemId === globals[`${auxType2Str(auxType)}_pill_item_id`]) state.pillCount += count;
    else state.pillCount2 += count;
    player.push('Aux2UsePillNty', { auxType, pillCount: state.pillCount, pillCount2: state.pillCount2 });
  },
};

/** A pill for the level of one companion: true if the item was one. */
export function feedPill(player: Player, itemId: number, typeId: number): boolean {
  const [auxType = 0, , exp = 0] = column<number[] | undefined>('item', itemId, 'upgrade_pill') ?? [];
  if (!lines(player).has(auxType)) return false;
  const info = instanceOf(player, auxType, typeId);
  take(player, itemId, 1);
  const table = `${auxType2Str(auxType)}_upgrade`;
  const lv = info.lv ?? 1;
  const need = number(table, number(table, lv, 'exp') ? lv : rowOf(table, typeId, lv), 'exp'); // some lines have one row a level for all
  info.exp = (info.exp ?? 0) + exp;
  // One pill gives one level at most: 90 exp and a pill of 30 against a need of 100 end at the
  // next level with 20. A need of 0 lets exp gather without a level.
  if (need && info.exp >= need) Object.assign(info, { lv: (info.lv ?? 1) + 1, exp: info.exp - need });
  pushInstance(player, auxType, info);
  return true;
}
