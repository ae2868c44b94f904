/*
 * Shifts and stretches the finished HUD when the logical screen size differs from the design. One
 * scale mode changes only the width, the other only the height. Moves and added widths build on
 * current values, so a second run on the same HUD would shift everything again.
 */
import { UILayerParam } from '../../../boot/UILayerParam';
import { move, scale, TALLER, WIDER } from '../fit';
import type { HudParts } from './HudParts';

/** What stands at the right or at the bottom goes with its edge; bands over the whole screen grow. */
export function fitHud(hud: HudParts): void {
  if (!UILayerParam.ADAPT_SCREEN) return;
  if (UILayerParam.SCALE_MODE === WIDER) widen(hud);
  if (UILayerParam.SCALE_MODE === TALLER) heighten(hud);
}

function widen(hud: HudParts): void {
  const { LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_SCALE, LOGIC_WIDTH_LT_DEF, MAX_LOGIC_WIDTH } = UILayerParam;
  // Negative on a narrower screen; the same moves then pull inwards.
  const more = LOGIC_WIDTH - DEF_LOGIC_WIDTH;
  move('x', more, hud.mapGrp, hud.forenoticeGrp, hud.rightSysGrp, hud.battleGrp, hud.privateChatGrp, hud.chatFaceBtn, hud.chatSendBtn);
  hud.chatGrp.width = hud.chatBgImg.width = LOGIC_WIDTH;
  for (const node of [hud.chatScroller, hud.chatSendGrp, hud.chatEditBgImg, hud.chatEdit]) node.width += more;
  // Half keeps centred groups centred: 100 more in width moves them by 50.
  move('x', more / 2, hud.tipBtnGrp1, hud.tipBtnGrp2);
  scale(LOGIC_WIDTH / DEF_LOGIC_WIDTH, hud.townBgGrp);
  scale(LOGIC_SCALE, hud.blackBgImg);
  if (LOGIC_WIDTH_LT_DEF) return;
  move('y', LOGIC_WIDTH >= MAX_LOGIC_WIDTH ? 80 : 30, hud.townBgGrp);
}

function heighten(hud: HudParts): void {
  const { LOGIC_HEIGHT, DEF_LOGIC_HEIGHT, LOGIC_HEIGHT_LT_DEF, SCREEN_OFFSET_Y } = UILayerParam;
  const more = LOGIC_HEIGHT - DEF_LOGIC_HEIGHT;
  move('y', more, hud.leftSysGrp, hud.battleGrp, hud.chatGrp, hud.taskGrp, hud.privateChatGrp, hud.tipBtnGrp1, hud.tipBtnGrp2);
  move('y', LOGIC_HEIGHT_LT_DEF ? more : (more + SCREEN_OFFSET_Y) / 2, hud.townBgGrp);
  // Only a shorter screen shrinks these: 900 of 1000 in height gives a scale of 0.9.
  if (LOGIC_HEIGHT_LT_DEF) scale(LOGIC_HEIGHT / DEF_LOGIC_HEIGHT, hud.rightTopGrp, hud.actGrp);
}
