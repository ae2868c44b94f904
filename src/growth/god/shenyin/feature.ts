import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/shenyin';
import { ZhenfaMsgHdlr } from './ZhenfaMsgHdlr';

export const shenyin = { handlers: [ZhenfaMsgHdlr], dots } satisfies Feature;
