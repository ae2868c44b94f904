import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/yuhun';

export const yuhun = { dots } satisfies Feature;
