/*
 * Gathers what ascending adds to the game into one object: panels by id, list cells, message
 * handlers, a look, town icons, dot rules and talent skills. It holds no state of its own. The
 * look and skill entries are functions that ask `FlyMgr` and `FlyCfg` when called, so they follow
 * the current level and tables instead of values fixed at load.
 */
import type { Feature } from '../../../app/Feature';
import { giftIcon, icon } from '../../../hud/town/townIcons';
import { PSkillOwner_FlyTalent } from '../../../battle/skillOwners';
import { Look_Fly } from '../../../common/model/slots';
import * as dots from '../../../dot/rules/fly';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { FlyCfg } from './FlyCfg';
import { FlyDiscountGiftUI } from './FlyDiscountGiftUI';
import { FlyExpExchangeUI } from './FlyExpExchangeUI';
import { FlyMgr } from './FlyMgr';
import { FlyMsgHdlr } from './FlyMsgHdlr';
import { FlyTalentDetailUI } from './FlyTalentDetailUI';
import { FlyTargetUI } from './FlyTargetUI';
import { FlyTreasureGetRewardUI } from './FlyTreasureGetRewardUI';
import { FlyTreasureUI } from './FlyTreasureUI';
import { FlyUI } from './FlyUI';
import { FlyUpDetailUI } from './FlyUpDetailUI';
import { HunliStageCell } from './HunliStageCell';
import { TalentCell, TalentLineCell, TalentPageCell } from './talentCells';

/**
 * `satisfies` checks the shape against `Feature` and still keeps the exact keys and types for
 * whoever imports `fly`. A panel listed in `smallPanels` or opened by a town icon is named by the
 * same id as in `panels`, so a changed id has to change in each of these places.
 */
export const fly = {
  panels: {
    [Panel.Panel_FlyDiscountGiftUI]: FlyDiscountGiftUI,
    [Panel.Panel_FlyExpExchangeUI]: FlyExpExchangeUI,
    [Panel.Panel_FlyTalentDetailUI]: FlyTalentDetailUI,
    [Panel.Panel_FlyTargetUI]: FlyTargetUI,
    [Panel.Panel_FlyTreasureGetRewardUI]: FlyTreasureGetRewardUI,
    [Panel.Panel_FlyTreasureUI]: FlyTreasureUI,
    [Panel.Panel_FlyUI]: FlyUI,
    [Panel.Panel_FlyUpDetailUI]: FlyUpDetailUI,
  },
  smallPanels: [Panel.Panel_FlyExpExchangeUI, Panel.Panel_FlyTalentDetailUI, Panel.Panel_FlyUpDetailUI],
  cells: { HunliStageCell, TalentCell, TalentLineCell, TalentPageCell },
  handlers: [FlyMsgHdlr],
  looks: { [Look_Fly]: { own: () => FlyMgr.ins().getLv() } },
  townIcons: {
    gifts: [giftIcon('flyDiscountGiftGrp', Act.Activity_KaifuFlyDiscountGift, Panel.Panel_FlyDiscountGiftUI)],
    recharges: [icon('flyTargetGrp', Act.Activity_KaifuFlyTarget, Panel.Panel_FlyTargetUI, { dot: Badge.FlyTarget })],
    draws: [icon('flyTreasureGrp', [Act.Activity_WonderfulFlyTreasure, Act.Activity_TreasureFlyEquip], Panel.Panel_FlyTreasureUI)],
  },
  dots,
  skills: { [PSkillOwner_FlyTalent]: { passiveType: (id) => FlyCfg.ins().getTalentPSkillPassiveType(id) } },
} satisfies Feature;
