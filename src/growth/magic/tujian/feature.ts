import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tujian';

export const tujian = { dots } satisfies Feature;
