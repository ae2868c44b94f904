import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tianming';

export const tianming = { dots } satisfies Feature;
