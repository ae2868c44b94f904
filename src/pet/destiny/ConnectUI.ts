/*
 * Shows the board and the attributes of the chosen destiny at its present and next level. Who sits
 * where is read once when the panel is made, while the levels are read anew from `ConnectMgr` at
 * each redraw. A tap changes `selectId`, which reaches the step logic of `NodeUpUI` through
 * `lineId`.
 */
import type { BgComp } from '../../boot/ui/BgComp';
import * as Net from '../../ids/netMessages';
import type { Label, Parts } from '../../platform/ui/controls';
import type { ConnectCell } from './ConnectCell';
import { ConnectCfg } from './ConnectCfg';
import { ConnectMgr } from './ConnectMgr';
import { connectLine } from './lines';
import { NodeUpUI } from './NodeUpUI';
import { PetDestinyUtil } from './PetDestinyUtil';

/** Ten positions on which the active destinies are connected; each connection is raised by itself. */
export class ConnectUI extends NodeUpUI {
  readonly pskinName = 'connectUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_PETDESTINY_onTmGangedInfoNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare connectCompList: Parts<ConnectCell, 10>;
  declare attrLabelList: Parts<Label, 4>;
  declare nextAttrLabelList: Parts<Label, 4>;

  protected override readonly descKey = 'pet_destiny_connect_desc';
  protected readonly line = connectLine;
  protected readonly stepMsg = Net.NetMsg_PETDESTINY_TmGanged;
  private readonly connectIds = ConnectMgr.ins().getConnectIds();
  /**
   * Needs `connectIds`, so it has to stay below that field. The first occupied position is chosen,
   * or 0 if there is none.
   */
  private selectId = this.connectIds.find((id) => id > 0) ?? 0;

  /**
   * With 0 `mayRaise` refuses the step and tells the player.
   */
  protected get lineId(): number {
    return this.selectId;
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.connectCompList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.selectTab(i), false));
  }
  /**
   * Among the parts drawn here only the cells carry dots, so attributes and cost stay as they are.
   */
  protected override onDotsChanged(): void {
    this.refreshCells();
  }

  /** An empty position can't be chosen. A run goes on with the new choice. */
  private selectTab(position: number): void {
    if (!this.connectIds[position]) return;
    this.selectId = this.connectIds[position];
    this.refresh();
  }
  protected override refresh(): void {
    this.refreshCells();
    this.refreshAttrs();
    this.refreshCost();
  }
  private refreshCells(): void {
    // The test for an id above 0 is needed: with nobody connected `selectId` is 0 as well, and all
    // the empty positions would be marked as chosen.
    this.connectCompList.forEach((cell, i) => cell.show(this.connectIds[i], this.connectIds[i] > 0 && this.connectIds[i] === this.selectId));
  }
  private refreshAttrs(): void {
    const { selectId: id } = this;
    const cfg = ConnectCfg.ins();
    const lv = ConnectMgr.ins().getConnectLv(id);
    PetDestinyUtil.refreshAttrsLabels(cfg.getAttrs(id, lv), this.attrLabelList);
    // At the top level there is no row for `lv + 1`, so the labels are told of it through `isTop`.
    const isTop = lv >= cfg.getConnectMaxLv();
    PetDestinyUtil.refreshAttrsLabels(cfg.getAttrs(id, lv + 1), this.nextAttrLabelList, { isTop });
  }
}
