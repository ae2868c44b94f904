import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import { Func_PlayActivityOpenNotice } from '../../ids/functions';
import { LocalMsg_PLAYACTIVITY_Open } from '../../ids/localMessages';
import { Clock } from '../../platform/Clock';
import { forThisLogin, singlePerRole } from '../../platform/single';

interface BossHp {
  hp: number;
  maxHp: number;
  shieldHp?: number;
  maxShieldHp?: number;
}

/** What the player has switched on for an event's map, by the event's manager. */
const switchesOf = singlePerRole(() => new Map<unknown, Switches>());
interface Switches {
  autoChallenge: boolean;
  autoRevive: boolean;
  hideBoss: boolean;
  hidePlayer: boolean;
}

/** What the managers of timed events share: the player's switches on the event's map, the wait after a death, the boss, and how it ended. */
export abstract class EventMgr<End = unknown> {
  /** Seconds. */
  private reviveCountdown = 0;
  /** As the server last told it. */
  protected boss: BossHp | null = null;
  /** Of an event that the player missed, until the HUD has shown it. */
  protected end: End | null = null;

  private get switches(): Switches {
    const known = switchesOf().get(this.constructor);
    if (known) return known;
    const off = { autoChallenge: false, autoRevive: false, hideBoss: false, hidePlayer: false };
    switchesOf().set(this.constructor, off);
    return off;
  }
  getAutoChallenge(): boolean {
    return this.switches.autoChallenge;
  }
  setAutoChallenge(on: boolean): void {
    this.switches.autoChallenge = on;
  }
  getAutoRevive(): boolean {
    return this.switches.autoRevive;
  }
  setAutoRevive(on: boolean): void {
    this.switches.autoRevive = on;
  }
  getHideBoss(): boolean {
    return this.switches.hideBoss;
  }
  setHideBoss(on: boolean): void {
    this.switches.hideBoss = on;
  }
  getHidePlayer(): boolean {
    return this.switches.hidePlayer;
  }
  setHidePlayer(on: boolean): void {
    this.switches.hidePlayer = on;
  }

  /** Before the dead role may fight again. */
  getReviveCountdown(): number {
    return this.reviveCountdown;
  }
  setReviveCountdown(seconds: number): void {
    this.reviveCountdown = seconds;
  }
  clearReviveCountdown(): void {
    this.reviveCountdown = 0;
  }
  update_1s(dt: number): void {
    this.reviveCountdown = Math.max(this.reviveCountdown - dt, 0);
  }

  /** The maxima are 1 before the boss was seen: bars divide by them. */
  getBossHp(): number {
    return this.boss?.hp ?? 0;
  }
  getBossMaxHp(): number {
    return Math.max(this.boss?.maxHp ?? 1, 1);
  }
  getBossShieldHp(): number {
    return this.boss?.shieldHp ?? 0;
  }
  getBossMaxShieldHp(): number {
    return Math.max(this.boss?.maxShieldHp ?? 1, 1);
  }

  /** For each word on whether the event is open: tells the player once that it has opened, if `func` is unlocked. */
  protected noticeOpening(wasOpen: boolean, isOpen: boolean, activityId: number, func = Func_PlayActivityOpenNotice): void {
    if (wasOpen || !isOpen || !FuncMgr.ins().isFuncOpen(func)) return;
    Clock.ins().nextFrame(forThisLogin(() => SN.DLM(LocalMsg_PLAYACTIVITY_Open, { activity_id: activityId })));
  }
}
