import type { Feature } from '../../../app/Feature';
import { WeekendMonopolyMsgHdlr } from './WeekendMonopolyMsgHdlr';

export const weekend = { handlers: [WeekendMonopolyMsgHdlr] } satisfies Feature;
