import type { Feature } from '../../../app/Feature';
import { FestivalSchoolOpenMsgHdlr } from './FestivalSchoolOpenMsgHdlr';

export const festivalSchool = { handlers: [FestivalSchoolOpenMsgHdlr] } satisfies Feature;
