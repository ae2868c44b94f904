/*
 * Plays the server's side of the syzygy beasts. Each role has its beasts, skins and skill plate in
 * one state, which the handlers check, charge for, change and then send back whole through the
 * tell functions. Handlers that change what roleAttrs counts also call attrsChanged. Skill levels
 * are not stored but worked out from the supporters whenever they are sent or a fight asks for
 * them.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { POINTS_PER_LV, SITES } from '../../src/growth/tianming/syzygy/values';
import { AuxType_pet, AuxType_xiantong } from '../../src/ids/auxTypes';
import type { Messages } from '../../src/ids/messages';
import { instanceOf } from '../aux2/server';
import { take } from '../common/server';
import { type Attr, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Hufu = Messages['HufuNty']['hufuInfos'][number];
type Fabao = Messages['FaobaoNty']['fabaoInfos'][number];
/**
 * Names a companion without copying its level or skills; scoreOf looks those up anew each time.
 */
interface Supporter {
  auxType: number;
  typeId: number;
}
interface Beast {
  hetiId: number;
  /** The same companion may be stronger by now. */
  sites: (Supporter | undefined)[];
  /**
   * Set once all sites are filled, and not taken back by any handler here.
   */
  awake: boolean;
  hufu: Hufu;
  fabao: Fabao;
}
const QUALITIES = 5;

/**
 * The sites are filled with real undefined entries. With holes instead, every() would skip them
 * and the beast would awaken with its first supporter.
 */
const beast = (hetiId: number): Beast => ({
  hetiId,
  sites: Array.from({ length: SITES }, () => undefined),
  awake: false,
  hufu: { hetiId, lv: 1, slots: [] },
  fabao: { hetiId, lv: 1, exp: 0 },
});
/** The beasts of a role; the first one is active. */
const own = perRole(() => ({ beasts: [beast(1)], skinId: 0, skinIds: [] as number[], plate: rowIds('heti') }));
/**
 * Doubles as the check that the role has the beast, so handlers call it before they charge
 * anything.
 */
const beastOf = (player: Player, id: number): Beast => own(player).beasts.find(({ hetiId }) => hetiId === id) ?? refuse('unmet');

/** Companions whose passive skills count, and the table of those. */
const skilled: Readonly<Record<number, string>> = { [AuxType_pet]: 'pet_passiveskill', [AuxType_xiantong]: 'xiantong_passiveskill' };
/**
 * Level points count for any companion, passive skills just for the types listed in skilled. A
 * skill's own level picks the row of heti_skill_score that holds its points, and a skill without a
 * level counts as level 1.
 */
function scoreOf(player: Player, { auxType, typeId }: Supporter): number {
  const { lv = 1, passiveSkillIds = [] } = instanceOf(player, auxType, typeId);
  const points = (skillId: number): number => number('heti_skill_score', number(skilled[auxType]!, skillId, 'lv') || 1, 'passive');
  return POINTS_PER_LV * lv + (skilled[auxType] ? passiveSkillIds.reduce((sum, skillId) => sum + points(skillId), 0) : 0);
}
/** The level of the main skill; 0 until the beast has awakened. */
function skillLv(player: Player, { awake, sites }: Beast): number {
  // Empty sites add nothing.
  const score = sites.reduce((sum, one) => sum + (one ? scoreOf(player, one) : 0), 0);
  // The level is the number of rows whose need is met, which relies on needs that rise with the
  // level. With needs of 0, 100 and 300, a score of 150 gives level 2. An awake beast has at least
  // 1.
  return awake ? Math.max(1, rowIds('heti_skill_score').filter((lv) => number('heti_skill_score', lv, 'need') <= score).length) : 0;
}
function tellBeasts(player: Player): void {
  const { beasts, skinId, skinIds, plate } = own(player);
  // At most one beast matches, so the reduce just yields its skill level, or 0 for a beast the
  // role does not have.
  const lvOf = (id: number): number => beasts.filter(({ hetiId }) => hetiId === id).reduce((_lv, one) => skillLv(player, one), 0);
  // An empty site is sent as 0 rather than left out, so that places in the list stay equal to
  // sites. The plate has entries for missing beasts too.
  player.push('HetiNty', {
    haveActivateId: beasts.map(({ hetiId }) => hetiId),
    haveAwakeId: beasts.filter(({ awake }) => awake).map(({ hetiId }) => hetiId),
    skinId,
    skinIds,
    assists: beasts.map(({ hetiId, sites }) => ({ hetiId, assists: sites.map((one) => ({ idx: one?.typeId ?? 0 })) })),
    hetiSkillPlate: plate.map((id, i) => ({ site: i + 1, skillId: number('heti', id, 'skill'), lv: lvOf(id) })),
  });
}
const tellHufus = (player: Player): void => player.push('HufuNty', { hufuInfos: own(player).beasts.map(({ hufu }) => hufu) });
const tellFabaos = (player: Player): void => player.push('FaobaoNty', { fabaoInfos: own(player).beasts.map(({ fabao }) => fabao) });
/**
 * Sends the whole state. Activation uses it as well, because a new beast appears in all three
 * messages.
 */
export function entered(player: Player): void {
  tellBeasts(player);
  tellHufus(player);
  tellFabaos(player);
}

/** The beast that comes to the player's fights, with its main skill. */
export function beastInFight(player: Player): { hetiId: number; skillId: number; skillLv: number } | undefined {
  const { beasts, plate } = own(player);
  // Goes by the order of the plate, not by that of activation: the first awake beast on it fights.
  // Plate entries of missing or sleeping beasts yield nothing, and with none awake the result is
  // undefined.
  const first = plate.flatMap((id) => beasts.filter(({ hetiId, awake }) => awake && hetiId === id))[0];
  return first && { hetiId: first.hetiId, skillId: number('heti', first.hetiId, 'skill'), skillLv: skillLv(player, first) };
}
/** What the beasts give the role, without what depends on their supporters. */
export function roleAttrs(player: Player): Attr[] {
  const { beasts, skinIds } = own(player);
  // Tables may lack attributes for a level, hence the empty fallbacks.
  const levels = beasts.flatMap(({ hetiId, hufu, fabao }) => [
    ...(column<Attr[] | undefined>(
      'heti_quality',
      rowIds('heti_quality').find((row) => number('heti_quality', row, 'type') === hetiId)!,
      'attrs',
    ) ?? []),
    ...(column<Attr[] | undefined>('heti_hufu', hufu.lv, 'attrs') ?? []),
    ...hufu.slots.map(({ HufuAttrId, HufuAttrValue }): Attr => [number('heti_hufu_attr', HufuAttrId, 'attr_type'), HufuAttrValue]),
    ...fabaoAttrs(fabao),
  ]);
  // Entries without an attribute type are dropped. All skins the role has count, not just the one
  // it wears, so changing the skin leaves the attributes alone.
  return [...levels.filter(([attrType]) => attrType > 0), ...skinIds.flatMap((skinId) => column<Attr[]>('heti_skin', skinId, 'attrs'))];
}
/** What a fabao gives: all steps and breakthroughs so far, without the bonus on them. */
function fabaoAttrs({ hetiId, lv, exp }: Fabao): Attr[] {
  // Walks the rows from level 1 up to the present one. fabaoRow ignores exp, so passing the
  // present exp along does no harm.
  const gained = Array.from({ length: lv }, (_, i) => fabaoRow({ hetiId, lv: i + 1, exp })).flatMap((row, i) => {
    const isPast = i + 1 < lv;
    const attrs = (name: string) => column<Attr[] | undefined>('heti_fabao', row, name) ?? [];
    // A past level counts with all its steps, the present one with those done so far. At level 3
    // with two steps done, that is the whole of rows 1 and 2 with their breakthroughs, and twice
    // per_attrs of row 3.
    const steps = (isPast ? number('heti_fabao', row, 'exp') : exp) / UPGRADE_EXP;
    return [...attrs('per_attrs').map(([type, value]): Attr => [type, value * steps]), ...(isPast ? attrs('tupo_attrs') : [])];
  });
  return [...(column<Attr[] | undefined>('heti', hetiId, 'fabao_attrs') ?? []), ...gained];
}

/**
 * Attributes are drawn independently, so one may turn up in several slots.
 */
function roll(slots: number): Hufu['slots'] {
  const attrs = rowIds('heti_hufu_attr');
  return Array.from({ length: slots }, (_, i) => {
    const HufuAttrId = attrs[Math.floor(Math.random() * attrs.length)]!;
    const HufuQuality = 1 + Math.floor(Math.random() * QUALITIES);
    const best = number('heti_hufu_attr', HufuAttrId, 'max');
    // The value is the quality's share of the maximum: quality 3 of a maximum of 1000 gives 600,
    // quality 5 all of it.
    return { HufuSite: i + 1, HufuAttrId, HufuQuality, HufuAttrValue: Math.round((best * HufuQuality) / QUALITIES) };
  });
}
/**
 * Finds the table row by beast and level. The level has to exist in the table, since the result is
 * used unchecked.
 */
const fabaoRow = ({ hetiId, lv }: Fabao): number =>
  rowIds('heti_fabao').find((row) => number('heti_fabao', row, 'type') === hetiId && number('heti_fabao', row, 'lv') === lv)!;

export const handlers: Handlers = {
  HetiActivateReq: ({ hetiId }, player) => {
    const { beasts } = own(player);
    if (beasts.some((one) => one.hetiId === hetiId)) refuse('unmet');
    // A beast without an activation cost in the table cannot be activated. The cost is taken
    // before the beast is added, so a take that throws leaves the beasts as they were.
    take(player, ...(column<[number, number] | undefined>('heti', hetiId, 'act_cost') ?? refuse('unmet')));
    beasts.push(beast(hetiId));
    entered(player);
    attrsChanged(player);
  },
  AssistSlotReq: ({ hetiId, assistId, site, firstType }, player) => {
    const one = beastOf(player, hetiId);
    // Sites count from 1. A site outside the table has no required level and is refused, which
    // also keeps the list of sites from growing.
    const need = column<number[]>('heti', hetiId, 'site_lvs')[site - 1] ?? refuse('unmet');
    if ((instanceOf(player, firstType, assistId).lv ?? 1) < need) refuse('unmet');
    one.sites[site - 1] = { auxType: firstType, typeId: assistId };
    // Tested after the new supporter is in place, so the one that fills the last site awakens the
    // beast. Attributes need no update, as roleAttrs leaves supporters out.
    one.awake ||= one.sites.every(Boolean);
    tellBeasts(player);
  },
  // The hetiId of this request is the id of a skin.
  HetiSkinActivateReq: ({ hetiId: skinId }, player) => {
    const { skinIds } = own(player);
    // Called for its refusal alone: the beast of the skin must be active.
    beastOf(player, number('heti_skin', skinId, 'type'));
    if (skinIds.includes(skinId)) refuse('unmet');
    take(player, ...column<[number, number]>('heti_skin', skinId, 'act_cost'));
    skinIds.push(skinId);
    tellBeasts(player);
    attrsChanged(player);
  },
  HetiSkinChangeReq: ({ hetiSkinId }, player) => {
    if (!own(player).skinIds.includes(hetiSkinId)) refuse('unmet');
    own(player).skinId = hetiSkinId;
    tellBeasts(player);
  },
  HetiSkillMoveReq: ({ skillSite }, player) => {
    const { plate } = own(player);
    // Moves a skill one site up. The inner splice runs first and takes the entry out, then the
    // outer one puts it back one place earlier: site 3 of [1, 2, 3] gives [1, 3, 2]. The first
    // site cannot move up. The new order may change which beast fights.
    if (skillSite > 1 && skillSite <= plate.length) plate.splice(skillSite - 2, 0, ...plate.splice(skillSite - 1, 1));
    tellBeasts(player);
  },
  HufuUpdateReq: ({ hetiId, costType }, player) => {
    const { hufu } = beastOf(player, hetiId);
    // A level without a cost is the last one.
    pay(player, globals.heti_hufu_upgrade_item_id!, number('heti_hufu', hufu.lv, 'cost') || refuse('top'), costType);
    hufu.lv++;
    tellHufus(player);
    attrsChanged(player);
  },
  HufuResetReq: ({ hufuId }, player) => {
    const { hufu } = beastOf(player, hufuId);
    take(player, globals.heti_hufu_xilian_item_id!, 1);
    // Replaces all slots at once, and their number follows from the amulet's level, so slots
    // opened by an upgrade stay unfilled until the next reset.
    hufu.slots = roll(rowIds('heti_hufu_slot').filter((slot) => number('heti_hufu_slot', slot, 'open_lv') <= hufu.lv).length);
    tellHufus(player);
    attrsChanged(player);
  },
  FaobaoUpdateReq: ({ fanbaoId, costType }, player) => {
    const { fabao } = beastOf(player, fanbaoId);
    const row = fabaoRow(fabao);
    // A full level takes no more exp; FaobaoTupoReq has to raise it first. The two handlers test
    // the same limit from opposite sides.
    if (fabao.exp >= number('heti_fabao', row, 'exp')) refuse('unmet');
    pay(player, globals.heti_fabao_upgrade_item_id!, number('heti_fabao', row, 'cost') || refuse('top'), costType);
    fabao.exp += UPGRADE_EXP;
    tellFabaos(player);
    attrsChanged(player);
  },
  FaobaoTupoReq: ({ fanbaoId }, player) => {
    const { fabao } = beastOf(player, fanbaoId);
    const row = fabaoRow(fabao);
    if (fabao.exp < number('heti_fabao', row, 'exp')) refuse('unmet');
    take(player, globals.heti_fabao_tupo_item_id!, number('heti_fabao', row, 'tupo_cost') || refuse('top'));
    // Exp counts within a level and starts again at 0; fabaoAttrs credits the finished level in
    // full from now on.
    Object.assign(fabao, { lv: fabao.lv + 1, exp: 0 });
    tellFabaos(player);
    attrsChanged(player);
  },
};
