import { UILayerParam } from '../../boot/UILayerParam';
import { fitScreen, lowerBackdrop, move, shrinkIfLow, widenBackdrop } from '../fit';
import type { HudParts } from './HudParts';

/** What stands at the right or at the bottom goes with its edge; bands over the whole screen grow. */
export function fitHud(hud: HudParts): void {
  fitScreen(
    (more) => widen(hud, more),
    (more) => heighten(hud, more),
  );
}

function widen(hud: HudParts, more: number): void {
  move('x', more, hud.mapGrp, hud.forenoticeGrp, hud.rightSysGrp, hud.battleGrp, hud.privateChatGrp, hud.chatFaceBtn, hud.chatSendBtn);
  hud.chatGrp.width = hud.chatBgImg.width = UILayerParam.LOGIC_WIDTH;
  for (const node of [hud.chatScroller, hud.chatSendGrp, hud.chatEditBgImg, hud.chatEdit]) node.width += more;
  move('x', more / 2, hud.tipBtnGrp1, hud.tipBtnGrp2);
  widenBackdrop(hud.blackBgImg, hud.townBgGrp);
}

function heighten(hud: HudParts, more: number): void {
  move('y', more, hud.leftSysGrp, hud.battleGrp, hud.chatGrp, hud.taskGrp, hud.privateChatGrp, hud.tipBtnGrp1, hud.tipBtnGrp2);
  lowerBackdrop(more, hud.townBgGrp);
  shrinkIfLow(hud.rightTopGrp, hud.actGrp);
}
