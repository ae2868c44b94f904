/*
 * Handles a tap on the ceremony's icon: it checks that the invitation still holds, asks the player
 * with the cost, and sends yes or no to the server. `JieBaiMgr` holds the state throughout, and it
 * is cleared only in the reply's callback.
 */
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { confirm } from '../../../common/tip/confirm';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { LocalMsg_JIEBAI_FORMAL_CHECK } from '../../../ids/localMessages';
import { NetMsg_JIEBAI_AgreeJieBai } from '../../../ids/netMessages';
import { Panel_MarryUI } from '../../../ids/panels';
import { JieBaiCfg } from '../../../social/jiebai/JieBaiCfg';
import { JieBaiMgr } from '../../../social/jiebai/JieBaiMgr';
import { Tab_JieBai } from '../../../social/marry/marryTabs';
import { UILayerMgr } from '../../UILayerMgr';
import type { HudParts } from './HudParts';

const MIN_MEMBERS = 2;

/** Asks whether the role joins the sworn-brother ceremony. One with too few members left is dropped. */
export function onJieBaiFormalGrpTab(hud: HudParts): void {
  const mgr = JieBaiMgr.ins();
  const info = mgr.getFormalJieBaiInfo();
  // Clearing and hiding go together, or the icon would go on offering a ceremony that is gone.
  if (!info || mgr.getInviteInfo().length < MIN_MEMBERS) {
    mgr.clearFormalJieBaiInfo();
    hud.jiebaiFormalGrp.visible = false;
    return;
  }
  confirm({
    msg: question(info),
    // The grade is the one the player was asked about, even if the manager's state changes while
    // the question is open.
    confirmFunc: () => answer(info.grade, true),
    cancelFunc: () => answer(info.grade, false),
    confirmStr: SN.GS('jiebai_quedingjiebai'),
    cancelStr: SN.GS('jiebai_quxiaojiebai'),
  });
}

function question({ grade, cost }: { grade: number; cost: number }): string {
  const cfg = JieBaiCfg.ins();
  // The grade decides the currency's name; what is not gold is called by the text 'goldBind2'.
  const currency = SN.GS(cfg.getHouseCostTypeByGrade(grade) === AttrType_Gold ? 'gold' : 'goldBind2');
  return StrUtil.ins().GPS('jiebai_grade_start_tip_text', cost, cfg.getHouseGradeNameByGrade(grade), currency);
}

/**
 * A refusal is sent too, with `accept` false; role and title ids are read at the time of the
 * answer.
 */
function answer(grade: number, accept: boolean): void {
  const mgr = JieBaiMgr.ins();
  const params = {
    roleId: mgr.getFaQiPersonRoleId(),
    jieBaiTypeId: grade,
    jieBaiNameId: mgr.getTitleHeadId(),
    lastNameId: mgr.getTitleFootId(),
    accept,
  };
  NetMsgHdlr.ins().requestMsg(NetMsg_JIEBAI_AgreeJieBai, params, () => {
    if (accept) SN.AMTK('jiebai_dengdaiqueren');
    mgr.clearFormalJieBaiInfo();
    if (accept && !UILayerMgr.ins().hasUILayer(Panel_MarryUI)) UILayerMgr.ins().loadUILayer(Panel_MarryUI, { tabType: Tab_JieBai });
    // Sent last, so that listeners find the invitation already cleared.
    SN.DLM(LocalMsg_JIEBAI_FORMAL_CHECK);
  });
}
