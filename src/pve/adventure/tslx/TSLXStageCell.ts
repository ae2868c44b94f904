/*
 * Draws one stage of the strip: its number, its two marks and a picture of what waits there. The
 * kind that TSLXCfg gives for the stage decides between buff, box, another player's figure and a
 * monster's model. `show` goes through all of these on every call, so a cell can be handed another
 * stage.
 */
import { MonsterCfg } from '../../../battle/MonsterCfg';
import { SN } from '../../../boot/SN';
import { kv2SkinDatas } from '../../../common/idSets';
import { McCompGrp } from '../../../common/McCompGrp';
import { showcase } from '../../../common/model/showcase';
import * as Aux from '../../../ids/auxTypes';
import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';
import { Stage_Box, Stage_Buff, Stage_Player, TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';

const BOSS_FRAME_RATE = 12;
const BOSS_SCALE = 0.75;
const SHOWN_LOOKS = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_jingling, Aux.AuxType_shenbing, Aux.AuxType_title];

/** One stage of the strip: its number, and who or what waits there. */
export class TSLXStageCell extends Component {
  declare guanqiaLabel: Label;
  declare buffImg: Image;
  declare boxImg: Image;
  declare playerGrp: Group;
  declare mcGrp: Group;
  declare passImg: Image;
  declare selImg: Image;

  /** `passed` and `sel` are the marks; what waits shows only on stages that are not behind the role. */
  show(stage: number, { waits, passed, sel }: { waits: boolean; passed: boolean; sel: boolean }): void {
    this.guanqiaLabel.text = SN.GS('di') + stage + SN.GS('guan');
    this.passImg.visible = passed;
    this.selImg.visible = sel;
    // Kind 0 keeps a stage without a monster, so no monster id is looked up for it.
    this.showKind(stage, waits ? TSLXCfg.ins().getGuanqiaType(stage) : 0);
  }
  private showKind(stage: number, kind: number): void {
    // Monsters are what is left over: a kind above 0 counts as one unless it is listed here, so a
    // new kind without a fight has to join the list.
    const isMonster = kind > 0 && ![Stage_Box, Stage_Buff, Stage_Player].includes(kind);
    this.buffImg.visible = kind === Stage_Buff;
    this.boxImg.visible = kind === Stage_Box;
    showcase(this.playerGrp, { figure: kind === Stage_Player ? opponent() : undefined });
    const model = isMonster ? MonsterCfg.ins().getResKey(TSLXCfg.ins().getMonsterId(stage)) : '';
    showcase(this.mcGrp, { model }, { frameRate: BOSS_FRAME_RATE, scale: BOSS_SCALE });
  }
}

/** The figure of the player whose line-up guards the stage. */
function opponent(): McCompGrp {
  const image = TSLXMgr.ins().getImageInfo();
  const figure = new McCompGrp(image?.career);
  const looks = kv2SkinDatas(image?.skins);
  // A slot that the other player has no look for is left out, not handed on as undefined.
  const shown = SHOWN_LOOKS.flatMap((slot) => (slot in looks ? [[slot, looks[slot]]] : []));
  // The role's own slot takes the career, or 0 while there is no image info.
  figure.refresh({ [Aux.AuxType_role]: image?.career ?? 0, ...Object.fromEntries(shown) });
  return figure;
}
