import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/huashen';

export const huashen = { dots } satisfies Feature;
