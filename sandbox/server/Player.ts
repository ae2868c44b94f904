import type { Fields } from '../data/fields';
import type { Messages } from '../../src/ids/messages';
import { type Account, type GameServer, type Role, seconds, type State } from './state';
import type { Wire } from './Wire';

export type { Fields };

/** Who sits at the other end of a connection. */
export class Player {
  account: Account | null = null;
  /** The role that is in the world. */
  #role: Role | null = null;
  wire!: Pick<Wire, 'send' | 'refuse' | 'cut'>;

  constructor(
    readonly state: State,
    readonly server: GameServer,
    readonly line: 'game' | 'chat',
  ) {}

  get role(): Role {
    if (!this.#role) throw new Error('no role is in the world yet');
    return this.#role;
  }
  enterWorld(role: Role): void {
    this.#role = role;
  }
  get inWorld(): boolean {
    return this.#role !== null;
  }

  push<Name extends keyof Messages>(name: Name, fields: Fields<Messages[Name]> = {} as Fields<Messages[Name]>): void {
    this.wire.send(name, fields);
  }
  /** All players of this server in the world, on the same kind of connection. */
  get everyone(): Player[] {
    return [...this.state.players].filter((other) => other.inWorld && other.line === this.line && other.server === this.server);
  }
  /** The connection is gone, or given up for a newer one. */
  left(): void {
    if (this.state.players.delete(this) && this.#role) this.#role.loginout_time = seconds();
  }
}

/** Runs it after so many seconds, if the player is still there. */
export const later = (player: Player, wait: number, run: () => void): NodeJS.Timeout =>
  setTimeout(() => player.state.players.has(player) && run(), wait * 1000).unref();

interface PerRole<Kept> {
  (player: Player): Kept;
  /** What is remembered of the role is made anew. */
  renew: (player: Player) => void;
}
/** What a feature remembers of each role: `const purse = perRole(() => ({ gold: 100 }))`, then `purse(player).gold`. */
export function perRole<Kept extends object>(make: (role: Role) => Kept): PerRole<Kept> {
  const all = new WeakMap<Role, Kept>();
  const keptOf = ({ role }: Player): Kept => {
    const kept = all.get(role) ?? make(role);
    all.set(role, kept);
    return kept;
  };
  return Object.assign(keptOf, { renew: ({ role }: Player) => void all.delete(role) });
}

/** What a feature remembers of each game server, for all who play there; the first player to come makes it. */
export function perServer<Kept extends object>(make: (player: Player) => Kept): (player: Player) => Kept {
  const all = new WeakMap<State, Map<number, Kept>>();
  return (player) => {
    const servers = all.get(player.state) ?? new Map<number, Kept>();
    all.set(player.state, servers);
    const kept = servers.get(player.server.id) ?? make(player);
    servers.set(player.server.id, kept);
    return kept;
  };
}

/** The state to which `/control` moves an event of several phases; told once, and 0 otherwise. */
export function phaseSwitch(activityId: number): (player: Player) => number {
  const last = perRole(() => ({ phase: 0 }));
  return (player) => {
    const phase = player.state.switches.phases[activityId] ?? 0;
    const isNew = phase !== last(player).phase;
    last(player).phase = phase;
    return isNew ? phase : 0;
  };
}
