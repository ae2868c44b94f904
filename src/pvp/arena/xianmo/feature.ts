import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { FightType_LateStart68 } from '../../../ids/fightTypes';
import { Panel_ArenaUI, Panel_XianmoRankUI } from '../../../ids/panels';
import { Tab_Xianmo } from '../arenaTabs';
import { XianmoMgr } from './XianmoMgr';
import { XianmoMsgHdlr } from './XianmoMsgHdlr';
import { XianmoRankUI } from './XianmoRankUI';

export const xianmo = {
  panels: { [Panel_XianmoRankUI]: XianmoRankUI },
  handlers: [XianmoMsgHdlr],
  fights: {
    [FightType_LateStart68]: {
      showResult: () => {
        XianmoMgr.ins().setIsBattleFlag(false);
        return false; // the ordinary panel shows it
      },
      followUp: () => openPanel(Panel_ArenaUI, { tabType: Tab_Xianmo }),
    },
  },
} satisfies Feature;
