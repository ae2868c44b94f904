import { toCalcCurDayTime } from '../common/dateTexts';
import { GlobalUtil } from '../common/GlobalUtil';
import { HOUR } from '../common/timeUnits';
import { singleState } from '../platform/single';
import { Guild2Mgr } from './Guild2Mgr';
import { GuildTmpMgr } from './GuildTmpMgr';

/** The kinds of news for `setGuildInfo`. */
export const GuildInfo_Contribute = 1;
export const GuildInfo_Fund = 2;
export const GuildInfo_Lv = 3;

export const MAX_VICECHAIRMAN_CNT = 2;

const outside = () => ({
  _guildId: 0,
  _guildName: '',
  _guildLv: 0,
  _guildFund: 0,
  /** What the role has given to its guild. */
  _contribute: 0,
  _changeParam: 0,
});

/** Whether the role is in a guild, and in which. */
export class GuildMgr {
  static ins = singleState(() => new GuildMgr());
  private own = outside();
  /** The HUD may offer to call the members. */
  private _isShowCallBtn = true;

  initInitInfo(guildId: number, guildName: string): void {
    this.own._guildId = guildId;
    this.own._guildName = guildName;
  }
  /** The role has left its guild, and all that it knew of it is over. */
  clearInitInfo(): void {
    this.own = outside();
    GuildTmpMgr.ins().clear();
    Guild2Mgr.ins().leaveGuild();
  }
  clear(): void {
    this.own = outside();
    this._isShowCallBtn = true;
  }

  hasGuild(): boolean {
    return Number(this.own._guildId) > 0;
  }
  getGuildId(): number {
    return this.own._guildId;
  }
  setGuildId(id: number): void {
    this.own._guildId = id;
  }
  /** The guild's name; empty without a guild. */
  getGuildName(): string {
    return this.own._guildName;
  }
  setGuildName(name: string): void {
    this.own._guildName = name;
  }

  setGuildInfo(kind: number, value: number): void {
    if (kind === GuildInfo_Contribute) this.own._contribute = value;
    else if (kind === GuildInfo_Fund) this.own._guildFund = value;
    else if (kind === GuildInfo_Lv) this.own._guildLv = value;
  }
  /** The guild's level; 0 without a guild, and until the server has told it. */
  getGuildLv(): number {
    return this.own._guildLv;
  }
  getContribute(): number {
    return this.own._contribute;
  }
  getGuildFund(): number {
    return this.own._guildFund;
  }
  setChangeParam(value: number): void {
    this.own._changeParam = value;
  }
  getChangeParam(): number {
    return this.own._changeParam;
  }

  /** When the guild can be called together, in seconds after midnight. */
  getGuildCallStartTime(): number {
    return HOUR * GlobalUtil.ins().getValue('guild_map_task_schedule_begin');
  }
  getGuildCallEndTime(): number {
    return HOUR * GlobalUtil.ins().getValue('guild_map_task_schedule_end');
  }
  /** The hours in which the guild calls its members together. */
  isInDoubleCallTime(): boolean {
    const now = toCalcCurDayTime();
    return now >= this.getGuildCallStartTime() && now < this.getGuildCallEndTime();
  }
  setIsShowCallBtn(flag: boolean): void {
    this._isShowCallBtn = flag;
  }
  getIsShowCallBtn(): boolean {
    return this._isShowCallBtn;
  }
}
