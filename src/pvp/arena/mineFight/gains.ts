import { openPanel } from '../../../common/openPanel';
import type { Messages } from '../../../ids/messages';
import { Panel_BattleGainReward } from '../../../ids/panels';

/** Shows what a fight for a cart has brought. */
export function showGains({ gainTips }: Messages['MinefightAlertRewardNty']): void {
  if (gainTips) openPanel(Panel_BattleGainReward, { fightType: 0, gainTipsNty: gainTips });
}
