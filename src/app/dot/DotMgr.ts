import { BaseParam } from '../../boot/BaseParam';
import { SN } from '../../boot/SN';
import type { Badge } from '../../ids/badges';
import { DotEvent_OnlineGiftTime } from '../../ids/dotEvents';
import { LocalMsg_DotTypesChanged } from '../../ids/localMessages';
import { single, startOtherRole } from '../../platform/single';
import type { Dot_Base } from './Dot_Base';
import { buildDots } from './DotTree';

/** The badges of all buttons, by dot type. */
export class DotMgr {
  static ins = single(() => new DotMgr());
  /** Seconds: how long a badge may lag behind the state, and how many changes share one announcement. */
  static readonly DELAY_DISPATCH_EVENT_TICK = 0.3;
  private _init = false;
  /** Several rules may share a type; it is lit when any of them is. */
  private readonly _dots = new Map<number, Dot_Base[]>();
  private readonly _dirty_dot_types = new Set<number>();
  private _delay_dispatch_event_flag = false;
  private _delay_dispatch_event_tick = 0;
  /** Event to the nodes that listen to it. */
  #listeners: Map<number, Dot_Base[]> | undefined;
  readonly #growth = this.#grow();
  #roleId: number | string | undefined;

  /** Once, with the tables in and before the first push. */
  initDotTree(): void {
    while (!this.growDotTree());
  }
  /** A small part of it, ahead of time; false until the whole tree stands. */
  growDotTree(): boolean {
    return !!this.#growth.next().done;
  }
  *#grow(): Generator<void, void> {
    for (const root of ['reg_mainUI', 'reg_mainBattleUI', 'reg_allBaseShopUI']) yield* buildDots(root, [], (node) => this.regDot(node));
    this.#listeners = this.#index();
    this._init = true;
  }
  regDot(node: Dot_Base): void {
    const known = this._dots.get(node.getType());
    if (known) known.push(node);
    else this._dots.set(node.getType(), [node]);
    this.#listeners = undefined;
  }

  /** A manager has changed what rules ask; they are asked again when their badge is next shown. */
  triggerDotEvent(event: number, p1 = 0, p2 = 0, p3 = 0): void {
    if (!this._init) return;
    this.#listeners ??= this.#index();
    for (const node of this.#listeners.get(event) ?? []) if (hears(node, event, p1, p2, p3)) this.#mark(node);
  }
  isDotActive(dotType: Badge, _flag = false): boolean {
    return this._dots.get(dotType)?.some((node) => node.isActive()) ?? false;
  }
  /** For the rest of the run: once-only badges. */
  closeDotForever(dotType: Badge): void {
    this.#switch(dotType, (node) => node.closeForever());
  }
  cancelCloseDotForever(dotType: number): void {
    this.#switch(dotType, (node) => node.cancelCloseForever());
  }
  /** Before a role logs in, for its state may arrive before the answer: another one than the last gets its once-only badges back. */
  startRole(roleId: number | string): void {
    if (roleId === this.#roleId) return;
    this.#roleId = roleId;
    startOtherRole();
    for (const node of this.#nodes()) {
      node.cancelCloseForever();
      this.#mark(node);
    }
  }
  /** The role is in, or another day has begun: no kept answer holds any more. */
  markAllDirty(): void {
    for (const node of this.#nodes()) this.#mark(node);
  }
  #nodes = (): Dot_Base[] => [...this._dots.values()].flat();

  update(dt: number): void {
    if (!this._delay_dispatch_event_flag || !this._init || !BaseParam.ENTER_MAIN_SCENE) return;
    this._delay_dispatch_event_tick -= dt;
    if (this._delay_dispatch_event_tick <= 0) this.#announce();
  }
  /** Some badges come or go with time alone: a free draw that is due again, an offer that is over. */
  update_1min(_dt: number): void {
    this.triggerDotEvent(DotEvent_OnlineGiftTime);
  }

  #index(): Map<number, Dot_Base[]> {
    const byEvent = new Map<number, Dot_Base[]>();
    for (const node of this.#nodes()) {
      const events = new Set<number>();
      node.markAllEvents(events);
      for (const event of events) {
        const listening = byEvent.get(event);
        if (listening) listening.push(node);
        else byEvent.set(event, [node]);
      }
    }
    return byEvent;
  }
  #switch(dotType: number, change: (node: Dot_Base) => void): void {
    if (!this._init) return;
    for (const node of this._dots.get(dotType) ?? []) {
      change(node);
      for (let at: Dot_Base | null = node; at; at = at.getParent()) this.#mark(at);
    }
  }
  #mark(node: Dot_Base): void {
    node.markDirty();
    this._dirty_dot_types.add(node.getType());
    this._delay_dispatch_event_flag = true;
    if (this._delay_dispatch_event_tick <= 0) this._delay_dispatch_event_tick = DotMgr.DELAY_DISPATCH_EVENT_TICK;
  }
  #announce(): void {
    this._delay_dispatch_event_flag = false;
    this._delay_dispatch_event_tick = DotMgr.DELAY_DISPATCH_EVENT_TICK;
    const dot_types = [...this._dirty_dot_types].sort((a, b) => a - b);
    this._dirty_dot_types.clear();
    if (dot_types.length) SN.DLM(LocalMsg_DotTypesChanged, { dot_types });
  }
}

/** A filter that fails refuses the event. */
function hears(node: Dot_Base, event: number, p1: number, p2: number, p3: number): boolean {
  try {
    return node.hasEventReg(event, p1, p2, p3);
  } catch (error) {
    console.error('DotMgr.triggerDotEvent', event, node.getType(), node.constructor.name, error);
    return false;
  }
}
