import { hudPicture } from '../../sandbox/pictures/hudIcons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

/** The tabs around mingge put these icons so much further to the left and up than the others. */
const MARGIN = { left: 4, top: 13 };

export const families: Family[] = [
  [
    /^image\/kaifuActivity\/(106[1-3]|1072)\b/,
    144 + MARGIN.left,
    168 + MARGIN.top,
    (name) => (pen, width, height) => {
      pen.translate(MARGIN.left, MARGIN.top);
      return hudPicture(name)(pen, width - MARGIN.left, height - MARGIN.top);
    },
  ],
];
