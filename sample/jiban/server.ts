import { AuxType_partner, AuxType_pet } from '../../src/ids/auxTypes';
import { instanceOf } from '../aux2/server';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number } from '../../sandbox/server/tables';

/** The bonds of pets and of partners that are active. */
const active = perRole(() => ({ pets: new Set<number>(), partners: new Set<number>() }));
const PETS = 'pet_jiban';
const PARTNERS = 'partner_jiban_ex';

function activate(player: Player, bonds: Set<number>, jibanId: number, [table, members, auxType]: readonly [string, string, number]): void {
  if (bonds.has(jibanId)) refuse('unmet');
  for (const typeId of column<number[] | undefined>(table, jibanId, members) ?? refuse('unmet')) {
    const { lv = 1 } = instanceOf(player, auxType, typeId);
    if (auxType === AuxType_pet && lv < number(table, jibanId, 'lv')) refuse('unmet');
  }
  bonds.add(jibanId);
  entered(player);
  attrsChanged(player);
}

/** What they give the role. */
export function roleAttrs(player: Player): [attrType: number, value: number][] {
  const { pets, partners } = active(player);
  const attrs = (table: string, bonds: Set<number>): [number, number][] =>
    [...bonds].flatMap((id) => column<[number, number][]>(table, id, 'role_attr'));
  return [...attrs(PETS, pets), ...attrs(PARTNERS, partners)];
}

export const entered = (player: Player): void => {
  player.push('petJibanNty', { jibanIds: [...active(player).pets] });
  player.push('PartnerJibanNty', { jibanIds: [...active(player).partners] });
};

export const handlers: Handlers = {
  activityPetJibanReq: ({ jibanId }, player) => activate(player, active(player).pets, jibanId, [PETS, 'pet_ids', AuxType_pet]),
  activityPartnerJibanReq: ({ jibanId }, player) => activate(player, active(player).partners, jibanId, [PARTNERS, 'partner_ids', AuxType_partner]),
};
