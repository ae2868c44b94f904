import { openInTurn } from '../../app/popups';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { FightType_CQZD, FightType_Guaji, FightType_Guanqia, FightType_PetCapture } from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { textEntry } from '../../platform/ui/TextInput';
import { GainTipsNty2Reward, onNotifyReward } from '../../role/GainReward';
import type { GainTipsNty } from '../battleRecord';
import { captureOutcome, doIt_afterResult, isOnlyWatched } from '../challenge';
import { fightRules } from '../fightRules';
import { GuajiTrigger } from '../GuajiTrigger';
import { PetCaptureMgr } from '../PetCaptureMgr';

/** How a fight has ended. */
export interface FightEnd {
  fightType: number;
  param1: number;
  won: boolean;
  gainTipsNty?: GainTipsNty | null;
}

/** Floating tips of what was gained. */
export const tellGains = (gains: GainTipsNty): void => onNotifyReward({ reward: GainTipsNty2Reward(gains) });

/** The role fights its way on by itself while the player uses a panel or types. */
const isAside = (fightType: number): boolean =>
  fightType === FightType_Guanqia && GuajiTrigger.ins().getAutoFight() && (UILayerMgr.ins().getUILayerCount() > 0 || !!textEntry.input);

/** Shows how a fight ended; its panel says what follows. Idle fights and those of others just end. */
export function showResult(end: FightEnd): void {
  const { fightType, param1, won, gainTipsNty } = end;
  const open = (panel: number): void => openPanel(panel, { fightType, param1, gainTipsNty });
  if (fightRules(fightType).showResult?.(end)) return;
  if (fightType === FightType_Guaji || isOnlyWatched(fightType)) return;
  if (fightType === FightType_PetCapture)
    return PetCaptureMgr.ins().isCaptureSuc() ? SN.AMT(captureOutcome(param1)) : open(Panel.Panel_CaptureFailUI);
  if (fightType === FightType_CQZD) return open(Panel.Panel_BattleWinCQZDUI);
  if (isAside(fightType)) {
    if (!won) return openInTurn(Panel.Panel_BattleFailUI, { fightType, param1 });
    if (gainTipsNty) tellGains(gainTipsNty);
    return doIt_afterResult(fightType, param1);
  }
  if (won) return open(Panel.Panel_BattleWinUI);
  open(gainTipsNty ? Panel.Panel_BattleFailRewardUI : Panel.Panel_BattleFailUI);
}
