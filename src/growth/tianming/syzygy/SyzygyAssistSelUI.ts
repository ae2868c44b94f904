/*
 * Lets the player pick a companion for one support site of a beast, and shows the one that stands
 * there now. The beast and the site come with the panel's data, and the kind of companion follows
 * from them through the configuration. `things` supplies the candidates for the rows and
 * `refreshWorn` draws the present supporter. The rows send the request themselves; the panel
 * closes on the local message about the slot.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import { gameObjectType2AuxType } from '../../../common/gameObjects';
import { show } from '../../../common/item/cellParts';
import { getFcValueStr, initAuxColourItemName } from '../../../common/UIUtil';
import { LocalMsg_SYZYGY_AssistSlot } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import type { Group, Label } from '../../../platform/ui/controls';
import type { UnitCell } from '../../../pve/adventure/lineup/UnitCell';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { type Candidate, SyzygyAuxiliaryItem_IR } from './SyzygyAuxiliaryItem_IR';
import { SyzygyCfg } from './SyzygyCfg';
import { SyzygyMgr } from './SyzygyMgr';
import { SyzygyUtil } from './SyzygyUtil';

/** The companions that can support a beast from one site. */
export class SyzygyAssistSelUI extends ChooserUI<Candidate, { hetiId: number; site: number }> {
  readonly pskinName = 'syzygyAssistSelUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_SYZYGY_onHetiNty, Net.NetMsg_AUX2_onAux2InstanceInfoNty];
  /** Names the kind of companion that the site takes. */
  declare typeLabel: Label;
  declare wornGrp: Group;
  declare headComp: UnitCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  protected readonly cell = { ir: SyzygyAuxiliaryItem_IR, irsn: 'syzygyAuxiliary_item', columns: 1 };

  private get gameObject(): number {
    // Sites count from 1, so site 1 reads entry 0. A site that is not configured gives 0, which
    // `refreshWorn` treats as no kind at all.
    return SyzygyCfg.ins().getBeastZhuzhanObjectById(this.data.hetiId)[this.data.site - 1] ?? 0;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_SYZYGY_AssistSlot, () => this.close());
  }
  protected things(): Candidate[] {
    const { gameObject, data } = this;
    const ids = SyzygyMgr.ins().getIdsNoLvByGameObjectType(gameObject, data.site, data.hetiId);
    // Each row receives the beast and the site along with the companion, so it can send its
    // request without asking the panel.
    return ids.map((typeId) => ({ ...data, gameObject, typeId }));
  }
  protected refreshWorn(): void {
    const { gameObject, headComp, nameLabel } = this;
    // An empty site has no info, in which case `typeId` becomes 0 and the group for the present
    // supporter is hidden.
    const { idx: typeId = 0 } = SyzygyMgr.ins().getZhuzhanInfoBySite(this.data.hetiId, this.data.site) ?? {};
    this.typeLabel.text = SyzygyUtil.getObjectTypeName(gameObject);
    show(typeId > 0, this.wornGrp);
    // The name of the kind is already set by now, so it also appears for an empty site. The
    // lookups below need a real companion and a real kind.
    if (!typeId || !gameObject) return;
    const auxType = gameObjectType2AuxType(gameObject);
    SyzygyUtil.initTeamAuxComp(headComp, false);
    SyzygyUtil.loadTeamAuxComp(headComp, gameObject, typeId);
    show(false, headComp.nameLabel, headComp.lvLabel);
    nameLabel.text = Aux2Mgr.ins().getMgr(auxType).getName(typeId);
    initAuxColourItemName(nameLabel, typeId, auxType, true);
    this.fcLabel.text = getFcValueStr(SyzygyUtil.getFcByParams(null, gameObject, typeId));
  }
}
