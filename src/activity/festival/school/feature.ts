/*
 * Gathers what the school festival adds to the app: dot rules, a message handler and the tabs. The
 * recharge page is entered twice, for the festival and for the wonderful activity, through one
 * shared builder.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalSchool';
import { Activity_WonderfulSchoolOpenContinueRecharge } from '../../../ids/activities';
import type { TabData } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_SchoolOpenContinueRecharge, Tab_SchoolOpenGift } from '../festivalTabs';
import { FestivalSchoolOpenMsgHdlr } from './FestivalSchoolOpenMsgHdlr';
import { SubSchoolOpenContinueRechUI } from './SubSchoolOpenContinueRechUI';
import { SubSchoolOpenGiftUI } from './SubSchoolOpenGiftUI';

/**
 * The data must be handed on, as its activity id decides whose rows the page lists.
 */
const continuous = (data: TabData): SubSchoolOpenContinueRechUI => new SubSchoolOpenContinueRechUI(data);

export const festivalSchool = {
  dots,
  handlers: [FestivalSchoolOpenMsgHdlr],
  activityTabs: [
    festivalTab(Tab_SchoolOpenGift, () => new SubSchoolOpenGiftUI()),
    festivalTab(Tab_SchoolOpenContinueRecharge, continuous),
    wonderfulTab(Activity_WonderfulSchoolOpenContinueRecharge, continuous),
  ],
} satisfies Feature;
