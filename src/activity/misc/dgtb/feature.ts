/*
 * Gathers in one object what the application takes from this activity: its panels, message
 * handler, reward cell, the panel that follows its fight, the town icon and the badge rules.
 * `satisfies` checks the object against `Feature` but keeps the exact types of its entries.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import { openPanel } from '../../../common/openPanel';
import * as dots from '../../../dot/rules/dgtb';
import { Badge } from '../../../ids/badges';
import { FightType_DGTB } from '../../../ids/fightTypes';
import { Func_DGTB } from '../../../ids/functions';
import type { LocalMsg_DGTB_Move } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { DGTBBoxUI } from './DGTBBoxUI';
import { DGTBMsgHdlr } from './DGTBMsgHdlr';
import { DGTBPowerBuyUI } from './DGTBPowerBuyUI';
import { DGTBRewardCell } from './DGTBRewardCell';
import { DGTBShopUI } from './DGTBShopUI';
import { DGTBUI } from './DGTBUI';

/**
 * Merges into the interface of that module, so that the payload of this message is typed there
 * with its `dir`. It adds nothing at run time.
 */
declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** A step begins; see `DGTBUtil.ts` for its ways. */
    [LocalMsg_DGTB_Move]: { dir: number };
  }
}

export const dgtb = {
  panels: {
    [Panel.Panel_DGTBUI]: DGTBUI,
    [Panel.Panel_DGTBBoxUI]: DGTBBoxUI,
    [Panel.Panel_DGTBPowerBuyUI]: DGTBPowerBuyUI,
    [Panel.Panel_DGTBShopUI]: DGTBShopUI,
  },
  handlers: [DGTBMsgHdlr],
  cells: { DGTBRewardCell },
  fights: { [FightType_DGTB]: { followUp: () => openPanel(Panel.Panel_DGTBUI) } },
  townIcons: {
    draws: [icon('dgtbGrp', [], Panel.Panel_DGTBUI, { func: Func_DGTB, dot: Badge.DGTBReward, icon: '01digongtanbao' })],
  },
  dots,
} satisfies Feature;
