import type { Messages } from '../ids/messages';
import { H5MsgHdlr } from './H5MsgHdlr';
import { NetMsgHdlr, type ReqHdlr } from './NetMsgHdlr';
import { SN } from './SN';

type Name = keyof Messages;
type Stem<Req extends string> = Req extends `${infer S}Req` ? S : Req;
/** The reply to `PetReNameReq` is `PetReNameRes`; one without fields of interest has only its `status`. */
export type ReplyTo<Req extends string> = (`${Stem<Req>}Res` extends Name ? Messages[`${Stem<Req>}Res`] : object) & { status?: unknown };

/** A dot event with its parameters: `[DotEvent_Aux2Change, auxType, typeId]`. */
export type DotEventArgs = readonly [event: number, ...params: number[]];

export interface Request<Params, Reply> {
  readonly send: ReqHdlr;
  /** Only a type: what the request takes and what comes back. */
  readonly contract?: (params: Params) => Reply;
}
export interface Push<Data> {
  readonly message: Name;
  readonly receive: (data: Data) => void;
  readonly dots: (data: Data) => readonly DotEventArgs[];
}
type Dots<Args extends unknown[]> = readonly DotEventArgs[] | ((...args: Args) => readonly DotEventArgs[]);
const dotsOf = <Args extends unknown[]>(dots: Dots<Args> = []): ((...args: Args) => readonly DotEventArgs[]) =>
  typeof dots === 'function' ? dots : () => dots;

interface RequestMore<Params, Reply> {
  /** Raised after `apply`, before the listeners hear of the reply. */
  dots?: Dots<[reply: Reply, params: Params]>;
  /** The server said no, or the connection went away. */
  refused?: (params: Params) => void;
}

/** A request: which message it sends, made from what, and what its reply changes here. */
export const request = <Req extends Name, Params = void>(
  name: Req,
  fill: (params: Params) => Partial<Messages[Req]> = () => ({}),
  apply: (reply: ReplyTo<Req>, params: Params) => void = () => {},
  more: RequestMore<Params, ReplyTo<Req>> = {},
): Request<Params, ReplyTo<Req>> => ({
  send: (params, done, thisObj, refused) => {
    const answered = (_status: number, reply: ReplyTo<Req>): void => {
      apply(reply, params);
      MsgHdlr.raiseDots(dotsOf(more.dots)(reply, params));
      done.call(thisObj, reply);
    };
    const failed = (): void => {
      more.refused?.(params);
      refused?.();
    };
    SN.SPO(name, Object.assign(SN.PBMSG(name), fill(params)), answered, failed);
  },
});

/** A message that the server sends on its own: what it changes here. The listeners of its number hear of it afterwards. */
export const push = <N extends Name>(message: N, receive: (data: Messages[N]) => void = () => {}, dots?: Dots<[Messages[N]]>): Push<Messages[N]> => ({
  message,
  receive,
  dots: dotsOf(dots),
});

/** A feature's messages, as tables. `init` registers them once, before the first push. */
export class MsgHdlr {
  static requests: Record<number, Request<any, any>> = {};
  static pushes: Record<number, Push<any>> = {};
  /** Pushes that nobody listens to by number. */
  static silentPushes: readonly Push<any>[] = [];
  /** Notifications: sent, or spread inside the client, without an answer. */
  static notifies: Record<number, (data: any) => void> = {};
  /** The main module raises them; the login module has no badges. */
  static raiseDots: (dots: readonly DotEventArgs[]) => void = () => {};

  static init(): void {
    const net = NetMsgHdlr.ins();
    for (const [id, { send }] of Object.entries(this.requests)) net.regReqHdlr(Number(id), send);
    for (const [id, notify] of Object.entries(this.notifies)) net.regNtfHdlr(Number(id), notify);
    for (const [id, one] of Object.entries(this.pushes)) receive(one, (data) => net.dispatchMsg(Number(id), data));
    for (const one of this.silentPushes) receive(one, () => {});
  }
}

/** The manager first, then the listeners, then the badges. */
function receive(one: Push<any>, dispatch: (data: unknown) => void): void {
  H5MsgHdlr.regReqHdlr(one.message, (status, data) => {
    if (status) return console.warn('push refused', one.message, status);
    one.receive(data);
    dispatch(data);
    MsgHdlr.raiseDots(one.dots(data));
  });
}
