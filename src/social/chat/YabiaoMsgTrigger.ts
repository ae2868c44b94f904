import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import { isInTimes, toCalcCurDayTime, toCalcCurDayTimeStamp2 } from '../../common/dateTexts';
import { DAY } from '../../common/timeUnits';
import { fontTag } from '../../common/uiRichText';
import { Activity_PlayYabiao, Activity_PlayYabiao2 } from '../../ids/activities';
import { Func_Yabiao } from '../../ids/functions';
import { single } from '../../platform/single';
import { YabiaoMgr } from '../../pvp/arena/escort/YabiaoMgr';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { ChatCfg } from './ChatCfg';
import { ChatUtil } from './ChatUtil';
import { sayLocally } from './LocalMsgTrigger';

/** Seconds between two reminders. */
const DEF_TIME = 900;
const YABIAO_MSG_ID1 = 5;
const YABIAO_MSG_ID2 = 6;
const windows = [
  { activityId: Activity_PlayYabiao, msgId: YABIAO_MSG_ID1 },
  { activityId: Activity_PlayYabiao2, msgId: YABIAO_MSG_ID2 },
];
const PROMPT_COLOUR = '00d637';

/** Twice a day escorts earn double: the chat reminds of it, and the escorts hear whether it is time. */
export class YabiaoMsgTrigger {
  static ins = single(() => new YabiaoMsgTrigger());
  /** The reminder that came last while it is double time: ticks come at any second, so each takes the first after its time. */
  private reminded = '';

  update_1min(_dt: number): void {
    if (!FuncMgr.ins().isFuncOpen(Func_Yabiao)) return;
    const [time, cfg] = [toCalcCurDayTime(), PlayActivityCfg.ins()];
    const isOpen = (id: number): boolean =>
      isInTimes(time, toCalcCurDayTimeStamp2(cfg.getStartTimeStr(id)), toCalcCurDayTimeStamp2(cfg.getCloseTimeStr(id)));
    const open = windows.find(({ activityId }) => isOpen(activityId));
    YabiaoMgr.ins().setIsDoubleTime(!!open);
    if (!open) {
      this.reminded = '';
      return;
    }
    const passed = (time - toCalcCurDayTimeStamp2(cfg.getStartTimeStr(open.activityId)) + DAY) % DAY;
    const reminder = `${open.msgId} ${Math.floor(passed / DEF_TIME)}`;
    if (reminder !== this.reminded) this.randPushMsg(open.msgId);
    this.reminded = reminder;
  }

  randPushMsg(id: number): void {
    if (ChatCfg.ins().getPersonalMsg(id)) this.pushMsg(id);
  }
  pushMsg(id: number): void {
    sayLocally(ChatCfg.ins().getPersonalMsg(id) + ChatUtil.escortPrompt(fontTag(PROMPT_COLOUR, SN.GS('click_to_yabiao'))));
  }
}
