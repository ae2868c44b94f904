/*
 * Describes the escort play to the app as one plain record, keyed by the ids of its panels, shop,
 * activity and fights. The record holds no rules of its own: shop progress, opening state and
 * hours are arrow functions that ask YabiaoMgr and YabiaoUtil when called, so importing it reads
 * no game state.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { Activity_PlayYabiao } from '../../../ids/activities';
import { FightType_Yabiao10, FightType_Yabiao9 } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Shop_Escort } from '../../../ids/shops';
import { Car } from './Car';
import { YabiaoLanjieUI } from './YabiaoLanjieUI';
import { YabiaoMgr } from './YabiaoMgr';
import { YabiaoMsgHdlr } from './YabiaoMsgHdlr';
import { YabiaoQualityUI } from './YabiaoQualityUI';
import { YabiaoRecordUI } from './YabiaoRecordUI';
import { YabiaoRevengeUI } from './YabiaoRevengeUI';
import { YabiaoRewardUI } from './YabiaoRewardUI';
import { YabiaoUI } from './YabiaoUI';
import { YabiaoUtil } from './YabiaoUtil';

/**
 * Shared by the activity's enter and the followUp of both fights, so all three lead to the same
 * panel.
 */
const openRoad = (): void => openPanel(Panel.Panel_YabiaoUI);

/**
 * The satisfies check holds the record to Feature but keeps its exact literal type.
 */
export const escort = {
  panels: {
    [Panel.Panel_YabiaoLanjieUI]: YabiaoLanjieUI,
    [Panel.Panel_YabiaoQualityUI]: YabiaoQualityUI,
    [Panel.Panel_YabiaoRecordUI]: YabiaoRecordUI,
    [Panel.Panel_YabiaoRevengeUI]: YabiaoRevengeUI,
    [Panel.Panel_YabiaoRewardUI]: YabiaoRewardUI,
    [Panel.Panel_YabiaoUI]: YabiaoUI,
  },
  smallPanels: [Panel.Panel_YabiaoRewardUI, Panel.Panel_YabiaoRecordUI],
  handlers: [YabiaoMsgHdlr],
  cells: { Car },
  shops: { [Shop_Escort]: { progress: () => YabiaoMgr.ins().getChengbiaoCount() } },
  playActivities: {
    [Activity_PlayYabiao]: { isOpen: () => YabiaoUtil.checkInDoubleTime(), hours: () => YabiaoUtil.getDoubleHours(), enter: openRoad },
  },
  fights: { [FightType_Yabiao9]: { followUp: openRoad }, [FightType_Yabiao10]: { followUp: openRoad } },
} satisfies Feature;
