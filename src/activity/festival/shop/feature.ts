import type { Feature } from '../../../app/Feature';
import { FestivalConvertMsgHdlr } from './FestivalConvertMsgHdlr';

export const festivalShop = { handlers: [FestivalConvertMsgHdlr] } satisfies Feature;
