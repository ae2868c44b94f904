/*
 * Lists what the souls and the tactics of one shenmo add up to, beside the pill totals and the
 * fighting power of the souls. Both lists use the same row class and the same helper for their
 * rows, and a refresh replaces their sources with fresh values from the manager. Notices about
 * souls and pills ask for that redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { McCompGrp } from '../../../common/McCompGrp';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { NetMsg_AUX2_onAux2UsePillNty, NetMsg_YJSM_onYinghunInfoNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { Aux2Mgr } from '../Aux2Mgr';
import type { AttrVal } from '../attrVals';
import { AttrItem04_IR, type AttrRow } from './AttrItem04_IR';

/** What the souls and the tactics of one shenmo give, and the pills of all. */
export class SubYinghunDetailUI extends PanelUILayer<{ auxId?: number } | void> {
  readonly pskinName = 'subYinghunDetailUISkin';
  protected override readonly redrawsOn = [NetMsg_YJSM_onYinghunInfoNty, NetMsg_AUX2_onAux2UsePillNty];
  declare bkImg: SceneNode;
  declare bgComp: BgComp;
  declare mcGrp: Group;
  declare attrScroller1: Scroller;
  declare attrScroller2: Scroller;
  declare pillHpLabel: Label;
  declare pillAtkLabel: Label;
  declare pillDefLabel: Label;
  declare fcComp: FcCell;
  private readonly attrList1 = new ArrayCollection<AttrRow>();
  private readonly attrList2 = new ArrayCollection<AttrRow>();
  private readonly mcCompGrp = new McCompGrp(RoleMgr.ins().getProfession());

  /**
   * 0 means that no shenmo was named. The totals are then asked for id 0, unlike in
   * SubYJSMYingHunUI, which falls back to shenmo 1.
   */
  private get auxId(): number {
    return this.data?.auxId ?? 0;
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.bkImg, true);
    this.mcCompGrp.standIn(this.mcGrp);
    for (const [scroller, dp] of [[this.attrScroller1, this.attrList1] as const, [this.attrScroller2, this.attrList2] as const]) {
      this.bindList(scroller, { dp, ir: AttrItem04_IR, irsn: 'attr_item04', layout: new TileLayout({ requestedColumnCount: 3 }) });
      scroller.scrollPolicyH = 'off';
    }
  }
  protected override refresh(): void {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
    // Stands in for an empty list, so that a scroller holds one row with a text instead of no row.
    const nothing: AttrRow = { attrType: 0, attrVal: 0, otherStr: SN.GS('wu') };
    const rows = (attrs: readonly AttrVal[]): AttrRow[] => (attrs.length ? attrs.map((attr) => ({ ...attr, connector: '：' })) : [nothing]);
    this.attrList1.source = rows(mgr.getYinghunTotalAttr(this.auxId));
    this.attrList2.source = rows(mgr.getTacticsTotalAttr(this.auxId));
    // The pill getters take no id, so these three labels are the same whichever shenmo is shown.
    this.pillHpLabel.text = String(mgr.getPillTotalHp());
    this.pillAtkLabel.text = String(mgr.getPillTotalAtk());
    this.pillDefLabel.text = String(mgr.getPillTotalDef());
    UIUtil.setFcComp(this.fcComp, mgr.getYinghunTotalFc(this.auxId));
    // Without an id there is nothing to show, and the group stays as it was.
    if (this.auxId) this.mcCompGrp.refresh({ [AuxType_yijieshenmo]: this.auxId });
  }
}
