/*
 * Shows one chosen lingbao with its model, attributes, fragments and task, beside a strip to
 * choose from. The strip holds the selection, and refresh reads it from there and everything else
 * from LingbaoMgr and the config. A pick and the two server pushes in redrawsOn both end in
 * refresh, so the panel has a single path for drawing. Activation only sends a request; the new
 * state is taken from the manager and not from the reply.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { showClaim } from '../../../common/claim/showClaim';
import { fillAttrs } from '../../../common/growth/attrLines';
import { fcOfEach } from '../../../common/growth/fcSums';
import { IconStrip } from '../../../common/lists/IconStrip';
import { showcase } from '../../../common/model/showcase';
import { DotUtil } from '../../../app/dot/DotUtil';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Group, type Image, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { toAttrPairs } from '../../aux2/attrVals';
import { LingbaoCfg } from './LingbaoCfg';
import { LingbaoFragItem_IR } from './LingbaoFragItem_IR';
import { type LingbaoEntry, LingbaoItem_IR } from './LingbaoItem_IR';
import { Lingbao_Whole } from './lingbaoKinds';
import { LingbaoMgr, targetOf } from './LingbaoMgr';

/** The spirit treasures, which are put together from fragments. */
export class LingbaoUI extends PanelUILayer {
  readonly pskinName = 'lingbaoUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_LINGBAO2_onLingbaoInfoNty, Net.NetMsg_LINGBAO2_onLingbaoInfoChangeNty];
  declare bgComp?: BgComp;
  declare lingbaoScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label, 6>;
  declare fragScroller: Scroller;
  /** How far the task of the lingbao itself is. */
  declare countLabel: Label;
  declare activeBtn: Button;
  declare activeImg: Image;
  protected override readonly descKey = 'lingbao';
  private readonly frags = new ArrayCollection<number>();
  private lingbaos!: IconStrip<LingbaoEntry>;

  /**
   * The fragment list is bound once to a collection that refresh later refills. The strip has to
   * exist before refresh can run, since refresh asks it for the selected id.
   */
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.activeBtn, () => this.activate());
    this.addDotImg(this.activeBtn);
    this.bindList(this.fragScroller, { dp: this.frags, ir: LingbaoFragItem_IR, irsn: 'lingbao_item02' });
    this.lingbaos = new IconStrip(this, {
      scroller: this.lingbaoScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: LingbaoItem_IR,
      irsn: 'lingbao_item01',
      item: (id, sel) => ({ id, sel }),
      // A pick comes back through select, which stores the id in the strip and then redraws the
      // whole panel.
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isLingbaoDotActive(id, Lingbao_Whole),
    });
    // The first id of the config is handed over as the one to begin with.
    this.lingbaos.show(LingbaoCfg.ins().getIds(), LingbaoCfg.ins().getIds()[0]);
  }
  /** The badges of the list follow their rules a little after the push. */
  protected override onDotsChanged(): void {
    // Showing the same ids again makes the strip ask `lit` anew, without redrawing the rest of the
    // panel.
    this.lingbaos.show(this.lingbaos.ids);
  }
  private select(id: number): void {
    this.lingbaos.selected = id;
    this.refresh();
  }

  protected override refresh(): void {
    const cfg = LingbaoCfg.ins();
    const mgr = LingbaoMgr.ins();
    const id = this.lingbaos.selected;
    // Without a selected id there is nothing to look up, so the panel stays as it is.
    if (!id) return;
    // Parts that are not active yet add 0 here, so their attribute types are in the list before
    // they give anything.
    const attrs = toAttrPairs(mgr.getAttrs(id));
    const isActive = mgr.isActive(id, Lingbao_Whole);
    this.lingbaos.show(this.lingbaos.ids);
    this.frags.source = cfg.getFragIds(id);
    this.nameLabel.text = cfg.getName(id);
    showcase(this.mcGrp, { model: cfg.getResKey(cfg.getResId(id)) });
    UIUtil.setFcComp(this.fcComp, fcOfEach(attrs));
    fillAttrs(this.attrLabelList, attrs, { sep: '+' });
    // The text is progress over target: a count of 1 with a target of 2 reads "1/2".
    this.countLabel.text = `${mgr.getCount(id, Lingbao_Whole)}/${targetOf(id, Lingbao_Whole)}`;
    // This takes in more than the count: the server's day, the lingbao before it and all the
    // fragments must allow it too. A full count can therefore still show as locked.
    const isReady = mgr.canActive(id, Lingbao_Whole);
    showClaim({ draw: this.activeBtn, taken: this.activeImg }, isActive ? 'taken' : isReady ? 'ready' : 'locked');
    this.switchDotImg(this.activeBtn, isReady);
  }
  private activate(): void {
    const params = { id: this.lingbaos.selected, type: Lingbao_Whole };
    this.requestOnce(Net.NetMsg_LINGBAO2_LingbaoInfoActive, params, () => SN.AMTK('aux_active_success'));
  }
}
