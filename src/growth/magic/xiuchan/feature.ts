import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/xiuchan';

export const xiuchan = { dots } satisfies Feature;
