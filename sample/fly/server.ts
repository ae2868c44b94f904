/*
 * Keeps a role's ascension: level and exp, the stage and step of its soul power, exchanges and
 * pages of talents. Requests change this state and then send it whole through entered. Where
 * attributes may shift they go through changed, which also renews the attributes and the races.
 * The attributes are worked out afresh from the state by roleAttrs, so no sums are stored that
 * could get out of step.
 */
import { MAX_STAGE_NUM } from '../../src/growth/fly/fly/hunli';
import { Activity_KaifuFlyTarget, Activity_TreasureFlyEquip, Activity_WonderfulFlyTreasure } from '../../src/ids/activities';
import { AttrType_Coin, AttrType_Exp, AttrType_Gold } from '../../src/ids/attrTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import { countOf, take } from '../common/server';
import { type Attr, pairs, pay } from '../../sandbox/growth';
import { tellRaces } from '../kaifuRank/server';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

export const runs = { opening: [Activity_KaifuFlyTarget, Activity_TreasureFlyEquip] };
export const rewards = { [Activity_KaifuFlyTarget]: 'kaifu_fly_mubiao' };
/**
 * Shared by two activities. A count other than 1 or 10 finds no price and gives undefined.
 */
const wheel: DrawRules = {
  table: 'fly_equip_xunbao',
  gold: (count) => ({ 1: globals.fly_equip_xunbao_one_gold_cost, 10: globals.fly_equip_xunbao_ten_gold_cost })[count],
};
export const draws = { [Activity_TreasureFlyEquip]: wheel, [Activity_WonderfulFlyTreasure]: wheel };

/** The level with which a role begins: the next step can be taken at once. */
const START_LV = 3;
const START_EXP = 300;

/**
 * Stage picks the row of fly_hunli, and step counts the raises within it. page is the one in use,
 * while talents may hold further pages that give nothing until switched to.
 */
const own = perRole(() => ({
  lv: START_LV,
  exp: START_EXP,
  exchanged: new Map<number, number>(),
  stage: 0,
  step: 0,
  page: 1,
  resets: 0,
  /** The levels of talents by page and talent. */
  talents: new Map([[1, new Map<number, number>()]]),
}));

export const flyLvOf = (player: Player): number => own(player).lv;

export const entered = (player: Player): void => {
  const { lv, exp, exchanged, stage, step, page, resets, talents } = own(player);
  const talent = Array.from(talents, ([id, levels]) => ({ page: id, talentLv: pairs(levels) }));
  const talentInfo = { page, resetCount: resets, talent };
  player.push('FlyFeishengInfoNty', { lv, exp, convertTimes: pairs(exchanged), hunliStage: stage, hunliLv: step, talentInfo });
};
function changed(player: Player): void {
  entered(player);
  attrsChanged(player);
  tellRaces(player);
}

/**
 * Reads up to four columns, such as attr1 to attr4, and skips the empty ones. A value of 20 with
 * times 3 gives 60.
 */
const given = (table: string, row: number, prefix = 'attr', times = 1): Attr[] =>
  [1, 2, 3, 4].flatMap((place): Attr[] => {
    const attr = column<Attr | undefined>(table, row, prefix + place);
    return attr ? [[attr[0], attr[1] * times]] : [];
  });
/**
 * param1 is the attribute and param2 its value per level, so a param2 of 15 at level 4 gives 60.
 */
function talentAttrs(talentId: number, lv: number): Attr[] {
  const skills = column<number[]>('fly_talent', talentId, 'pskills');
  return skills.map((id) => [number('fly_talent_pskill', id, 'param1'), number('fly_talent_pskill', id, 'param2') * lv]);
}
/** What level, soul power and the talents in use give the role. */
export function roleAttrs(player: Player): Attr[] {
  const { lv, stage, step, page, talents } = own(player);
  // At stage 2 and step 7, soul rows below 2 count MAX_STAGE_NUM times, row 2 counts seven times
  // and later rows zero times. The break bonus comes from the row just finished, not from the sum
  // of the earlier ones.
  return [
    ...given('fly_level', lv),
    ...given('fly_hunli', stage - 1, 'break_attr'),
    ...rowIds('fly_hunli').flatMap((at) => given('fly_hunli', at, 'attr', at < stage ? MAX_STAGE_NUM : at === stage ? step : 0)),
    ...Array.from(talents.get(page)!).flatMap(([id, level]) => talentAttrs(id, level)),
  ];
}

/** The first row takes the role's experience; the others their item, or else gold. */
function exchange(player: Player, row: number): void {
  const { exchanged } = own(player);
  const itemId = number('fly_exchange', row, 'item_id') || refuse('unmet');
  const used = exchanged.get(row) ?? 0;
  // Paying with the item does not use up a try. The limit and the count below hold just for
  // experience and gold.
  if (row !== 1 && countOf(player, itemId)) take(player, itemId, 1);
  else {
    if (used >= number('fly_exchange', row, 'times')) refuse('tries');
    if (row === 1) changeAmount(player, AttrType_Exp, -number('fly_exchange', row, 'count'));
    else changeAmount(player, AttrType_Gold, -number('fly_exchange', row, 'gold'));
    exchanged.set(row, used + 1);
  }
  // Adds the exp without raising the level; that takes a FeishengLvUpReq.
  own(player).exp += number('fly_exchange', row, 'exp');
}
function climb(player: Player, isAuto: boolean): void {
  const mine = own(player);
  // A full step count turns the next climb into a break, which costs another item and no coins,
  // moves to the next stage and sets the step back to 0.
  const breaks = mine.step >= MAX_STAGE_NUM;
  const costType = isAuto ? Cost_AutoBuyGold : Cost_ItemOnly;
  // A count of 0 in the table marks the end and is refused as the top.
  const need = number('fly_hunli', mine.stage, breaks ? 'break_count' : 'count') || refuse('top');
  pay(player, globals[breaks ? 'fly_hunli_break_item' : 'fly_hunli_upgrade_item']!, need, costType);
  if (!breaks) changeAmount(player, AttrType_Coin, -number('fly_hunli', mine.stage, 'coin'));
  Object.assign(mine, breaks ? { stage: mine.stage + 1, step: 0 } : { step: mine.step + 1 });
}

export const handlers: Handlers = {
  FeishengLvUpReq: (_message, player) => {
    const mine = own(player);
    const need = number('fly_level', mine.lv, 'exp') || refuse('top');
    if (mine.exp < need) refuse('unmet');
    // One request gives one level and keeps the rest: level 3 with 300 exp and a need of 250
    // becomes level 4 with 50.
    Object.assign(mine, { lv: mine.lv + 1, exp: mine.exp - need });
    changed(player);
    return { lv: mine.lv };
  },
  FlyFeishengConvertReq: ({ type }, player) => {
    exchange(player, type);
    // The level has not moved, so the attributes need no renewal.
    entered(player);
  },
  HunliLvUpReq: ({ isAuto }, player) => {
    climb(player, isAuto);
    changed(player);
  },
  FlyTalentUpReq: ({ page, talentId }, player) => {
    const levels = own(player).talents.get(page) ?? refuse('unmet');
    const lv = levels.get(talentId) ?? 0;
    // points has an entry for each level, found by the present one. With three entries, levels 0
    // to 2 can rise, and level 3 finds nothing and is refused.
    if (!column<number[] | undefined>('fly_talent', talentId, 'points')?.[lv]) refuse('unmet');
    levels.set(talentId, lv + 1);
    changed(player);
  },
  FlyTalentResetReq: ({ page, type }, player) => {
    const levels = own(player).talents.get(page) ?? refuse('unmet');
    // The value before the increment decides: the first reset is free and later ones cost gold,
    // counted across the pages together.
    if (own(player).resets++) changeAmount(player, AttrType_Gold, -globals.fly_talent_reset_cost!);
    // Clears the talents of the given type; those of other types on this page keep their levels.
    for (const id of Array.from(levels.keys())) if (number('fly_talent', id, 'type') === type) levels.delete(id);
    changed(player);
  },
  TalentPageSwitchReq: ({ page }, player) => {
    if (!own(player).talents.has(page)) refuse('unmet');
    own(player).page = page;
    changed(player);
    return { page };
  },
  TalentPageOpenReq: ({ page }, player) => {
    if (own(player).talents.has(page)) refuse('unmet');
    changeAmount(player, AttrType_Gold, -number('fly_talent_page', page, 'gold'));
    own(player).talents.set(page, new Map());
    // The new page is empty and not in use, so the attributes stay as they are.
    entered(player);
  },
};
