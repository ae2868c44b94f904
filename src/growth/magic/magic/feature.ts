import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magic';

export const magic = { dots } satisfies Feature;
