/*
 * Lists the tactics of one shenmo and lets each rise when enough souls have been swallowed. The
 * panel makes one row for each tactics id of the config, and a row holds two ids and looks up
 * level, lock and cost whenever it is drawn. A tap sends the request from the row, and the panel
 * redraws on the notice about souls, on the local messages for a rise and on changed dots.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { attrLine } from '../../../common/growth/attrLines';
import { showHeld } from '../../../common/growth/showHeld';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { DotUtil } from '../../../app/dot/DotUtil';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { LocalMsg_SHENMO_YinghunUpgrade, LocalMsg_SHENMO_ZhanjiUpgrade } from '../../../ids/localMessages';
import { NetMsg_AUX2_ShenmoZhanjiUpgrade, NetMsg_YJSM_onYinghunInfoNty } from '../../../ids/netMessages';
import { Panel_SubYJSMYingHunUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../Aux2Mgr';
import { toAttrPairs } from '../attrVals';
import { Dot_Tactics } from './dotKinds';

/**
 * Holds ids and no level or cost, so a row can't go on showing a value that has since changed.
 */
interface Tactics {
  auxId: number;
  tacticsId: number;
}

/** The tactics of one shenmo. They rise with the number of souls that it has swallowed. */
export class YijieshenmoTacticsUI extends PanelUILayer<{ auxId: number }> {
  readonly pskinName = 'yijieshenmoTacticsUISkin';
  protected override readonly redrawsOn = [NetMsg_YJSM_onYinghunInfoNty];
  protected override readonly redrawsOnLocal = [LocalMsg_SHENMO_YinghunUpgrade, LocalMsg_SHENMO_ZhanjiUpgrade];
  declare bgComp: BgComp;
  declare soulCntLabel: Label;
  declare yinghunBtn: Button;
  declare tacticsScroller: Scroller;
  private readonly tactics = new ArrayCollection<Tactics>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.yinghunBtn, () => {
      // The id has to go along, because the soul panel falls back to shenmo 1 without it.
      openPanel(Panel_SubYJSMYingHunUI, { auxId: this.data.auxId });
      this.close();
    });
    const layout = new VerticalLayout({ gap: 8 });
    this.bindList(this.tacticsScroller, { dp: this.tactics, ir: TacticsItem_IR, irsn: 'yijieshenmo_tacticsitem', layout });
  }
  /**
   * The dots are drawn by the rows in dataChanged, so a change of dots takes a redraw of the list.
   */
  protected override onDotsChanged(): void {
    this.refresh();
  }
  protected override refresh(): void {
    const { auxId } = this.data;
    this.soulCntLabel.text = String(Aux2Mgr.ins().getMgr(AuxType_yijieshenmo).getYinghunTotalSoulCnt(auxId));
    // Locked tactics are listed too, and their rows tell when they open. The ids are the same each
    // time; the new source is what has the rows draw again.
    this.tactics.source = Aux2Mgr.ins()
      .getCfg(AuxType_yijieshenmo)
      .getAllTacticsIds()
      .map((tacticsId) => ({ auxId, tacticsId }));
  }
}

export class TacticsItem_IR extends PanelRow<Tactics> {
  declare iconImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare attrLabel: Label;
  /** Souls that the next level asks for. */
  declare needGrp: Group;
  declare needLabel: Label;
  declare upBtn: Button;
  declare dotImg: Image;
  /** Tells from which level of the shenmo the tactics opens. */
  declare lockLabel: Label;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Bound once for the row; upgrade() reads this.data at the tap and so acts on the tactics
    // shown then.
    this.bindTap(this.upBtn, () => this.upgrade());
  }
  override dataChanged(): void {
    const { auxId, tacticsId } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
    const lv = mgr.getTactivsLv(auxId, tacticsId);
    const isOpen = mgr.isTacticsUnlock(auxId, tacticsId);
    const isTop = mgr.isTacticsMaxLevel(auxId, tacticsId);
    this.iconImg.source = cfg.getTacticsIconUrl(tacticsId);
    this.nameLabel.text = cfg.getTacticsName(tacticsId);
    this.lvLabel.text = lv + SN.GS('ji');
    const attrs = toAttrPairs(cfg.getTacticsAttrs(tacticsId, lv));
    this.attrLabel.text = attrs.map((attr) => attrLine(attr, { sep: '+' })).join('　');
    showHeld(this.needLabel, mgr.getYinghunTotalSoulCnt(auxId), cfg.getTacticsCost(tacticsId, lv));
    // Has to follow showHeld, which writes the same label: at the top level the caption replaces
    // the count of souls.
    if (isTop) this.needLabel.text = SN.GS('aux_skill_maxlv');
    this.lockLabel.text = SN.GS('yjsm_tactics_limit').replace('NUM', String(cfg.getTacticsUnlockLevel(tacticsId)));
    // A locked row shows the lock text without cost or button. An open one shows the cost and the
    // button, and at the top level it keeps the cost group, now with the caption, and loses the
    // button.
    show(!isOpen, this.lockLabel);
    show(isOpen, this.needGrp);
    show(isOpen && !isTop, this.upBtn);
    // The tactics id is passed as well, so that the dot is asked for this row.
    show(DotUtil.isYijieshenmoDotActive(auxId, Dot_Tactics, false, tacticsId), this.dotImg);
  }
  private upgrade(): void {
    // Renamed to fit the fields of the request: typeId is the shenmo, and index is the tactics id
    // here, not a slot number as in the skill tab.
    const { auxId: typeId, tacticsId: index } = this.data;
    const cfg = Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
    const need = cfg.getTacticsCost(index, mgr.getTactivsLv(typeId, index));
    // With 30 needed, 25 souls give the message and 30 let the request through. A cost of 0 or
    // none at all is turned away with the same message.
    if (!need || mgr.getYinghunTotalSoulCnt(typeId) < need) return SN.AMTK('yjsm_souls_not_enough');
    // No callback is given: the row is drawn again when one of the messages that the panel listens
    // for comes in.
    this.requestOnce(NetMsg_AUX2_ShenmoZhanjiUpgrade, { typeId, index });
  }
}
