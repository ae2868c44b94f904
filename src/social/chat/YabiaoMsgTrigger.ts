import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import { isInTimes, toCalcCurDayTime, toCalcCurDayTimeStamp2 } from '../../common/dateTexts';
import { DAY } from '../../common/timeUnits';
import { fontTag } from '../../common/uiRichText';
import { Activity_PlayYabiao, Activity_PlayYabiao2 } from '../../ids/activities';
import { Func_Yabiao } from '../../ids/functions';
import { singlePerLogin } from '../../platform/single';
import { YabiaoMgr } from '../../pvp/arena/escort/YabiaoMgr';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { ChatCfg } from './ChatCfg';
import { ChatUtil } from './ChatUtil';
import { sayLocally } from './LocalMsgTrigger';

/** Seconds between two reminders. */
const DEF_TIME = 900;
const YABIAO_MSG_ID1 = 5;
const YABIAO_MSG_ID2 = 6;
/** The two times of the day, in seconds since midnight, each with its reminder. */
const windows = (): { start: number; close: number; msgId: number }[] =>
  [
    [Activity_PlayYabiao, YABIAO_MSG_ID1],
    [Activity_PlayYabiao2, YABIAO_MSG_ID2],
  ].map(([activityId, msgId]) => ({
    start: toCalcCurDayTimeStamp2(PlayActivityCfg.ins().getStartTimeStr(activityId!)),
    close: toCalcCurDayTimeStamp2(PlayActivityCfg.ins().getCloseTimeStr(activityId!)),
    msgId: msgId!,
  }));
const PROMPT_COLOUR = '00d637';

/** Twice a day escorts earn double: the chat reminds of it, and the escorts hear whether it is time. */
export class YabiaoMsgTrigger {
  static ins = singlePerLogin(() => new YabiaoMsgTrigger());
  /** The reminder that came last while it is double time: ticks come at any second, so each takes the first after its time. */
  private reminded = '';

  update_1min(_dt: number): void {
    if (!FuncMgr.ins().isFuncOpen(Func_Yabiao)) return;
    const time = toCalcCurDayTime();
    const open = windows().find(({ start, close }) => isInTimes(time, start, close));
    YabiaoMgr.ins().setIsDoubleTime(!!open);
    const reminder = open ? `${open.msgId} ${Math.floor(((time - open.start + DAY) % DAY) / DEF_TIME)}` : '';
    if (open && reminder !== this.reminded) this.randPushMsg(open.msgId);
    this.reminded = reminder;
  }

  randPushMsg(id: number): void {
    if (ChatCfg.ins().getPersonalMsg(id)) this.pushMsg(id);
  }
  pushMsg(id: number): void {
    sayLocally(ChatCfg.ins().getPersonalMsg(id) + ChatUtil.escortPrompt(fontTag(PROMPT_COLOUR, SN.GS('click_to_yabiao'))));
  }
}
