import type { SceneNode } from '../../platform/SceneNode';
import { ScaleMode_Taller, ScaleMode_Wider, UILayerParam } from '../UILayerParam';

const isMode = (mode: number): boolean => UILayerParam.ADAPT_SCREEN && UILayerParam.SCALE_MODE === mode;
const widthMore = (): number => UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH;
const heightMore = (): number => UILayerParam.LOGIC_HEIGHT - UILayerParam.DEF_LOGIC_HEIGHT;

/** To the middle of a wider screen. On a taller one it goes down by a share of what that has more: 0 stays with the top, 1 with the lower edge. */
export function shiftContent(node: SceneNode, share = 1): void {
  if (isMode(ScaleMode_Wider)) node.x += widthMore() / 2;
  else if (isMode(ScaleMode_Taller)) node.y += heightMore() * share;
}

/** A background picture covers the whole screen, also what lies above a root that is moved down. */
export function fitBackground(node: SceneNode): void {
  const { LOGIC_WIDTH_LT_DEF, LOGIC_SCALE, LOGIC_SCALE2, SCREEN_OFFSET_Y, DEF_LOGIC_WIDTH } = UILayerParam;
  const isTaller = isMode(ScaleMode_Taller);
  if (!isTaller && !isMode(ScaleMode_Wider)) return;
  if (!isTaller && LOGIC_WIDTH_LT_DEF) return void (node.x += widthMore() / 2);
  const scale = SCREEN_OFFSET_Y > 0 ? LOGIC_SCALE2 : LOGIC_SCALE;
  node.scaleX = node.scaleY = scale;
  if (isTaller) node.x -= (DEF_LOGIC_WIDTH * (scale - 1)) / 2;
  node.y -= Math.max(SCREEN_OFFSET_Y, 0);
}

/** What the screens of the login module do once: content stays in reach, the background fills the rest. */
export function adaptLoginScreen(content: SceneNode, background: SceneNode): void {
  const { SCREEN_OFFSET_Y, STAGE_HEIGHT, DEF_STAGE_HEIGHT } = UILayerParam;
  if (isMode(ScaleMode_Taller) && SCREEN_OFFSET_Y > 0) content.y += STAGE_HEIGHT - DEF_STAGE_HEIGHT - SCREEN_OFFSET_Y;
  else shiftContent(content);
  fitBackground(background);
}
