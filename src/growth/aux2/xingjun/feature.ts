import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/xingjun';

export const xingjun = { dots } satisfies Feature;
