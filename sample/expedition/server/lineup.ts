import { gameObjectType2AuxType } from '../../../src/common/gameObjects';
import { AttrType_Hp } from '../../../src/ids/attrTypes';
import type { Messages } from '../../../src/ids/messages';
import { instanceOf } from '../../aux2/server';
import { attrsOf } from '../../role/server/role';
import type { Fields, Player } from '../../../sandbox/server/Player';

type Unit = Messages['LineupUnit'];
const Role = 0;
const Tiannv = 13;
/** What a won fight costs everybody in the line-up, as a share of his life. */
const WOUNDS = 0.15;
const COMPANION_HP = 5000;

/** Who climbs, with the wounds of the last fights. A lost fight leaves nobody standing. */
export class Lineup {
  units: Unit[] = [];

  constructor(private readonly roleHp: number) {
    this.units = [Role, Tiannv].map((type) => ({ type, id: 0, lv: 1, hp: roleHp, hpLmt: roleHp }));
  }
  static of(player: Player): Lineup {
    return new Lineup(attrsOf(player)[AttrType_Hp] ?? 1);
  }
  get told(): { teamInfos: Unit[]; hpLmt: number } {
    return { teamInfos: this.units, hpLmt: this.roleHp };
  }
  place(player: Player, type: number, unitIds: readonly number[]): void {
    const auxType = gameObjectType2AuxType(type);
    const known = new Map(this.units.filter((unit) => unit.type === type).map((unit) => [unit.id, unit]));
    const placed = unitIds.map((id): Unit => {
      const { lv = 1 } = instanceOf(player, auxType, id);
      return known.get(id) ?? { type, id, lv, hp: COMPANION_HP, hpLmt: COMPANION_HP };
    });
    this.units = [...this.units.filter((unit) => unit.type !== type), ...placed];
  }
  fought(won: boolean): void {
    for (const unit of this.units) unit.hp = won ? Math.max(unit.hp - Math.floor(unit.hpLmt * WOUNDS), 1) : 0;
  }
  heal(share: number): void {
    for (const unit of this.units) unit.hp = Math.min(unit.hp + Math.floor(unit.hpLmt * share), unit.hpLmt);
  }
}

/** Another player's line-up, as strong as the role. */
export function rival(player: Player, name: string, units: readonly (readonly [type: number, id: number])[]): Fields<Messages['LineupImage']> {
  const { career, lv } = player.role;
  const hpLmt = attrsOf(player)[AttrType_Hp] ?? 1;
  const all = [[Role, 0] as const, [Tiannv, 0] as const, ...units];
  return { career, name, lv, fc: 300 * lv, hpLmt, skins: [], units: all.map(([type, id]) => ({ type, id, lv: 3, hp: hpLmt, hpLmt })) };
}
