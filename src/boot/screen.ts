import { UILayerParam } from './UILayerParam';

const WIDER = 1;
const TALLER = 2;

/** Sets how the logical screen differs from the design. The device's own bar or camera may cover some of its top. */
export function setLogicalScreen(stageWidth: number, stageHeight: number, covered = 0): void {
  const { DEF_LOGIC_WIDTH, DEF_LOGIC_HEIGHT, MAX_LOGIC_WIDTH } = UILayerParam;
  const top = Math.min(covered, stageHeight - DEF_LOGIC_HEIGHT);
  const width = Math.min(stageWidth, MAX_LOGIC_WIDTH);
  const height = stageHeight - top;
  const mode = height === DEF_LOGIC_HEIGHT ? (width === DEF_LOGIC_WIDTH ? 0 : WIDER) : TALLER;
  Object.assign(UILayerParam, {
    SCALE_MODE: mode,
    LOGIC_WIDTH: width,
    LOGIC_HEIGHT: height,
    LOGIC_WIDTH_LT_DEF: width < DEF_LOGIC_WIDTH,
    LOGIC_HEIGHT_LT_DEF: height < DEF_LOGIC_HEIGHT,
    LOGIC_SCALE: Math.max(width / DEF_LOGIC_WIDTH, height / DEF_LOGIC_HEIGHT),
    LOGIC_SCALE2: Math.max(width / DEF_LOGIC_WIDTH, stageHeight / DEF_LOGIC_HEIGHT),
    SCREEN_OFFSET_X: (stageWidth - width) / 2,
    SCREEN_OFFSET_Y: top,
    STAGE_HEIGHT: stageHeight,
  });
}
