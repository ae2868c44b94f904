import type { Messages } from '../ids/messages';
import { Status_Success } from '../ids/statuses';
import { Clock, type Timer } from '../platform/Clock';
import { EventDispatcher } from '../platform/EventDispatcher';
import { outside, type Socket, type SocketEvents } from '../platform/outside';
import { keepStatics, single } from '../platform/single';
import { withProps } from '../platform/withProps';
import { type Frame, FrameReader, requestFrame } from './Frames';
import { H5MsgHdlr } from './H5MsgHdlr';
import { masked } from '../engine/mask';
import type { Refused } from './NetMsgHdlr';
import { PbUtil } from './PbUtil';
import { Pd } from './Pd';
import { type Pending, PendingReplies, refuse, type ReplyCallback } from './PendingReplies';
import { serverCnf } from './platform/page';

export const NetType_Game = 1;
export const NetType_Chat = 2;
const MAX_BODY = 65535;
/** A socket that has not opened by then counts as failed. */
const CONNECT_TIMEOUT_MS = 15_000;
export const NetState_None = 0;
export const NetState_Connecting = 2;
export const NetState_Connected = 3;

/** Their callbacks also hear of a refusal: with its status, and without a reply. */
const hearRefusals = ['LoginAuthReq', 'CreateRoleReq', 'ChatLoginReq', 'DungeonChallengeReq', 'UpGodMeridianLvReq'];

/** One connection to a server that speaks the game's protocol. */
export class H5NetMgr extends EventDispatcher {
  static readonly CONNECT = 'CONNECT';
  static readonly CLOSE = 'CLOSE';
  static readonly IO_ERROR = 'IO_ERROR';
  /** `data`: { type, statusID } */
  static readonly INVALID_STATUS = 'INVALID_STATUS';
  static readonly MESSAGE = 'MESSAGE';
  static readonly Success_Success = Status_Success;
  static readonly MaxInt16 = 32767;
  static readonly InitSequent = 1;
  static readonly _invalid_status_callback: ReadonlySet<string> = new Set(hearRefusals.flatMap((name) => [name, name.replace(/Req$/, 'Res')]));
  static WSS = false;
  /** The port is a path of a proxy that stands before the servers. */
  static NGINXWSS = false;
  /** A handler that fails is logged, and the next message gets its turn. */
  static SAFE_MODE = true;
  static LOG_MSG = false;

  static #all = single(() => new Map<number, H5NetMgr>());
  static ins(type = NetType_Game): H5NetMgr {
    let connection = H5NetMgr.#all().get(type);
    if (!connection) H5NetMgr.#all().set(type, (connection = new H5NetMgr(type)));
    return connection;
  }
  static disconnectAll(): void {
    for (const one of H5NetMgr.#all().values()) one.disconnect();
  }
  static initOp2Req_login(): void {
    Pd.addOpcodes(PbUtil.getProtoCfgs_login());
  }

  private _net_state = NetState_None;
  private _sequent = 0;
  private _url = '';
  private readonly _callback = new PendingReplies();
  #socket: Socket | null = null;
  /** Changes with every socket. */
  #connection = 0;
  #connecting: Timer | null = null;
  readonly #reader = new FrameReader();
  /** Complete frames that wait for their turn. */
  #queue: Frame[] = [];

  constructor(private readonly _type: number) {
    super();
  }

  getNetState(): number {
    return this._net_state;
  }
  isConnected(): boolean {
    return this.getNetState() === NetState_Connected;
  }

  /** Replaces a connection that still stands. The callback runs when the socket is open. */
  connect(host: string, port: number, callback: () => void): void {
    this.disconnect();
    this._net_state = NetState_Connecting;
    console.log('H5NetMgr.connect1', host, port);
    if (host === serverCnf().PLAIN_SOCKET_HOST) {
      console.log('H5NetMgr.connect2');
      H5NetMgr.NGINXWSS = H5NetMgr.WSS = false;
    }
    this._url = urlOf(host, port);
    console.log('H5NetMgr.connect url:', this._url, this._type);
    this.#open(callback);
  }

  /** A wanted close: it raises no event; pending requests are refused. */
  disconnect(): void {
    const socket = this.#socket;
    this.resetData();
    socket?.close();
    this._callback.refuseAll();
  }
  /** Closes the connection and reports it as lost. */
  giveUp(failed = false): void {
    this.disconnect();
    if (failed) this.emit(H5NetMgr.IO_ERROR);
    this.emit(H5NetMgr.CLOSE);
  }
  private resetData(): void {
    this.#socket = null;
    this.#connection++;
    this.#connecting?.stop();
    this._net_state = NetState_None;
    this.#reader.clear();
    for (const frame of this.#queue.splice(0)) this.#reader.recycle(frame);
  }

  /** `refused` runs when no reply will come: the server said no, the connection went away, or nothing could be sent. */
  sendPbObj<N extends keyof Messages>(name: N, message: Messages[N], callback?: ReplyCallback | null, refused?: Refused): void {
    if (H5NetMgr.LOG_MSG) console.log('sendPbObj', this._type, name, masked(message));
    const body = this.#encode(name, message);
    if (!body) {
      if (refused) Clock.ins().callLater(() => refused(0)); // never before the caller has gone on
      return;
    }
    const sequence = callback ? this.#nextSequence() : 0;
    if (callback) this._callback.add(sequence, { name, callback, refused });
    this.#socket?.send(requestFrame(Pd.reqToOp().get(name)!, sequence, body));
  }

  #encode<N extends keyof Messages>(name: N, message: Messages[N]): Uint8Array | undefined {
    if (this._net_state !== NetState_Connected) console.warn('H5NetMgr.sendPbObj net_state invalid', this._net_state, name, masked(message));
    else if (!Pd.reqToOp().get(name)) console.warn('can not find opcode:', name);
    else {
      const body = PbUtil.encode(name, message);
      if (body.length <= MAX_BODY) return body;
      console.warn('H5NetMgr.sendPbObj message too long', name, body.length);
    }
    return undefined;
  }
  #nextSequence(): number {
    this._sequent = this._sequent >= H5NetMgr.MaxInt16 ? H5NetMgr.InitSequent : this._sequent + 1;
    return this._sequent;
  }

  #open(callback: () => void): void {
    const mine = this.#connection;
    /** What a replaced socket still has to say is not heard. */
    const ifMine =
      <Args extends unknown[]>(fn: (...args: Args) => void) =>
      (...args: Args): void => {
        if (mine === this.#connection) fn(...args);
      };
    const error = ifMine(() => this.giveUp(true));
    this.#connecting = Clock.ins().after(CONNECT_TIMEOUT_MS, error);
    const events: SocketEvents = {
      open: ifMine(() => this.#opened(callback)),
      data: ifMine((bytes) => this.#received(bytes)),
      close: ifMine(() => this.giveUp()),
      error,
    };
    try {
      this.#socket = outside.connect(this._url, events);
    } catch (reason) {
      console.error('H5NetMgr.connect', this._url, reason);
      Clock.ins().nextFrame(error);
    }
  }
  #opened(callback: () => void): void {
    this.#connecting?.stop();
    this._net_state = NetState_Connected;
    this.emit(H5NetMgr.CONNECT);
    callback();
  }

  #received(bytes: Uint8Array): void {
    for (const frame of this.#reader.read(bytes)) this.#queue.push(frame);
    for (let frame = this.#queue.shift(); frame; frame = this.#queue.shift()) this.onReceiveMessage(frame);
  }

  private onReceiveMessage(frame: Frame): void {
    const { opcode, sequence, status } = frame;
    const name = Pd.OP_2_REQ().get(opcode);
    let message: object | undefined; // not `?:`, whose type would be a union over all messages
    if (name && !status) message = PbUtil.decode(name, frame.body);
    this.#reader.recycle(frame);
    if (!name) return console.error('error: receive data:can not find message:', opcode);
    if (H5NetMgr.LOG_MSG) console.log('onReceiveMessage', this._type, name, masked(message));
    const waiting = this._callback.take(sequence);
    if (!status && !message) return refuse(waiting, status);
    if (waiting) this.#answer(waiting, name, status, message);
    else this.#push(name, status, message);
  }
  #answer(waiting: Pending, name: string, status: number, message: object | undefined): void {
    const heard = !status || H5NetMgr._invalid_status_callback.has(name);
    if (message) withProps(message, { status: true });
    const done = !heard || this.#run(name, () => waiting.callback(status, message));
    if (status || !done) refuse(waiting, status); // whoever waits is released, also by a reply that makes no sense
    if (status) this.emit(H5NetMgr.INVALID_STATUS, { type: this._type, statusID: status });
    if (done) this.emit(H5NetMgr.MESSAGE);
  }
  #push(name: string, status: number, message: object | undefined): void {
    const handler = H5MsgHdlr.getRegHdlr(name);
    if (!handler || this.#run(name, () => handler(status, message))) this.emit(H5NetMgr.MESSAGE);
  }
  /** False for a handler that failed. */
  #run(name: string, handle: () => void): boolean {
    if (!H5NetMgr.SAFE_MODE) {
      handle();
      return true;
    }
    try {
      handle();
      return true;
    } catch (error) {
      const { name: kind, message } = error as Error;
      console.error('error:handle:', name, kind, message, error);
      return false;
    }
  }
}
keepStatics(H5NetMgr);

/** Proxies take the port as a path. */
function urlOf(host: string, port: number): string {
  if (H5NetMgr.NGINXWSS) return `wss://${host}/${port}`;
  return `${H5NetMgr.WSS ? 'wss' : 'ws'}://${host}:${port}/`;
}
