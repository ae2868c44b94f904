/*
 * Lets a role change its profession and then spend items on zhuling, the points of a qishu, juexue
 * levels and hunyu. One record per role holds the progress, while the hunyu themselves lie in the
 * bag of bag.ts and are referred to by id. A handler checks the request, takes the payment and
 * only then alters the record. Apart from the change of profession, which answers with the new
 * career, the handlers end in changed(), which refreshes the attributes and sends back the whole
 * state. roleAttrs reads the same record to work out what the role gains.
 */
import { Lock_On } from '../../../src/common/growth/locks';
import { Activity_KaifuFengmoTreasure } from '../../../src/ids/activities';
import type { Messages } from '../../../src/ids/messages';
import { gain, take } from '../../common/server';
import { type Attr, named, pairs, pay } from '../../../sandbox/growth';
import { attrsChanged } from '../../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';
import { dropHunyus, gainHunyus, hunyusOf, luckyHunyu, tellHunyus } from './bag';

const FIRST_FENGMO = 200;
const JUEXUE_SKILLS = 'fm_system_juexue_skill_map_role_skill';
const SLOTS = [1, 2, 3, 4, 5, 6];
const value = (key: string): number => globals[`fm_system_${key}`]!;
/**
 * Exp that one payment adds. roleAttrs divides by it as well, so the attributes in a row of
 * fm_zhuling are the gain of one payment, not of the whole level.
 */
const step = value('zhuling_add_exp');

/**
 * lingqiao maps a qishuId to its points and juexue a skill id to its level. A hunyuId of 0 marks
 * an empty slot, and zhuling begins at level 1, the first row that is paid for.
 */
const growth = perRole(() => ({
  count: 0,
  lockIds: [] as number[],
  hunyuSlots: SLOTS.map((index) => ({ index, hunyuId: 0, lv: 0 })),
  lingqiao: new Map<number, number>(),
  juexue: new Map<number, number>(),
  zhulingInfo: { lv: 1, exp: 0 },
}));
function infoOf(player: Player): Fields<Messages['FmSystemInfo']> {
  // The two maps travel as lists of pairs; the other fields go out under the names they have in
  // the record.
  const { lingqiao, juexue, ...rest } = growth(player);
  return { ...rest, lingqiaoInfo: pairs(lingqiao), juexueInfo: pairs(juexue) };
}

/** What zhuling, lit points and worn hunyu give. */
export function roleAttrs(player: Player): Attr[] {
  // Careers below 200 gain nothing here, whatever the record holds.
  if (player.role.career < FIRST_FENGMO) return [];
  const { lingqiao, hunyuSlots, zhulingInfo } = growth(player);
  // Levels already passed count with their full exp, the present one with the exp made so far,
  // later ones with 0. With a step of 10, a passed level of 100 exp gives its attributes 10 times,
  // and 30 exp in the present level gives them 3 times.
  const steps = rowIds('fm_zhuling').flatMap((lv) => {
    const made = lv < zhulingInfo.lv ? number('fm_zhuling', lv, 'exp') : lv === zhulingInfo.lv ? zhulingInfo.exp : 0;
    return named('fm_zhuling', lv).map(([attrType, each]): Attr => [attrType, (each * made) / step]);
  });
  const worn = hunyuSlots.filter(({ hunyuId }) => hunyuId);
  return [
    ...steps,
    ...[...lingqiao].flatMap(([qishuId, points]) => named('fm_lingqiao', 100 * qishuId + points)),
    ...worn.flatMap(({ hunyuId, lv }) => {
      // A worn id that is no longer in the bag adds no attributes of its own, but the level of its
      // slot still counts. Slot rows start at 1, so level 0 reads row 1.
      const own = hunyusOf(player).find(({ id }) => id === hunyuId)?.advAttrs ?? [];
      return [...own.map(({ ck, cv }): Attr => [ck!, cv!]), ...named('fm_hunyu_slot', lv + 1)];
    }),
  ];
}
/** Teaches the role all skills of the new profession but the one with which a second pet fights. */
function learnSkills(player: Player): void {
  // The skills start at level 1. The push is needed because the answer to a change of profession
  // carries only the new career.
  const ids = rowIds(JUEXUE_SKILLS).map((row) => number(JUEXUE_SKILLS, row, 'juexue_skill_id'));
  for (const id of ids) if (id !== value('juexue_yc_id')) growth(player).juexue.set(id, 1);
  player.push('FmSystemNty', { info: infoOf(player) });
}
/** The answer to every step: the whole new state. */
function changed(player: Player): { info: Fields<Messages['FmSystemInfo']> } {
  // Call it after the record has been altered, or both the attributes and the answer show the old
  // state.
  attrsChanged(player);
  return { info: infoOf(player) };
}

export const entered = (player: Player): void => {
  tellHunyus(player);
  player.push('FmSystemNty', { info: infoOf(player) });
};

export const handlers: Handlers = {
  FmsystemChangeJobReq: ({ career }, player) => {
    // The request names the career that the role has now, and the table gives the one that
    // follows; 0 means that none does.
    const next = number('fm_profession', career, 'fm_profession');
    if (career !== player.role.career || !next) refuse('unmet');
    take(player, value('zhuanzhi_cost_item_id'), value('zhuanzhi_cost_item_num'));
    player.role.career = next;
    learnSkills(player);
    attrsChanged(player);
    return { newCareer: next };
  },
  FmsystemZlUpReq: ({ costType }, player) => {
    const { zhulingInfo } = growth(player);
    const full = number('fm_zhuling', zhulingInfo.lv, 'exp');
    // The last level is the one whose next row has no exp. There exp may fill up but the level
    // stays, and a further payment is refused.
    const isLast = !number('fm_zhuling', zhulingInfo.lv + 1, 'exp');
    if (isLast && zhulingInfo.exp >= full) refuse('unmet');
    pay(player, value('zhuling_item_id'), number('fm_zhuling', zhulingInfo.lv, 'item_cost'), costType);
    zhulingInfo.exp += step;
    // Exp beyond the full amount is not carried over: with 100 needed, 90 plus a step of 20 leads
    // to the next level with exp 0.
    if (zhulingInfo.exp >= full && !isLast) Object.assign(zhulingInfo, { lv: zhulingInfo.lv + 1, exp: 0 });
    return changed(player);
  },
  FmsystemLqUpReq: ({ qishuId, costType }, player) => {
    const { lingqiao } = growth(player);
    const points = lingqiao.get(qishuId) ?? 0;
    // Rows are numbered 100 * qishuId + points, so qishu 3 with 7 points reads row 307. A cost of
    // 0 there means that no further point can be lit.
    const cost = number('fm_lingqiao', 100 * qishuId + points, 'item_cost') || refuse('top');
    pay(player, value('lingqiao_item_id'), cost, costType);
    lingqiao.set(qishuId, points + 1);
    return changed(player);
  },
  FmsystemJuexueUpReq: ({ id }, player) => {
    const { juexue } = growth(player);
    const lv = juexue.get(id) ?? 0;
    // Here the row is 100 * id + level, and a missing item_cost marks the highest level.
    const [itemId, need] = column<[number, number] | undefined>('fm_juexue', 100 * id + lv, 'item_cost') ?? refuse('top');
    take(player, itemId, need);
    juexue.set(id, lv + 1);
    return changed(player);
  },
  FmsystemHunyuBuildReq: (_message, player) => {
    take(player, value('hunyu_build_item_id1'), value('hunyu_build_item_num1'));
    take(player, value('hunyu_build_item_id2'), value('hunyu_build_item_num2'));
    growth(player).count++;
    const itemId = luckyHunyu();
    gainHunyus(player, itemId, 1);
    player.push('GainTipsNty', { itemlist: [{ itemId, count: 1 }] });
    return changed(player);
  },
  FmsystemHunyuResolveReq: ({ ids }, player) => {
    const { lockIds, hunyuSlots } = growth(player);
    // Empty slots add 0 to this list, which does no harm since the ids of hunyu start at
    // 1,000,000.
    const kept = [...lockIds, ...hunyuSlots.map(({ hunyuId }) => hunyuId)];
    // Locked, worn or unknown ids are passed over silently; the request is refused only if nothing
    // is left.
    const spare = hunyusOf(player).filter(({ id }) => ids.includes(id) && !kept.includes(id));
    if (!spare.length) refuse('unmet');
    // Each hunyu yields twice its quality: qualities 3 and 4 give 6 + 8 = 14.
    const essence = spare.reduce((sum, { quality }) => sum + 2 * quality, 0);
    dropHunyus(
      player,
      spare.map(({ id }) => id),
    );
    gain(player, [[value('hunyu_slot_item_id'), essence]]);
    return changed(player);
  },
  FmsystemHunyuLockReq: ({ type, hunyuId }, player) => {
    const state = growth(player);
    // The id is removed first in either case, so locking twice keeps it once. Any type but Lock_On
    // unlocks.
    state.lockIds = [...state.lockIds.filter((id) => id !== hunyuId), ...(type === Lock_On ? [hunyuId] : [])];
    return changed(player);
  },
  FmsystemHunyuDressReq: ({ hunyuId, index }, player) => {
    const slot = growth(player).hunyuSlots.find((one) => one.index === index) ?? refuse('unmet');
    if (!hunyusOf(player).some(({ id }) => id === hunyuId)) refuse('unmet');
    slot.hunyuId = hunyuId;
    return changed(player);
  },
  FmsystemHyUpReq: ({ index, costType }, player) => {
    const slot = growth(player).hunyuSlots.find((one) => one.index === index) ?? refuse('unmet');
    // The row that gives the slot its present attributes also holds the cost of leaving that
    // level, and 0 there means the top.
    const cost = number('fm_hunyu_slot', slot.lv + 1, 'item_cost') || refuse('top');
    pay(player, value('hunyu_slot_item_id'), cost, costType);
    slot.lv++;
    return changed(player);
  },
};

export const runs = { opening: [Activity_KaifuFengmoTreasure] };
export const draws: Record<number, DrawRules> = {
  [Activity_KaifuFengmoTreasure]: {
    table: 'fm_xunbao',
    ticket: 'fengmo_xunbao_ticket_id',
    // The row is the number of draws bought at once.
    gold: (count) => number('fm_xunbao_consume', count, 'cost'),
  },
};
