import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { askInTurn, type Question } from '../../common/tip/confirm';
import { AttrType_Gold } from '../../ids/attrTypes';
import { LocalMsg_JIEBAI_FORMAL_CHECK } from '../../ids/localMessages';
import { NetMsg_JIEBAI_AgreeJieBai } from '../../ids/netMessages';
import { JieBaiCfg } from './JieBaiCfg';
import { JieBaiMgr, MIN_MEMBERS } from './JieBaiMgr';

/** Asks whether the role joins the ceremony that was begun. */
export class CeremonyAnswerDialog {
  /** False for a ceremony with too few members left, which is dropped. `agreed` runs when the role has joined. */
  static show(agreed?: () => void): boolean {
    if (!question()) return false;
    askInTurn('ceremony', () => question(agreed));
    return true;
  }
}

/** About the ceremony that waits now: it may be called off, and another one begun. */
function question(agreed?: () => void): Question | void {
  const mgr = JieBaiMgr.ins();
  const info = mgr.getFormalJieBaiInfo();
  if (!info || mgr.getInviteInfo().length < MIN_MEMBERS) return mgr.clearFormalJieBaiInfo();
  return {
    msg: textOf(info),
    confirmFunc: () => answer(info.grade, true, agreed),
    cancelFunc: () => answer(info.grade, false),
    confirmStr: SN.GS('jiebai_quedingjiebai'),
    cancelStr: SN.GS('jiebai_quxiaojiebai'),
  };
}
function textOf({ grade, cost }: { grade: number; cost: number }): string {
  const cfg = JieBaiCfg.ins();
  const currency = SN.GS(cfg.getHouseCostTypeByGrade(grade) === AttrType_Gold ? 'gold' : 'goldBind2');
  return StrUtil.ins().getParamStr('jiebai_grade_start_tip_text', cost, cfg.getHouseGradeNameByGrade(grade), currency);
}
function answer(grade: number, accept: boolean, agreed?: () => void): void {
  const mgr = JieBaiMgr.ins();
  const params = {
    roleId: mgr.getFaQiPersonRoleId(),
    jieBaiTypeId: grade,
    jieBaiNameId: mgr.getTitleHeadId(),
    lastNameId: mgr.getTitleFootId(),
    accept,
  };
  requestOnce(NetMsg_JIEBAI_AgreeJieBai, params, () => {
    if (accept && mgr.getFormalJieBaiInfo()) SN.AMTK('jiebai_dengdaiqueren'); // with the last yes the group is there already
    mgr.clearFormalJieBaiInfo();
    agreed?.();
    SN.DLM(LocalMsg_JIEBAI_FORMAL_CHECK);
  });
}
