/*
 * Fits the role creation screen to logic sizes that differ from the default. Without ADAPT_SCREEN
 * nothing moves; otherwise SCALE_MODE picks the branch for wider or taller screens, and other
 * modes leave the groups alone. Both branches take their sizes from UILayerParam and shift the
 * groups relative to where they stand, so a second call on the same groups would move them again.
 */
import type { SceneNode } from '../../platform/SceneNode';
import { ScaleMode_Taller, ScaleMode_Wider, UILayerParam } from '../UILayerParam';

/** The backgrounds cover the whole screen about its middle, the controls keep their size. */
export function adaptCreateRoleScreen({ bgGrp, pgGrp, uiGrp }: Record<'bgGrp' | 'pgGrp' | 'uiGrp', SceneNode>): void {
  const { ADAPT_SCREEN, SCALE_MODE } = UILayerParam;
  if (!ADAPT_SCREEN) return;
  if (SCALE_MODE === ScaleMode_Wider) adaptWider(bgGrp, pgGrp, uiGrp);
  else if (SCALE_MODE === ScaleMode_Taller) adaptTaller(bgGrp, pgGrp, uiGrp);
}

function adaptWider(bgGrp: SceneNode, pgGrp: SceneNode, uiGrp: SceneNode): void {
  const { LOGIC_WIDTH: W, DEF_LOGIC_WIDTH: DW, DEF_LOGIC_HEIGHT: DH, LOGIC_SCALE2, SCREEN_OFFSET_Y, LOGIC_WIDTH_LT_DEF } = UILayerParam;
  for (const group of [bgGrp, pgGrp]) {
    group.scaleX = group.scaleY = LOGIC_SCALE2;
    // Half of the growth is taken back: with DW 720 and W 600 that is 720 * 0.2 / 2 = 72.
    if (LOGIC_WIDTH_LT_DEF) group.x -= (DW * (DW / W - 1)) / 2;
    else group.y -= SCREEN_OFFSET_Y || (DH * (W / DW - 1)) / 2;
  }
  uiGrp.x += (W - DW) / 2;
}

function adaptTaller(bgGrp: SceneNode, pgGrp: SceneNode, uiGrp: SceneNode): void {
  const {
    LOGIC_WIDTH: W,
    LOGIC_HEIGHT: H,
    DEF_LOGIC_HEIGHT: DH,
    LOGIC_SCALE: S,
    LOGIC_SCALE2: S2,
    SCREEN_OFFSET_Y: OY,
    LOGIC_HEIGHT_LT_DEF,
  } = UILayerParam;
  const isMoved = OY > 0;
  for (const group of [bgGrp, pgGrp]) {
    group.scaleX = group.scaleY = isMoved ? S2 : S;
    if (!LOGIC_HEIGHT_LT_DEF) group.x -= (W * (S - 1)) / 2;
    else group.y -= (H * (S - 1)) / 2 + (isMoved ? (H * (S2 - 1)) / 2 : 0);
  }
  if (isMoved) bgGrp.y -= LOGIC_HEIGHT_LT_DEF ? 2 * OY : OY;
  uiGrp.y += (H - DH) / 2;
}
