import { ScaleMode_Taller, ScaleMode_Wider, UILayerParam } from '../boot/UILayerParam';
import type { SceneNode } from '../platform/SceneNode';

/** Runs the step for this kind of screen, with how much more there is of it than of the design. */
export function fitScreen(widen: (more: number) => void, heighten?: (more: number) => void): void {
  const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_HEIGHT, DEF_LOGIC_HEIGHT } = UILayerParam;
  if (!ADAPT_SCREEN) return;
  if (SCALE_MODE === ScaleMode_Wider) widen(LOGIC_WIDTH - DEF_LOGIC_WIDTH);
  if (SCALE_MODE === ScaleMode_Taller) heighten?.(LOGIC_HEIGHT - DEF_LOGIC_HEIGHT);
}

/** The pictures of the town, and the dark cover with them, fill a wider screen too. */
export function widenBackdrop(cover: SceneNode, ...pictures: readonly SceneNode[]): void {
  const { LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_SCALE, LOGIC_WIDTH_LT_DEF, MAX_LOGIC_WIDTH } = UILayerParam;
  scale(LOGIC_WIDTH / DEF_LOGIC_WIDTH, ...pictures);
  scale(LOGIC_SCALE, cover);
  if (!LOGIC_WIDTH_LT_DEF) move('y', LOGIC_WIDTH >= MAX_LOGIC_WIDTH ? 80 : 30, ...pictures);
}
/** On a taller screen they stay in the middle, on a lower one at the bottom. */
export function lowerBackdrop(more: number, ...pictures: readonly SceneNode[]): void {
  move('y', UILayerParam.LOGIC_HEIGHT_LT_DEF ? more : (more + UILayerParam.SCREEN_OFFSET_Y) / 2, ...pictures);
}
/** Columns and rows of icons get smaller on a screen that is lower than the design. */
export function shrinkIfLow(...nodes: readonly SceneNode[]): void {
  const { LOGIC_HEIGHT, DEF_LOGIC_HEIGHT, LOGIC_HEIGHT_LT_DEF } = UILayerParam;
  if (LOGIC_HEIGHT_LT_DEF) scale(LOGIC_HEIGHT / DEF_LOGIC_HEIGHT, ...nodes);
}

export function move(axis: 'x' | 'y', by: number, ...nodes: readonly SceneNode[]): void {
  for (const node of nodes) node[axis] += by;
}
export function scale(to: number, ...nodes: readonly SceneNode[]): void {
  for (const node of nodes) node.scaleX = node.scaleY = to;
}
