/*
 * Offers the badge rules of the five-line books as a feature.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/fiveLineBook';

export const fiveLineBook = { dots } satisfies Feature;
