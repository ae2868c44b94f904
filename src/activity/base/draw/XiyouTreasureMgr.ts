import { FuncMgr } from '../../../app/FuncMgr';
import { FuncUtil } from '../../../app/FuncUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { Activity_BgXiyouTreasure, Activity_FestivalXiyouTreasure, Activity_KaifuXiyouTreasure } from '../../../ids/activities';
import { Func_XiyouTreasure } from '../../../ids/functions';
import { LocalMsg_FESTIVAL_SwitchTab, LocalMsg_WONDERFUL_SwitchTab } from '../../../ids/localMessages';
import { Panel_FestivalActivityUI, Panel_WonderfulActivityUI, Panel_XiyouTreasureUI } from '../../../ids/panels';
import { singleState } from '../../../platform/single';
import { Tab_XiyouTreasure } from '../../festival/festivalTabs';
import { Tab_Xiyou } from '../../wonderful/wonderfulTabs';
import { act, type ActivityHandle } from '../act';

/** The activities with this wheel; the first that runs has it. */
export const xiyouActivities = [Activity_BgXiyouTreasure, Activity_FestivalXiyouTreasure, Activity_KaifuXiyouTreasure] as const;
const running = (): ActivityHandle => act(...xiyouActivities);

/** The xiyou treasure: a wheel that gets luckier with each draw. It turns for a new server, at festivals and among the wonderful activities. */
export class XiyouTreasureMgr {
  static ins = singleState(() => new XiyouTreasureMgr());
  private lucky = 0;

  clear(): void {
    this.lucky = 0;
  }
  setLucky(lucky: number): void {
    this.lucky = lucky;
  }
  getLucky(): number {
    return this.lucky;
  }
  getActivityId = (): number => running().id;
  getPlanId = (): number => running().plan();
  isOpen = (): boolean => running().isOpen();

  /** Opens the panel in which the wheel turns now. */
  openUI(): void {
    if (FuncMgr.ins().isFuncOpen(Func_XiyouTreasure) && act(Activity_KaifuXiyouTreasure).isOpen()) openPanel(Panel_XiyouTreasureUI);
    else if (act(Activity_BgXiyouTreasure).isOpen()) showTab(Panel_WonderfulActivityUI, Tab_Xiyou, LocalMsg_WONDERFUL_SwitchTab);
    else if (act(Activity_FestivalXiyouTreasure).isOpen()) showTab(Panel_FestivalActivityUI, Tab_XiyouTreasure, LocalMsg_FESTIVAL_SwitchTab);
    else FuncUtil.checkFuncOpen(Func_XiyouTreasure);
  }
}
function showTab(hub: number, tabType: number, switchTab: number): void {
  if (UILayerMgr.ins().hasUILayer(hub)) SN.DLM(switchTab, { tabType });
  else openPanel(hub, { tabType });
}
