import { hudPicture } from '../../sandbox/pictures/hudIcons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** Among the tabs around mingge these icons are smaller and stand lower. */
export const families: Family[] = [[/^image\/kaifuActivity\/(1064|1151)\b/, 137, 155, hudPicture]];
