import { book } from '../../../sandbox/ledger';
import { roundDown } from '../../../src/common/growth/roundDown';
import * as Attr from '../../../src/ids/attrTypes';
import { COMBAT_ATTRS } from '../../../src/role/combatAttrs';
import { TaskType_Level } from '../../../src/task/main/taskTypes';
import { companionsPower } from '../../aux2/server';
import { spiritPower } from '../../fuling/server';
import { brothersPower } from '../../jiebai/server';
import { housePower } from '../../marry/server';
import { neidanPower } from '../../neidan/server/neidan';
import { intimacyPower } from '../../partner/server';
import { fliesPower } from '../../pet/server';
import { yuhunPower } from '../../yuhun/server/yuhun';
import { readTables } from '../../../sandbox/companionPower';
import { tellTiannvSkills } from '../../aux1/server/lines';
import { countOf, take } from '../../common/server';
import { vipOf } from '../../recharge/server';
import { type Attribute, checkName, featureAttrs, type Handlers, ifRefused, refuse, tellSpent } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { isGrown, seconds } from '../../../sandbox/server/state';
import { globals, number } from '../../../sandbox/server/tables';
import { skillCapacity } from './skill';
import { progress } from '../../mainTask/server';
import { stageMapOf } from '../../battle/server/battle';

const CommonInfo_Capacity = 8;
const GOLD_PER_BAG_SLOT = 2;
type Amounts = Record<number, number>;

/** How many times as much money a grown role has at first. */
const GROWN = 50;
/** Experience and money, and what else there is of the role itself. */
const purse = perRole((role): Amounts => {
  const times = isGrown(role) ? GROWN : 1;
  return {
    [Attr.AttrType_Exp]: 1_500,
    [Attr.AttrType_Coin]: 88_000 * times,
    [Attr.AttrType_Gold]: 1_200 * times,
    [Attr.AttrType_GoldBind]: 600 * times,
  };
});
const sheet = perRole(() => ({ renames: 0, equipmentCapacity: 300, mapId: 1, firstPower: undefined as number | undefined }));
const amountPairs = (record: Amounts): { ck: number; cv: number }[] => Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv }));

const shortages: Record<number, Parameters<typeof refuse>[0]> = {
  [Attr.AttrType_Gold]: 'gold',
  [Attr.AttrType_GoldBind]: 'boundGold',
  [Attr.AttrType_Coin]: 'coins',
  [Attr.AttrType_GuildContribute]: 'contribution',
};

/** Gives or, with less than 0, takes an amount by its attribute type; refuses what the role does not have. */
export function changeAmount(player: Player, attrType: number, by: number): void {
  const left = (purse(player)[attrType] ?? 0) + by;
  if (left < 0) refuse(shortages[attrType] ?? 'points');
  purse(player)[attrType] = left;
  if (attrType === Attr.AttrType_Exp && risesByItself(player)) levelUp(player);
  else player.push('RoleAttrChangedNty', { attrs: [{ ck: attrType, cv: left }] });
  if (by >= 0) return;
  ifRefused(() => changeAmount(player, attrType, -by));
  if (attrType !== Attr.AttrType_Gold) return;
  spend(player, -by);
  ifRefused(() => spend(player, by));
}
function spend(player: Player, gold: number): void {
  book(player, 'spent', gold);
  tellSpent(player, gold);
}

export const amountOf = (player: Player, attrType: number): number => purse(player)[attrType] ?? 0;

const expNeeded = ({ role }: Player): number => number('rolelevel', role.lv, 'exp');
const canRise = (player: Player): boolean => player.role.lv < globals.max_lv! && purse(player)[Attr.AttrType_Exp]! >= expNeeded(player);
/** The role rises by itself; from a certain level on, experience waits until the player asks for the next level. */
const risesByItself = (player: Player): boolean => player.role.lv < globals.auto_up_lv! && canRise(player);

/** Raises the role by one level and those that follow by themselves; the level and the experience that is left come together. */
function levelUp(player: Player): void {
  const amounts = purse(player);
  do {
    amounts[Attr.AttrType_Exp]! -= expNeeded(player);
    player.role.lv++;
  } while (risesByItself(player));
  player.push('RoleAttrChangedNty', { lv: player.role.lv, attrs: [{ ck: Attr.AttrType_Exp, cv: amounts[Attr.AttrType_Exp] }] });
  tellTiannvSkills(player);
  attrsChanged(player);
  progress(player, TaskType_Level, player.role.lv);
}

export const raceOf = (career: number): number => Math.ceil((career % 100) / 2);

function sumOf(attrs: Iterable<Attribute>): Amounts {
  const sums: Amounts = {};
  for (const [attrType, value] of attrs) sums[attrType] = (sums[attrType] ?? 0) + value;
  return sums;
}
export function attrsOf(player: Player): Amounts {
  const { lv } = player.role;
  return sumOf([
    [Attr.AttrType_Hp, 800 + 60 * lv],
    [Attr.AttrType_Atk, 80 + 8 * lv],
    [Attr.AttrType_Defense, 40 + 4 * lv],
    [Attr.AttrType_Speed, 10 + lv],
    ...featureAttrs(player),
  ]);
}
/** Companions and the house fight, or help, in their own way: they count in the power, but not in the role's attributes. */
function companyPower(player: Player): number {
  readTables();
  const powers = [companionsPower, neidanPower, yuhunPower, spiritPower, fliesPower, intimacyPower, housePower, brothersPower];
  return powers.reduce((sum, power) => sum + power(player), 0);
}
/** What a list of attributes adds to the power. */
export const worthOf = (attrs: Iterable<Attribute>): number => capacityBy(sumOf(attrs));
const capacityBy = (sums: Amounts): number =>
  roundDown(COMBAT_ATTRS.reduce((sum, [attrType, column]) => sum + (sums[attrType] ?? 0) * number('fccalcfactor', 1, column), 0));
const capacityOf = (player: Player, attrs: Amounts): number => companyPower(player) + skillCapacity(player) + capacityBy(attrs);

/** Tells the new attributes; to be called after a change of equipment or skills. */
export function attrsChanged(player: Player): void {
  const attrs = attrsOf(player);
  player.push('RoleAttrChangedNty', { attrs: amountPairs(attrs) });
  powerChanged(player, attrs);
}
/** Tells the new power; to be called after a change of what the role's own attributes do not show. */
export function powerChanged(player: Player, attrs = attrsOf(player)): void {
  player.push('CommonInfoNty', { kvs1: [{ ck: CommonInfo_Capacity, cv: capacityOf(player, attrs) }] });
}
/** Since the role came, which is the time that activities count. */
export const powerGained = (player: Player): number => powerOf(player) - (sheet(player).firstPower ??= powerOf(player));
/** The number at the top of the role's screen. */
export const powerOf = (player: Player): number => capacityOf(player, attrsOf(player));

export const entered = (player: Player): void => {
  const { renames, equipmentCapacity, mapId } = sheet(player);
  const { roleId, roleName, career, lv, loginout_time } = player.role;
  const attrs = attrsOf(player);
  powerGained(player); // it is counted from here on
  player.push('RoleInfoNty', {
    id: roleId,
    name: roleName,
    career,
    lv,
    vip: vipOf(player),
    createTime: loginout_time,
    lastLogoutTime: loginout_time,
    fighting: capacityOf(player, attrs),
    mapId,
    equipmentCapacity,
    renameCount: renames,
    attrs: amountPairs({ ...attrs, ...purse(player) }),
  });
  player.push('ChatServerInfoNty', { key: String(roleId), token: String(seconds()) });
};

/** Takes the price of a name: a card, else gold. */
function payForName(player: Player): void {
  if (countOf(player, globals.rename_card_item_id!)) take(player, globals.rename_card_item_id!, 1);
  else changeAmount(player, Attr.AttrType_Gold, -globals.role_rename_gold_cost!);
}

export const handlers: Handlers = {
  RoleReNameReq: ({ newName }, player) => {
    checkName(newName, player.state.roleNames);
    if (sheet(player).renames) payForName(player);
    player.role.roleName = newName;
    player.push('RoleReNameCountNty', { count: ++sheet(player).renames });
  },
  PlayerManualUpgradeReq: (_message, player) => (canRise(player) ? levelUp(player) : refuse('unmet')),
  /** Moves to another map, no further than the main line has come, and not before the role is strong enough. */
  PlayerSwitchMapReq: ({ mapId }, player) => {
    if (mapId > stageMapOf(player) || player.role.lv < (number('guaji_tuitu_base', mapId, 'scene_lv') || Infinity)) refuse('unmet');
    sheet(player).mapId = mapId;
    player.push('SwitchMapNty', { mapId });
  },
  ExpandEquipSizeReq: ({ capacity }, player) => {
    changeAmount(player, Attr.AttrType_Gold, -GOLD_PER_BAG_SLOT * capacity);
    return { equipmentCapacity: (sheet(player).equipmentCapacity += capacity) };
  },
};
