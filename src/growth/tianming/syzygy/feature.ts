import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/syzygy';

export const syzygy = { dots } satisfies Feature;
