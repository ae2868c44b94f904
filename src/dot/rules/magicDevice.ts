import { dot } from '../../app/dot/rows';

/** Each part adds its own badges. */
export const reg_magicDeviceUI_subStarUI = [
  dot('Dot_magicDeviceUI_subStarUI_buildBtn_draw'),
  dot('Dot_magicDeviceUI_subStarUI_buildUI_resolveUI_draw'),
];
