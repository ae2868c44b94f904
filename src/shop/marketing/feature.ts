/*
 * Gathers the marketing panels, the activity message handler and the badge rules into one Feature
 * object. Panels are keyed by id, so code such as WeiduanConfirmUI opens the phone gift by its id
 * without importing the class.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/marketing';
import * as Panel from '../../ids/panels';
import { AttendGiftUI } from './AttendGiftUI';
import { BangPhoneReward2UI } from './BangPhoneReward2UI';
import { ClickCollectionUI } from './ClickCollectionUI';
import { DailyShareUI } from './DailyShareUI';
import { FirstShareRewardUI } from './FirstShareRewardUI';
import { H5ActivityMsgHdlr } from './H5ActivityMsgHdlr';
import { InviteGiftUI } from './InviteGiftUI';
import { WeiduanConfirmUI } from './WeiduanConfirmUI';
import { WeiduanRewardUI } from './WeiduanRewardUI';

/**
 * `satisfies` checks the shape against Feature but keeps the exact type of the object. An id in
 * `smallPanels` only makes sense if `panels` has it too.
 */
export const marketing = {
  panels: {
    [Panel.Panel_AttendGiftUI]: AttendGiftUI,
    [Panel.Panel_BangPhoneRewardUI]: BangPhoneReward2UI,
    [Panel.Panel_ClickCollectionUI]: ClickCollectionUI,
    [Panel.Panel_DailyShareUI]: DailyShareUI,
    [Panel.Panel_FirstShareRewardUI]: FirstShareRewardUI,
    [Panel.Panel_InviteGiftUI]: InviteGiftUI,
    [Panel.Panel_WeiduanConfirmUI]: WeiduanConfirmUI,
    [Panel.Panel_WeiduanRewardUI]: WeiduanRewardUI,
  },
  smallPanels: [Panel.Panel_AttendGiftUI, Panel.Panel_ClickCollectionUI, Panel.Panel_DailyShareUI, Panel.Panel_WeiduanConfirmUI],
  handlers: [H5ActivityMsgHdlr],
  dots,
} satisfies Feature;
