/*
 * Lets the player put one companion on a place of the line-up and sends the changed line-up to the
 * server. The place number ties the parts together: it is the index in `battles`, in the list of
 * buttons and in the list of cells. Opening copies the line-up from `data`; `refresh` draws from
 * that copy and from the manager, while a tap on a button builds a new line-up, requests it and
 * closes the popup.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { LocalMsg_AUX2_BattleChange } from '../../ids/localMessages';
import { NetMsg_AUX2_onAux2ChangeBattleState, NetMsg_AUX2_onAux2InfoNty, NetMsg_AUX2_onAux2InstanceInfoNty } from '../../ids/netMessages';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button } from '../../platform/ui/controls';
import { Aux2Mgr } from './Aux2Mgr';
import { Aux2Util } from './Aux2Util';
import type { CompanionCell } from './CompanionCell';

export interface LineupData {
  auxType: number;
  /** The companion that is to get a place. */
  typeId: number;
  /** The present line-up: a type id for each place, 0 for an empty one. */
  battles: readonly number[];
}

/** Chooses the place of a companion in the line-up. */
export abstract class LineupPopup extends PanelUILayer<LineupData> {
  protected override readonly redrawsOn = [NetMsg_AUX2_onAux2InfoNty, NetMsg_AUX2_onAux2InstanceInfoNty];
  /** The shade around the panel, which some skins call otherwise. */
  declare bkImg?: SceneNode;
  declare bgImg?: SceneNode;
  declare bgComp?: BgComp;
  declare battleComp: CompanionCell;
  declare prepare1Comp: CompanionCell;
  declare prepare2Comp?: CompanionCell;
  declare prepare3Comp?: CompanionCell;
  declare battleBtn: Button;
  declare prepare1Btn: Button;
  declare prepare2Btn?: Button;
  declare prepare3Btn?: Button;
  /**
   * Copied once, so a redraw shows anew who is active and which places are empty, but keeps this
   * line-up.
   */
  private readonly battles = [...this.data.battles];

  /**
   * Place 0 is the battle button, 1 to 3 are the prepare ones; a missing button stays in the list
   * as undefined so that those after it keep their number.
   */
  private get buttons(): (Button | undefined)[] {
    return [this.battleBtn, this.prepare1Btn, this.prepare2Btn, this.prepare3Btn];
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg ?? this.bgImg);
    this.buttons.forEach((button, place) => this.bindTap(button, () => this.battle(place)));
    for (const button of this.buttons) this.addDotImg(button);
  }
  protected override refresh(): void {
    const { auxType } = this.data;
    this.buttons.forEach((button, place) => this.switchDotImg(button, Aux2Mgr.ins().getMgr(auxType).isEmptyBattlePos(place)));
    [this.battleComp, this.prepare1Comp, this.prepare2Comp, this.prepare3Comp].forEach((cell, place) => {
      const id = this.battles[place] ?? 0;
      if (!cell) return;
      cell.visible = id > 0 && Aux2Mgr.ins().getMgr(auxType).isActive(id);
      if (cell.visible) cell.data = { auxType, id, sel: false, kind: 0 };
    });
  }
  /** Not the panel's own request: the panel is closed when the reply comes. */
  private battle(place: number): void {
    const { auxType, typeId } = this.data;
    // Must be read before the companion is put in. With [5, 0, 8, 0], place 2 displaces 8, which
    // is announced once the reply comes; place 1 displaces nobody, so nothing is announced.
    const displaced = this.battles[place] ?? 0;
    const battles = [...this.battles];
    Aux2Util.battle(battles, typeId, place);
    NetMsgHdlr.ins().requestMsg(NetMsg_AUX2_onAux2ChangeBattleState, { auxType, battles }, () => {
      if (displaced > 0) SN.DLM(LocalMsg_AUX2_BattleChange, { typeId: displaced });
    });
    this.close();
  }
}
