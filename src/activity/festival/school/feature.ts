import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/festivalSchool';
import { festivalTab, Tab_SchoolOpenContinueRecharge, Tab_SchoolOpenGift } from '../festivalTabs';
import { FestivalSchoolOpenMsgHdlr } from './FestivalSchoolOpenMsgHdlr';
import { SubSchoolOpenContinueRechUI } from './SubSchoolOpenContinueRechUI';
import { SubSchoolOpenGiftUI } from './SubSchoolOpenGiftUI';

export const festivalSchool = {
  dots,
  handlers: [FestivalSchoolOpenMsgHdlr],
  activityTabs: [
    festivalTab(Tab_SchoolOpenGift, () => new SubSchoolOpenGiftUI()),
    festivalTab(Tab_SchoolOpenContinueRecharge, (data) => new SubSchoolOpenContinueRechUI(data)),
  ],
} satisfies Feature;
