import type { Feature } from '../../../app/Feature';
import { Panel_HJXBRewardUI } from '../../../ids/panels';
import { HJXBMsgHdlr } from './HJXBMsgHdlr';
import { HJXBRewardUI } from './HJXBRewardUI';

export const hjxb = {
  // pending: `inTeam` of `FightType_HJXB40`
  panels: { [Panel_HJXBRewardUI]: HJXBRewardUI },
  handlers: [HJXBMsgHdlr],
} satisfies Feature;
