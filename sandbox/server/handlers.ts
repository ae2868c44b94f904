import type { ReplyTo } from '../../src/boot/MsgHdlr';
import type { Messages } from '../../src/ids/messages';
import type { Fields, Player } from './Player';

export type RequestName = Extract<keyof Messages, `${string}Req`>;
/** Request name to what the server does with it; it returns the fields of the reply. */
export type Handlers = { [Req in RequestName]?: (message: Messages[Req], player: Player) => Fields<ReplyTo<Req>> | void };

/** What `sandbox/<feature>.ts`, or a file in a folder of that name, may export. */
interface FeatureFile {
  handlers?: Handlers;
  /** A role has entered the world: the place for the pushes with its data. */
  entered?: (player: Player) => void;
  /** A product has been paid with money: the place for what it brings beside its gold. */
  paid?: (player: Player, rechargeId: number) => void;
}

class Refusal {
  constructor(readonly status: number) {}
}
/** Ends a handler: the client gets this status instead of a reply. */
export function refuse(status: number): never {
  throw new Refusal(status);
}

const files = Object.values(
  import.meta.glob<FeatureFile>(['../*.ts', '../*/*.ts', '!../{server,pictures}/*', '!../main.ts', '!../**/*.test.ts'], { eager: true }),
);
const unknown = new Set<string>();
/** The requests that have an answer, file by file. */
export const answered = (): string[] => files.flatMap(({ handlers = {} }) => Object.keys(handlers));

export const enterWorld = (player: Player): void => tellAll('on entering the world', ({ entered }) => entered?.(player));
export const tellPaid = (player: Player, rechargeId: number): void => tellAll('on a payment', ({ paid }) => paid?.(player, rechargeId));

function tellAll(when: string, tell: (file: FeatureFile) => void): void {
  for (const file of files) {
    try {
      tell(file);
    } catch (error) {
      console.error('sandbox:', when, error);
    }
  }
}

/** Does what the request asks and answers it, unless the client wants no answer. */
export function answer(player: Player, name: string, message: object, sequence: number): void {
  const { refuse: refused, stall } = player.state.switches;
  if (stall.includes('*') || stall.includes(name as RequestName)) return;
  const reply = name.replace(/Req$/, 'Res');
  const status = refused[name as RequestName] ?? refused['*'];
  const result = status ? new Refusal(status) : run(player, name, message);
  if (!sequence) return;
  if (result instanceof Refusal) player.wire.refuse(reply, sequence, result.status);
  else player.wire.send(reply, result, sequence);
}

function run(player: Player, name: string, message: object): object {
  const handler = handlerOf(name as RequestName);
  if (!handler) tellOnce(name);
  try {
    return handler?.(message as never, player) ?? {};
  } catch (error) {
    if (error instanceof Refusal) return error;
    console.error('sandbox:', name, error);
    return new Refusal(1);
  }
}
/** Looked up when it is needed: a feature's file may still be loading while this one runs. */
function handlerOf(name: RequestName): ((message: never, player: Player) => object | void) | undefined {
  return files.findLast(({ handlers }) => handlers?.[name])?.handlers?.[name];
}
function tellOnce(name: string): void {
  if (!unknown.has(name)) console.log(`sandbox: ${name} has no handler, so it gets an empty success`);
  unknown.add(name);
}
