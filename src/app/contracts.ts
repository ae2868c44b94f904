import type { Push, Request } from '../boot/MsgHdlr';
import type { Messages } from '../ids/messages';
import type { Erased } from '../platform/untyped';
import type { PanelClass } from './Feature';
import type { features } from './features';

type Merge<U> = (U extends unknown ? (u: U) => void : never) extends (u: infer I) => void ? I : never;
type Feature = (typeof features)[number];
type Panels = Merge<Feature extends infer F ? (F extends { panels: infer P } ? P : never) : never>;
type Handler = Feature extends infer F ? (F extends { handlers: (infer H)[] } ? H : never) : never;
/** The table of a handler that has none is the base's: it takes every number, and would make all others take anything. */
type Own<Table> = number extends keyof Table ? never : Table;
type Requests = Merge<Handler extends infer H ? (H extends { requests: infer R } ? Own<R> : never) : never>;
type Pushes = Merge<Handler extends infer H ? (H extends { pushes: infer P } ? Own<P> : never) : never>;

/** The open data of a panel, as its class says. A number that no feature names, as one that is computed, takes any record. */
export type OpenData<Id> = Id extends keyof Panels ? (Panels[Id] extends new (data: infer D) => unknown ? D : never) : object | void;
export type OpenArgs<Id> = void extends OpenData<Id> ? [data?: OpenData<Id>, cls?: PanelClass] : [data: OpenData<Id>, cls?: PanelClass];
/** What a request takes, and what the listeners of a number or of a message's name get: the reply, or the push. */
export type Params<Id> = Id extends keyof Requests ? (Requests[Id] extends Request<infer P, infer _> ? P : never) : Erased;
export type Answer<Id> = Id extends keyof Requests
  ? Requests[Id] extends Request<infer _, infer R>
    ? R
    : never
  : Id extends keyof Pushes
    ? Pushes[Id] extends Push<infer D>
      ? D
      : never
    : Id extends keyof Messages
      ? Messages[Id]
      : Erased;
