import { openPanel } from '../../common/openPanel';
import { Activity_PlayGuildBarbecue, Activity_PlayFlyTrail } from '../../ids/activities';
import { LocalMsg_PLAYACTIVITY_Open, LocalMsg_PLAYACTIVITY_Open_Check } from '../../ids/localMessages';
import { Panel_PlayActivityOpenNoticeUI } from '../../ids/panels';
import { PlayActState_Running } from '../../ids/playActStates';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { PopupQueue } from '../../app/popups';
import { HudSection } from './HudSection';
import { MainBattleUI } from './MainBattleUI';

/** Events across servers, by their type in the table. */
const CROSS_SERVER = 4;
const FIRST_NOTICE_DELAY = 3000;

/** Says that a daily event has begun. */
export class OpenNotice extends HudSection {
  /** A notice that waits for its turn. */
  private _cachePlayActivityData: { activity_id: number } | null = null;

  /** Once in a run: what runs already. */
  checkPlayActivityOpen(): void {
    if (MainBattleUI.CHECK_PLAY_ACT_OPEN) return;
    MainBattleUI.CHECK_PLAY_ACT_OPEN = true;
    const ids = [...PlayActivityCfg.ins().getIdsByType(CROSS_SERVER), Activity_PlayFlyTrail, Activity_PlayGuildBarbecue];
    const activity_id = ids.find(runs);
    if (activity_id) this.hud.after(FIRST_NOTICE_DELAY, () => this.open({ activity_id }));
  }
  open(data: { activity_id: number }): void {
    this._cachePlayActivityData = data;
    this.checkCache();
  }
  checkCache(): void {
    const data = this._cachePlayActivityData;
    if (!data || !PopupQueue.ins().isFree()) return;
    this._cachePlayActivityData = null;
    if (runs(data.activity_id)) openPanel(Panel_PlayActivityOpenNoticeUI, data);
  }

  override listen(): void {
    this.hud.addLocalMsgListener(LocalMsg_PLAYACTIVITY_Open, (data) => this.open(data));
    this.hud.addLocalMsgListener(LocalMsg_PLAYACTIVITY_Open_Check, () => this.checkCache());
  }
}

const runs = (id: number): boolean => PlayActivityUtil.getActivityState(id) === PlayActState_Running && PlayActivityUtil.isPlayActivityFuncOpen(id);
