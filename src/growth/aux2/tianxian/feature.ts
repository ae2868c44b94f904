import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tianxian';

export const tianxian = { dots } satisfies Feature;
