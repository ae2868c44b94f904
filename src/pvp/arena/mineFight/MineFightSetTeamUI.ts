/*
 * Arranges one team on the manager's display copy, which resetDisplayTeamInfo must have filled
 * before the panel opens. Taps on places and candidates change that copy and raise a local
 * message, which redraws both the team and the list. The server learns of it only when the player
 * saves; closing the panel otherwise sends nothing.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { LocalMsg_MINEFIGHT_DisplayTeamChange } from '../../../ids/localMessages';
import { NetMsg_AUX2_onAux2InstanceInfoNty, NetMsg_MINEFIGHT_SaveTeam } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type List, type Parts } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { UnitRow } from '../../../pve/adventure/lineup/UnitRow';
import { TSLXUtil } from '../../../pve/adventure/tslx/TSLXUtil';
import { MineFightMgr } from './MineFightMgr';
import { MineFightUtil } from './MineFightUtil';
import { fillTeam } from './teamSlots';

interface Candidate {
  typeId: number;
  gameObjectType: number;
  /** The number of the team that is arranged. */
  index: number;
}

/** Chooses who is in a team. A tap on a place empties it. */
export class MineFightSetTeamUI extends PanelUILayer<{ gameObjectType: number; index: number; isDig: boolean }> {
  readonly pskinName = 'mineFightSetTeamUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX2_onAux2InstanceInfoNty];
  protected override readonly redrawsOnLocal = [LocalMsg_MINEFIGHT_DisplayTeamChange];
  declare bgComp: BgComp;
  declare titleLabel: Label;
  declare unitCompList: Parts<UnitCell, 3>;
  declare unitList: List<Candidate>;
  declare noUnitLabel: Label;
  declare saveBtn: Button;
  private readonly candidates = new ArrayCollection<Candidate>();

  /**
   * Read anew each time, because delDisplayTeamId puts a new array in place of the old one; a kept
   * reference would still hold the removed unit.
   */
  private get team(): ReturnType<MineFightMgr['getDisplayTeamByType']> {
    return MineFightMgr.ins().getDisplayTeamByType(this.data.gameObjectType, this.data.index);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.titleLabel.text = MineFightUtil.getTeamNameByIndex(this.data.index);
    this.bindList(this.unitList, { dp: this.candidates, ir: MineFightSetTeamItem_IR, irsn: 'lineup_unititem' });
    this.unitCompList.forEach((slot, place) => this.bindTap(slot, () => this.remove(place)));
    this.bindTap(this.saveBtn, () => this.save());
  }
  private remove(place: number): void {
    const { gameObjectType, index } = this.data;
    if (!this.team[place]) return;
    // Those behind move up: from ids 7, 9, 4 a tap on the first place leaves 9, 4. The order
    // matters, since MineFightUtil.MineTeamPower takes the first unit of a digging team as its
    // leader.
    MineFightMgr.ins().delDisplayTeamId(gameObjectType, index, this.team[place].id);
    SN.DLM(LocalMsg_MINEFIGHT_DisplayTeamChange);
  }
  private save(): void {
    const { gameObjectType: type, index, isDig } = this.data;
    // Sends the ids in the order of the places. An empty team is sent as an empty list.
    this.requestOnce(NetMsg_MINEFIGHT_SaveTeam, { type, index, isDig, unitIds: this.team.map(({ id }) => id) }, () => this.close());
  }

  protected override refresh(): void {
    const { gameObjectType, index } = this.data;
    fillTeam(this.unitCompList, gameObjectType, this.team, true);
    // Leaves out whoever is in any display team of this kind, not just in the one shown, so nobody
    // can be put into two of them.
    this.candidates.source = MineFightMgr.ins()
      .getFreeUnitIds(gameObjectType)
      .map((typeId) => ({ typeId, gameObjectType, index }));
    // Has to follow the new source, whose length it reads.
    this.noUnitLabel.visible = !this.candidates.length;
  }
}

/** Who could join: a tap does it. */
export class MineFightSetTeamItem_IR extends UnitRow<Candidate> {
  protected override onUIComplete(): void {
    this.bindTap(this, () => this.join());
  }
  protected drawUnit(): void {
    const { gameObjectType, typeId } = this.data;
    TSLXUtil.initTeamAuxComp(this, gameObjectType, typeId, false);
  }
  private join(): void {
    const { gameObjectType, typeId, index } = this.data;
    // The limit is looked up by aux type, not by kind. A type without a limit gives 0, so nobody
    // can join.
    const size = MineFightUtil.getMineTeamMaxCountByType(gameObjectType2AuxType(gameObjectType)) ?? 0;
    if (MineFightMgr.ins().getDisplayTeamByType(gameObjectType, index).length >= size) return SN.AMTK('minefight_teamfull_key');
    // The manager checks neither room nor duplicates: the line above sees to the room, and the
    // list offers only units that are still free.
    MineFightMgr.ins().addDisplayTeamId(gameObjectType, index, typeId);
    SN.DLM(LocalMsg_MINEFIGHT_DisplayTeamChange);
  }
}
