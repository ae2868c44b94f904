import type { Feature } from '../../../app/Feature';
import { Activity_KuafuHJXB } from '../../../ids/activities';
import { Panel_HJXBRewardUI } from '../../../ids/panels';
import { Scene_HJXB1 } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { HJXBMgr } from './HJXBMgr';
import { HJXBMsgHdlr } from './HJXBMsgHdlr';
import { HJXBRewardUI } from './HJXBRewardUI';

export const hjxb = {
  // pending: `inTeam` of `FightType_HJXB40`
  panels: { [Panel_HJXBRewardUI]: HJXBRewardUI },
  handlers: [HJXBMsgHdlr],
  playActivities: { [Activity_KuafuHJXB]: { isOpen: () => HJXBMgr.ins().isOpen(), enter: intoScene(Scene_HJXB1) } },
} satisfies Feature;
