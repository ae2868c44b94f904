import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { TakenList } from '../../../common/claim/TakenList';
import { Activity_FestivalHefuLianyao, Activity_HefuLianyao, Activity_WonderfulHefuLianyao } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_TreasureInfo } from '../../../ids/netMessages';
import { singleState } from '../../../platform/single';
import { withProps } from '../../../platform/withProps';
import { ActivityMgr } from '../../base/ActivityMgr';
import { HefuLianyaoCfg } from './HefuLianyaoCfg';

/** The activities that draw from the refining pot. */
const ACTIVITIES = [Activity_HefuLianyao, Activity_WonderfulHefuLianyao, Activity_FestivalHefuLianyao];
/** The log of rare prizes goes by the activity's number times this. */
const RARE = 100;

type Own = Messages['LianYaoHuPersonalNty'];
type Luck = Messages['LianYaoHuLotteryNty'];
type Log = readonly Messages['TreasureLogEntry'][];

const makeState = () => ({
  /** Draws made. */
  count: 0,
  /** Rises with them, until the player sets it back. */
  lianyaoValue: 0,
  resetCnt: 0,
  goalReward: new TakenList(),
  bigReward: new TakenList(),
  /** Prizes that were won and not yet collected, by item. */
  bagInfos: [] as Own['bag'],
  /** Counts towards the next lucky prize, for all players together. */
  totalCount: 0,
  luckyRoleId: 0,
  luckyRoleName: '',
  /** The logs by the number under which they were asked for. */
  logs: new Map<number, Log>(),
});

/** The refining pot: the draws of the role, and who was lucky last. */
export class HefuLianyaoMgr {
  static ins = singleState(() => new HefuLianyaoMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  initLianyaoInfo({ count, schedule, resetCnt, goalReward, bigReward, bag }: Own): void {
    withProps(this.state, { count, resetCnt, lianyaoValue: schedule, bagInfos: [...bag] });
    this.state.goalReward.init(goalReward);
    this.state.bigReward.init(bigReward);
  }
  initOtherInfo({ count, roleId, name }: Luck): void {
    withProps(this.state, { totalCount: count, luckyRoleId: roleId, luckyRoleName: name });
  }
  getCount = (): number => this.state.count;
  getLianyaoValue = (): number => this.state.lianyaoValue;
  getResetCount = (): number => this.state.resetCnt;
  getGoalReward = (): number[] => this.state.goalReward.all();
  getBagInfos = (): Readonly<Own['bag']> => this.state.bagInfos;
  getTotalCount = (): number => this.state.totalCount;
  getLuckyRoleId = (): number => this.state.luckyRoleId;
  getLuckyRoleName = (): string => this.state.luckyRoleName;

  isDrawGoalReward = (id: number): boolean => this.state.goalReward.has(id);
  canDrawGoalReward = (id: number): boolean => !this.isDrawGoalReward(id) && this.getLianyaoValue() >= HefuLianyaoCfg.ins().getTargetCount(id);
  /** The player has taken all rewards for refining values. Only their number is compared. */
  hasDrawAllGoalReward(plan: number, activityId: number): boolean {
    return this.getGoalReward().length >= HefuLianyaoCfg.ins().getTargetRewardIds(plan, activityId).length;
  }
  hasDrawBigReward = (id: number): boolean => this.state.bigReward.has(id);
  canDrawBigReward = (id: number): boolean => !this.hasDrawBigReward(id) && this.getCount() >= HefuLianyaoCfg.ins().getFinalCount(id);

  checkLianyaoOpen = (): boolean => !!this.getOpenActivity();
  /** The first that runs, whichever hub shows the pot; 0 for none. */
  private getOpenActivity = (): number => ACTIVITIES.find((id) => ActivityMgr.ins().isActivityOpen(id)) ?? 0;
  reqLogListAndRefresh(): void {
    const activityId = this.getOpenActivity();
    if (!activityId) return;
    for (const log of [activityId, activityId * RARE]) NetMsgHdlr.ins().requestMsg(NetMsg_ACTIVITY_TreasureInfo, { activityId: log });
  }
  /** Hears of the log of every activity that draws. */
  initLog(asked: number, record: Log): void {
    if (ACTIVITIES.some((id) => asked === id || asked === id * RARE)) this.state.logs.set(asked, record);
  }
  getLog = (): Log => this.state.logs.get(this.getOpenActivity()) ?? [];
  getRareLog = (): Log => this.state.logs.get(this.getOpenActivity() * RARE) ?? [];
}
