/*
 * Registers the CQZD panels, message handler, activity and fight type with the client. The
 * activity and the fight title both ask CQZDMgr at the moment of use, so they follow the latest
 * push.
 */
import type { Feature } from '../../../app/Feature';
import { SN } from '../../../boot/SN';
import { sameId } from '../../../engine/ids';
import { Activity_KuafuCQZD } from '../../../ids/activities';
import { FightType_CQZD } from '../../../ids/fightTypes';
import { Panel_CQZDRankUI, Panel_CQZDRewardUI } from '../../../ids/panels';
import { Scene_CQZD } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { CQZDCfg } from './CQZDCfg';
import { CQZDMgr } from './CQZDMgr';
import { CQZDMsgHdlr } from './CQZDMsgHdlr';
import { CQZDRankUI } from './CQZDRankUI';
import { CQZDRewardUI } from './CQZDRewardUI';

function enter(): void {
  // Rounded up so that a started second still counts: with 0.3 seconds left the tip says 1 and
  // entry is refused, and only at 0 does the role go in.
  const wait = Math.ceil(CQZDMgr.ins().getReenterCountdown());
  if (wait > 0) SN.AMT(SN.GS('cqzd_reenter_cd_tip').replace('NUM', String(wait)));
  else intoScene(Scene_CQZD)();
}

/**
 * In a fight only the holder of the summit gets the title; 0 is given for everyone else.
 */
export const cqzd = {
  panels: { [Panel_CQZDRankUI]: CQZDRankUI, [Panel_CQZDRewardUI]: CQZDRewardUI },
  handlers: [CQZDMsgHdlr],
  playActivities: { [Activity_KuafuCQZD]: { isOpen: () => CQZDMgr.ins().isOpen(), enter } },
  fights: {
    [FightType_CQZD]: { titleOf: (roleId) => (sameId(roleId, CQZDMgr.ins().getTop1RoleId()) ? CQZDCfg.ins().getCQZDTitleId() : 0) },
  },
} satisfies Feature;
