import { callFunc } from '../engine/BaseUtil';
import type { Messages } from '../ids/messages';
import type { Erased } from '../platform/untyped';
import { withProps } from '../platform/withProps';
import { H5MsgHdlr } from './H5MsgHdlr';
import { NetMsgHdlr, type ReqHdlr } from './NetMsgHdlr';
import { SN } from './SN';

type Name = keyof Messages;
type Stem<Req extends string> = Req extends `${infer S}Req` ? S : Req;
/** The reply to `PetReNameReq` is `PetReNameRes`; one without fields of interest has only its `status`. */
export type ReplyTo<Req extends string> = (`${Stem<Req>}Res` extends Name ? Messages[`${Stem<Req>}Res`] : object) & { status?: unknown };

/** A dot event with its parameters: `[DotEvent_Aux2Change, auxType, typeId]`. */
export type DotEventArgs = readonly [event: number, ...params: number[]];
export type Dots<Args extends unknown[]> = readonly DotEventArgs[] | ((...args: Args) => readonly DotEventArgs[]);

/** What else happens, in this order: `before`, the message leaves, `sent`; then the reply: `apply`, `dotsFirst`, listeners, callback, `after`, `dots`. */
export interface RequestMore<Params, Reply> {
  before?: (params: Params) => void;
  /** At once, without waiting for the reply. */
  sent?: (params: Params) => void;
  dotsFirst?: Dots<[reply: Reply, params: Params]>;
  after?: (reply: Reply, params: Params) => void;
  dots?: Dots<[reply: Reply, params: Params]>;
  /** The server said no (then with its status), or no answer can come any more. */
  refused?: (params: Params, status: number) => void;
  /** The server answers nothing: neither listeners nor the callback hear of it. */
  noReply?: true;
  /** Each request sends all that it changes, and the reply repeats it: only the latest is applied, an older one would undo what was tapped since. */
  isWhole?: true;
}
export interface Request<Params, Reply> {
  readonly send: ReqHdlr;
  /** Only a type: what the request takes and what comes back. */
  readonly contract?: (params: Params) => Reply;
}

/** A request: which message it sends, made from what, and what its reply changes here before anybody hears of it. */
export const request = <Req extends Name, Params = void>(
  name: Req,
  fill: (params: Params) => Partial<Messages[Req]> = () => ({}),
  apply: (reply: ReplyTo<Req>, params: Params) => void = () => {},
  more: RequestMore<Params, ReplyTo<Req>> | Dots<[ReplyTo<Req>, Params]> = {},
): Request<Params, ReplyTo<Req>> => {
  const extra = isDots(more) ? { dots: more } : more;
  let latest: Params | undefined;
  const answered = (params: Params, reply: ReplyTo<Req>, done: (reply: ReplyTo<Req>) => void): void => {
    if (!extra.isWhole || params === latest) apply(reply, params);
    raise(extra.dotsFirst, reply, params);
    done(reply);
    extra.after?.(reply, params);
    raise(extra.dots, reply, params);
  };
  return {
    send: (params: Params, done, thisObj, refused) => {
      latest = params;
      extra.before?.(params);
      // some callbacks run on a refusal too, with a status and without a reply
      const callback = (status: number, reply: ReplyTo<Req>): void => {
        if (!status) answered(params, reply, (it) => callFunc(thisObj, done, it));
      };
      const failed = (status: number): void => {
        extra.refused?.(params, status);
        refused?.(status);
      };
      SN.SPO(name, withProps(SN.PBMSG(name), fill(params)), extra.noReply ? null : callback, failed);
      extra.sent?.(params);
    },
  };
};

/** In this order: `receive`, `dotsFirst`, listeners, `after`, `dots`. */
export interface PushMore<Data> {
  dotsFirst?: Dots<[Data]>;
  after?: (data: Data) => void;
  dots?: Dots<[Data]>;
}
export interface Push<Data> extends PushMore<Data> {
  readonly message: Name;
  readonly receive: (data: Data) => void;
}

/** A message that the server sends on its own, and what it changes here before the listeners hear of it. */
export const push = <N extends Name>(
  message: N,
  receive: (data: Messages[N]) => void = () => {},
  more: PushMore<Messages[N]> | Dots<[Messages[N]]> = {},
): Push<Messages[N]> => ({ message, receive, ...(isDots(more) ? { dots: more } : more) });

/** A feature's messages, as tables. `init` registers them once, before the first push. */
export class MsgHdlr {
  static requests: Record<number, Request<Erased, Erased>> = {};
  static pushes: Record<number, Push<Erased>> = {};
  /** Pushes without a number; who listens names the message, which works for those with a number too. */
  static namedPushes: readonly Push<Erased>[] = [];
  /** Notifications: sent, or spread inside the client, without an answer. */
  static notifies: Record<number, (data: Erased) => void> = {};
  /** The main module raises them; the login module has no badges. */
  static raiseDots: (dots: readonly DotEventArgs[]) => void = () => {};

  static init(): void {
    this.regReqHdlr();
    this.regNtfHdlr();
    this.regOnHdlr();
  }
  private static regReqHdlr(): void {
    for (const [id, { send }] of Object.entries(this.requests)) NetMsgHdlr.ins().regReqHdlr(Number(id), send);
  }
  private static regNtfHdlr(): void {
    for (const [id, notify] of Object.entries(this.notifies)) NetMsgHdlr.ins().regNtfHdlr(Number(id), notify);
  }
  private static regOnHdlr(): void {
    for (const [id, one] of Object.entries(this.pushes)) listen(one, Number(id));
    for (const one of this.namedPushes) listen(one);
  }
}

function listen(one: Push<Erased>, id = 0): void {
  H5MsgHdlr.regReqHdlr(one.message, (status, data) => {
    if (status) return console.warn('push refused', one.message, status);
    one.receive(data);
    raise(one.dotsFirst, data);
    if (id) SN.DNM(id, data);
    SN.DNM(one.message, data);
    one.after?.(data);
    raise(one.dots, data);
  });
}

function isDots<Args extends unknown[]>(more: object | Dots<Args>): more is Dots<Args> {
  return Array.isArray(more) || typeof more === 'function';
}
function raise<Args extends unknown[]>(dots: Dots<Args> | undefined, ...args: Args): void {
  if (dots) MsgHdlr.raiseDots(typeof dots === 'function' ? dots(...args) : dots);
}
