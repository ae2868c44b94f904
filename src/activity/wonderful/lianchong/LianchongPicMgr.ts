import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { sameId } from '../../../engine/ids';
import { Activity_BgLianchongPic, Activity_KaifuLianchongPic } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_LIANCHONGPIC_LightFriendPuzzle } from '../../../ids/netMessages';
import { singleState } from '../../../platform/single';
import { act } from '../../base/act';
import { LianchongPicCfg } from './LianchongPicCfg';

export type FriendLight = Messages['ViewFriendLightInfoRes']['infos'][number];
export type LightLog = Messages['ContinuousPuzzleLogNty']['logs'][number];
type Counts = Messages['ContinuousPuzzleInfo'];

/** Pieces of a picture. */
export const PIECES = 16;
/** The two activities; that of the server's opening comes first. */
export const lianchong = act(Activity_KaifuLianchongPic, Activity_BgLianchongPic, Activity_KaifuLianchongPic);

const nothing = () => ({
  info: {} as Partial<Counts>,
  friends: [] as readonly FriendLight[],
  logs: [] as readonly LightLog[],
  /** Server seconds. */
  seekHelpTime: 0,
});

/** The player's picture, and those of his guild, which all light for each other. */
export class LianchongPicMgr {
  static ins = singleState(() => new LianchongPicMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  setInfo(info: Counts | null): void {
    this.fromServer.info = info ?? {};
  }
  setFrInfo(friends: readonly FriendLight[]): void {
    this.fromServer.friends = friends;
  }
  setLogs(logs: readonly LightLog[]): void {
    this.fromServer.logs = logs;
  }
  getLogs = (): readonly LightLog[] => this.fromServer.logs;
  setSeekHelpTime(time: number): void {
    this.fromServer.seekHelpTime = time;
  }
  /** When the guild can be asked again. */
  getSeekHelpTime = (): number => this.fromServer.seekHelpTime;

  private count(name: keyof Counts): number {
    return this.fromServer.info[name] ?? 0;
  }
  getLightPuzzNum = (): number => this.count('lightPuzzleCount');
  getTodayLightNum = (): number => this.count('lightCount');
  getRechLightNum = (): number => this.count('rechargeLightCount');
  getLightNum = (): number => this.getTodayLightNum() + this.getRechLightNum();
  getHasLightedNum = (): number => this.count('lightedCount');
  /** The picture is not whole, and a light is left for it. */
  canLight = (): boolean => this.getLightPuzzNum() < PIECES && this.getLightNum() > this.getHasLightedNum();

  /** How often others may light for the player, and have done so. */
  getCanAssistNum = (): number => this.count('canAssistedCount') + this.count('rechargeCanAssistedCount');
  getAssistNum = (): number => this.count('assistedCount');
  getAssistOtherNum = (): number => this.count('assistOtherCount');
  getCanAssistOtherNum = (): number => LianchongPicCfg.ins().getCanAssistOtherNum(lianchong.plan());
  getSeekHelpNum = (): number => this.count('seekHelpedCount');

  private friend(roleId: number): FriendLight | undefined {
    return this.fromServer.friends.find((one) => sameId(one.roleId, roleId));
  }
  getFriendLightNum = (roleId: number): number => this.friend(roleId)?.lightPuzzleCount ?? 0;
  getFriendCanAssistNum = (roleId: number): number => this.friend(roleId)?.canAssistedCount ?? 0;
  getFriendAssistNum = (roleId: number): number => this.friend(roleId)?.assistedCount ?? 0;
  /** Answers a guild member who has asked for it. */
  helpGuildLight(roleId: number): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_LIANCHONGPIC_LightFriendPuzzle, { isGuild: true, roleId });
  }
  getEndTime = (): number => act(Activity_BgLianchongPic, Activity_KaifuLianchongPic).endTime();
}
