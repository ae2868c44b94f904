import { ScaleMode_None, ScaleMode_Taller, ScaleMode_Wider, UILayerParam } from './UILayerParam';

/** Sets how the logical screen differs from the design. The device's own bar or camera may cover some of its top. */
export function setLogicalScreen(stageWidth: number, stageHeight: number, covered = 0): void {
  const { DEF_LOGIC_WIDTH, DEF_LOGIC_HEIGHT, MAX_LOGIC_WIDTH } = UILayerParam;
  const top = Math.min(covered, stageHeight - DEF_LOGIC_HEIGHT);
  const width = Math.min(stageWidth, MAX_LOGIC_WIDTH);
  const height = stageHeight - top;
  UILayerParam.SCALE_MODE = scaleModeOf(width, height);
  UILayerParam.LOGIC_WIDTH = width;
  UILayerParam.LOGIC_HEIGHT = height;
  UILayerParam.LOGIC_WIDTH_LT_DEF = width < DEF_LOGIC_WIDTH;
  UILayerParam.LOGIC_HEIGHT_LT_DEF = height < DEF_LOGIC_HEIGHT;
  UILayerParam.LOGIC_SCALE = Math.max(width / DEF_LOGIC_WIDTH, height / DEF_LOGIC_HEIGHT);
  UILayerParam.LOGIC_SCALE2 = Math.max(width / DEF_LOGIC_WIDTH, stageHeight / DEF_LOGIC_HEIGHT);
  UILayerParam.SCREEN_OFFSET_X = (stageWidth - width) / 2;
  UILayerParam.SCREEN_OFFSET_Y = top;
  UILayerParam.STAGE_HEIGHT = stageHeight;
}

function scaleModeOf(width: number, height: number): number {
  if (height !== UILayerParam.DEF_LOGIC_HEIGHT) return ScaleMode_Taller;
  return width === UILayerParam.DEF_LOGIC_WIDTH ? ScaleMode_None : ScaleMode_Wider;
}
