import { NetTimer } from '../../app/NetTimer';
import { openPanel } from '../../common/openPanel';
import { sameId } from '../../engine/ids';
import type { Messages } from '../../ids/messages';
import { Panel_GuildBarbecueGiveSbUI, Panel_GuildBarbecueUI } from '../../ids/panels';
import { clamp } from '../../platform/math';
import { singleState } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';
import { GuildBarbecueCfg } from './GuildBarbecueCfg';

type UserInfo = Messages['GuildBarbecueUserInfoNty'];
type Fields<Name extends keyof Messages> = Omit<Messages[Name], 'status'>;

/** One roast on the grill. */
export interface Roast extends Fields<'GuildBarbecueRoast'> {
  /** Somebody is seasoning the roast. */
  isSaucing: boolean;
  isSelf: boolean;
}
const unknown = () => ({
  act: { isOpen: false, openTime: 0, closeTime: 0, roastItemId: 0 } as Fields<'GuildBarbecueActInfoNty'>,
  roasts: [] as Messages['GuildBarbecueRoast'][],
  own: { placedRound: 0, selfSauceTimes: 0, toSbSauceTimes: 0, useSelfTimes: 0, useTimes: 0, sauceEndTime: 0 } as UserInfo,
});
const now = (): number => NetTimer.ins().getServerTime();
const left = (limit: number, used: number): number => Math.max(limit - used, 0);

/** The guild's barbecue: a party in rounds around one grill. In each round a member puts one roast on it, and members season them. */
export class GuildBarbecueMgr {
  static ins = singleState(() => new GuildBarbecueMgr());
  private party = unknown();
  private readonly cfg = GuildBarbecueCfg.ins();

  clear(): void {
    this.party = unknown();
  }
  updateRoastInfo({ roasts }: Messages['GuildBarbecueInfoNty']): void {
    this.party.roasts = roasts;
  }
  updateActInfo(act: Messages['GuildBarbecueActInfoNty']): void {
    this.party.act = act;
  }
  updateMyInfo(own: UserInfo): void {
    this.party.own = own;
  }
  afterPlaceRoast({ placedRound, roastItemId }: Fields<'PutOnBarbecueRes'>): void {
    this.party.own.placedRound = placedRound;
    this.party.act.roastItemId = roastItemId;
  }
  afterStartSauce({ selfSauceTimes, toSbSauceTimes, sauceEndTime }: Fields<'BeginSeasoningRes'>): void {
    withProps(this.party.own, { selfSauceTimes, toSbSauceTimes, sauceEndTime });
  }
  /** The role has taken its roast from the grill, or given it away. */
  afterPickup({ roastItemId }: Fields<'CollectBarbecueRes'>): void {
    this.party.act.roastItemId = roastItemId;
  }

  isOpen = (): boolean => this.party.act.isOpen;
  /** Seconds. */
  getOpenRemainTime = (): number => Math.max(this.party.act.openTime - now(), 0);
  /** The barbecue opens soon, so the HUD tells of it. */
  isGuildBarbecueTipVisible(): boolean {
    const remain = this.getOpenRemainTime();
    return !this.isOpen() && remain > 0 && remain <= this.cfg.getNoticeTime();
  }

  /** The first round is 1; 0 between two of them and while the party is closed. */
  getRound(): number {
    const { start, round } = this.currentRound();
    return this.isOpen() && now() < start + this.cfg.getOneRoundTime() ? round : 0;
  }
  /** Server seconds at which the round ends or, between two of them, the next one begins. */
  getRoundTick(): number {
    const { openTime } = this.party.act;
    if (!this.isOpen()) return openTime;
    const { start } = this.currentRound();
    return start + this.cfg.getOneRoundTime() + (this.getRound() ? 0 : this.cfg.getRoundIntervalTime());
  }
  private currentRound(): { start: number; round: number } {
    const { openTime } = this.party.act;
    const period = Math.max(this.cfg.getOneRoundTime() + this.cfg.getRoundIntervalTime(), 1);
    const passed = Math.max(Math.floor((now() - openTime) / period), 0);
    return { start: openTime + passed * period, round: passed + 1 };
  }
  isPlacedRoastInRound = (): boolean => this.getRound() > 0 && this.party.own.placedRound === this.getRound();

  getRoasts = (): Roast[] => this.party.roasts.map(toRoast);
  /** The roast of a role. */
  getRoastInfo = (roleId: number): Roast | undefined => this.getRoasts().find((roast) => sameId(roast.roleId, roleId));
  /** The role's own roast on the grill, 0 for none. */
  getRoastItemId = (): number => this.party.act.roastItemId;
  /** No roast of the role lies on the grill any more. */
  isPickupRoast = (): boolean => this.getRoastItemId() === 0;

  /** The role itself is seasoning a roast. */
  isSaucing = (): boolean => this.party.own.sauceEndTime > now();
  getToSelfSauceLeftTimes = (): number => left(this.cfg.getSelfSauceTimes(), this.party.own.selfSauceTimes);
  getToSbSauceLeftTimes = (): number => left(this.cfg.getToSbSauceTimes(), this.party.own.toSbSauceTimes);
  /** How long a seasoning takes, and what is left of it, in seconds. */
  getSauceTimeInfo(sauceEndTime: number): { totalTime: number; leftTime: number } {
    const totalTime = this.cfg.getSauceTime();
    return { totalTime, leftTime: clamp(sauceEndTime - now(), 0, totalTime) };
  }
  /** How many of its own roasts, and of others', the role may still eat. */
  getUseSelfToastLeftTimes = (): number => left(this.cfg.getUseSelfToastTimes(), this.party.own.useSelfTimes);
  getUseToastLeftTimes = (): number => left(this.cfg.getUseToastTimes(), this.party.own.useTimes);

  openGuildBarbecueUI(): void {
    openPanel(Panel_GuildBarbecueUI);
  }
  /** The player chooses who gets a roast: one of this stack in the bag, unless he picks another. */
  openGuildBarbecueGiveSbUI(itemUniqueId?: number): void {
    openPanel(Panel_GuildBarbecueGiveSbUI, { itemUniqueId });
  }
}

function toRoast(roast: Messages['GuildBarbecueRoast']): Roast {
  return { ...roast, isSaucing: roast.sauceEndTime > now(), isSelf: sameId(roast.roleId, RoleMgr.ins().getRoleId()) };
}
