/*
 * Keeps the treasures of a role, whole ones and fragments, and lets the player activate them. The
 * state is one flat list built from both tables, and only its active entries add to the role's
 * attributes.
 */
import { Lingbao_Fragment, Lingbao_Whole } from '../../src/growth/aux1/lingbao/lingbaoKinds';
import { type Attr, named } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { number, rowIds } from '../../sandbox/server/tables';

/** Everybody has done each task as often as needed, or a few times. */
const DONE = 2;
const tables = { [Lingbao_Whole]: 'lingbao_base', [Lingbao_Fragment]: 'lingbao_frag' };
const treasures = perRole(() =>
  Object.entries(tables).flatMap(([type, table]) => {
    // The goal is the larger of the two parameters: 1 and 5 give 5, so the count is `min(2, 5)` =
    // 2, while a goal of 1 gives a count of 1.
    const target = (id: number): number => Math.max(number(table, id, 'param1'), number(table, id, 'param3'));
    return rowIds(table).map((id) => ({ id, type: Number(type), isActive: false, count: Math.min(DONE, target(id)) }));
  }),
);

export const roleAttrs = (player: Player): Attr[] =>
  treasures(player).flatMap(({ id, type, isActive }) => (isActive ? named(tables[type as keyof typeof tables], id) : []));

export const entered = (player: Player): void => player.push('LingbaoInfoNty', { lingbaoInfo: treasures(player) });
export const handlers: Handlers = {
  LingbaoInfoActiveReq: ({ id, type }, player) => {
    // Both tables number their own rows, so a treasure is identified by id and type together.
    const one = treasures(player).find((other) => other.id === id && other.type === type);
    if (!one || one.isActive) refuse('unmet');
    // Changes the entry in the kept list itself, which `roleAttrs` reads, so it must come before
    // `attrsChanged`.
    one.isActive = true;
    player.push('LingbaoInfoChangeNty', { lingbaoInfo: one });
    attrsChanged(player);
  },
};
