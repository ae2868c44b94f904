import type { AnyPanel } from '../../app/PanelUILayer';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr, requestOnce } from '../../boot/NetMsgHdlr';
import { bindTap } from '../../boot/touch';
import { openPanel } from '../../common/openPanel';
import { underline } from '../../common/uiTouch';
import { Activity_HefuScoreRank } from '../../ids/activities';
import { LocalMsg_HEFUACTIVITY_SelTab } from '../../ids/localMessages';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_ViewHefuRank } from '../../ids/netMessages';
import { Panel_HefuActivityRankTipUI } from '../../ids/panels';
import type { Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { HefuActivityMgr } from './HefuActivityMgr';

/** Asks for the player's score. Every page has a strip of its own; one request serves them all. */
const askScore = (): void => requestOnce(NetMsg_HEFUACTIVITY_ViewHefuRank, { activityId: Activity_HefuScoreRank });

/** The player's score after a merge of servers, on a page whose rewards raise it. A tap shows what it is made of. */
export class HefuScoreStrip {
  /** `asks`: whether a claim on the page can change the score. */
  constructor(
    panel: AnyPanel,
    private readonly label: Label,
    asks: () => boolean = () => true,
  ) {
    underline(label);
    bindTap(label, () => openPanel(Panel_HefuActivityRankTipUI, { roleId: RoleMgr.ins().getRoleId() }));
    const local = LocalMsgDispatcher.ins();
    const net = NetMsgHdlr.ins();
    const refresh = (): void => this.refresh();
    const ask = (): void => {
      if (asks()) askScore();
    };
    local.addMsgListener(LocalMsg_HEFUACTIVITY_SelTab, refresh);
    net.addMsgHdlr(NetMsg_HEFUACTIVITY_ViewHefuRank, refresh);
    net.addMsgHdlr(NetMsg_ACTIVITY_ActivityGet, ask);
    panel.onClose(() => {
      local.removeMsgListener(LocalMsg_HEFUACTIVITY_SelTab, refresh);
      net.retireMsgHdlr(NetMsg_HEFUACTIVITY_ViewHefuRank, refresh);
      net.retireMsgHdlr(NetMsg_ACTIVITY_ActivityGet, ask);
    });
    refresh();
    ask();
  }
  refresh(): void {
    this.label.text = String(HefuActivityMgr.ins().getMyScore(Activity_HefuScoreRank));
  }
}
