/*
 * Lists the active faxiang as candidates for one slot and sends the new line-up when one is
 * picked. The panel is opened with the 1-based slot index, and refresh copies that index into each
 * row's data, so a row can act without asking the panel. A row reads its current place from the
 * manager, draws itself from it, and on a tap builds the whole array of battle ids for the
 * request. Slots count from 1 while array positions count from 0, so index - 1 is used wherever
 * the two meet.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { NetMsg_AUX2_onAux2ChangeBattleState, NetMsg_AUX2_onAux2InfoNty, NetMsg_AUX2_onAux2InstanceInfoNty } from '../../../ids/netMessages';
import { Panel_FaxiangBattleSelUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2FaxiangCfg } from './Aux2FaxiangCfg';
import type { Aux2FaxiangMgr } from './Aux2FaxiangMgr';
import type { FaxiangItem_IR } from './FaxiangItem_IR';
import { FaxiangUtil } from './FaxiangUtil';

interface Choice {
  id: number;
  /** The slot that is to be filled, from 1. */
  index: number;
}
const mgr = (): Aux2FaxiangMgr => Aux2Mgr.ins().getMgr(AuxType_faxiang);
const cfg = (): Aux2FaxiangCfg => Aux2Mgr.ins().getCfg(AuxType_faxiang);

/** Chooses the faxiang that stands in a slot. */
export class FaxiangBattleSelUI extends PanelUILayer<{ index: number }> {
  readonly pskinName = 'faxiangBattleSelUISkin';
  protected override readonly redrawsOn = [NetMsg_AUX2_onAux2ChangeBattleState, NetMsg_AUX2_onAux2InfoNty, NetMsg_AUX2_onAux2InstanceInfoNty];
  declare bgComp: BgComp;
  declare faxiangScroller: Scroller;
  private readonly choices = new ArrayCollection<Choice>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.faxiangScroller, {
      dp: this.choices,
      ir: FlyExpExchangeItem_IR,
      irsn: 'faxiang_battlesel_item',
      layout: new VerticalLayout({ gap: 8 }),
    });
  }
  protected override refresh(): void {
    const { index } = this.data;
    const owned = cfg()
      .getAllBaseCnfIds()
      .filter((id) => mgr().isActive(id));
    this.choices.source = owned.map((id) => ({ id, index }));
  }
}

/** A faxiang with what it does in a fight. */
export class FlyExpExchangeItem_IR extends PanelRow<Choice> {
  declare faxiangComp: FaxiangItem_IR;
  declare descLabel: Label;
  declare slotImg: Image;
  declare battleBtn: Button;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.battleBtn, () => this.battle());
  }
  override dataChanged(): void {
    const { id, index } = this.data;
    const place = mgr().getBattlePos(id);
    this.descLabel.htmlText = cfg().getActSkillDescByStarLv(cfg().getActSkillId(id), mgr().getStarLv(id));
    this.slotImg.source = FaxiangUtil.battleIdx2ImgUrl(place);
    // Greyed when the faxiang already stands in the slot being filled: for index 2 that is place
    // 1. A faxiang in another slot keeps its button, because it can be moved here.
    UIUtil.setGrey(this.battleBtn, place === index - 1);
    this.faxiangComp.showPlain(id);
  }
  /** One faxiang of a type at a time: it may take the slot of its like, but not stand beside it. */
  private battle(): void {
    // The new line-up is worked out here in full, since the request carries every slot and not
    // just the changed one.
    const { id, index } = this.data;
    const battles = mgr().getBattleIds();
    const place = mgr().getBattlePos(id);
    // Whoever stands in the target slot now; 0 if the slot is empty or the array is shorter than
    // the index.
    const before = battles[index - 1] ?? 0;
    const type = cfg().getType(id);
    // A faxiang that already fights is moved: its old place is emptied first, so that its id can't
    // appear twice. With battles [7, 0, 5], moving 7 to slot 3 gives [0, 0, 7]. No type check is
    // needed here, as a move brings in no new type.
    if (place >= 0) battles[place] = 0;
    else if (!(before && cfg().getType(before) === type) && mgr().getBattleTypes().includes(type))
      return SN.AMTK('faxiang_zhenwei_has_the_same_type');
    // Pads with empty places up to the slot, so that the assignment below leaves no holes in the
    // array. With battles [7] and index 3 it becomes [7, 0, 0] before the last 0 is replaced.
    while (battles.length < index) battles.push(0);
    battles[index - 1] = id;
    const params = { auxType: AuxType_faxiang, battles };
    this.requestMsg(NetMsg_AUX2_onAux2ChangeBattleState, params, () => UILayerMgr.ins().releaseUILayerById(Panel_FaxiangBattleSelUI));
  }
}
