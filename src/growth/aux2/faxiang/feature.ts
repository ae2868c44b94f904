import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/faxiang';

export const faxiang = { dots } satisfies Feature;
