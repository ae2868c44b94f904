import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/magicDevice';

export const magicDevice = { dots } satisfies Feature;
