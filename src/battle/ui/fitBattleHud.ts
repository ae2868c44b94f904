import { extraHeight, ScaleMode_Wider, UILayerParam } from '../../boot/UILayerParam';
import { MainBattleUI } from '../../hud/battle/MainBattleUI';
import type { SceneNode } from '../../platform/SceneNode';
import type { BattleHudParts } from './BattleHudParts';

const move = (axis: 'x' | 'y', by: number, ...nodes: SceneNode[]): void => {
  for (const node of nodes) node[axis] += by;
};

/** Each part keeps to its edge of a larger screen. */
export function fitBattleHud(hud: BattleHudParts): void {
  const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH } = UILayerParam;
  if (ADAPT_SCREEN && SCALE_MODE === ScaleMode_Wider) {
    const more = LOGIC_WIDTH - DEF_LOGIC_WIDTH;
    hud.topGrp.width = hud.bossGrp.width = LOGIC_WIDTH;
    hud.bossHpBar.width += more;
    move('x', more, hud.descGrp, hud.skipBtn, hud.exitBtn, hud.autoSkipGrp);
    move('x', more / 2, hud.roundGrp, hud.petCaptureBtn, hud.effectGrp);
  }
  move('y', extraHeight(), ...atLowerEdge(hud));
}
/** The ways on and out of a fight stay in reach while the chat strip is open. */
export function giveWayToChat(hud: BattleHudParts): void {
  const up = MainBattleUI.CHAT_RAISE - hud.raised;
  move('y', -up, ...atLowerEdge(hud));
  move('y', up, hud.msgGrp); // what viewers say runs high above the strip, but in a group that gives way
  hud.raised = MainBattleUI.CHAT_RAISE;
}
function atLowerEdge(hud: BattleHudParts): SceneNode[] {
  const { rankGrp, starGrp, bossGrp, barrageGrp, barrageBtn, skipBtn, exitBtn, petCaptureBtn, autoSkipGrp } = hud;
  return [rankGrp, starGrp, bossGrp, barrageGrp, barrageBtn, skipBtn, exitBtn, petCaptureBtn, autoSkipGrp];
}
