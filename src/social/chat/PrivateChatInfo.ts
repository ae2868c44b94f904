import { NetTimer } from '../../app/NetTimer';
import type { ChatMsg } from './ChatMsgMgr';

/** A conversation with one partner, whose id it bears. */
export class PrivateChatInfo {
  /** Server seconds of when the player last began to talk to the partner. */
  time = NetTimer.ins().getServerTime();
  online = false;
  readonly msgs: ChatMsg[] = [];
  /** The partner said something that the player has not seen. */
  hasNewMsg = false;
  /** The player has closed it; the next word brings it back. */
  hidden = false;

  constructor(
    readonly id: number,
    public name: string,
    public career: number,
    public vip: number,
  ) {}

  refreshTime(): void {
    this.time = NetTimer.ins().getServerTime();
    this.hidden = false;
  }
  refreshOnline(flag: boolean): void {
    this.online = flag;
  }
  refreshName(name: string): void {
    this.name = name;
  }
  refreshCareer(career: number): void {
    this.career = career;
  }
  refreshHasNewMsg(flag: boolean): void {
    this.hasNewMsg = flag;
  }
  hide(): void {
    this.hidden = true;
    this.hasNewMsg = false;
  }
}
