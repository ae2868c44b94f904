import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { NetMsg_JIEBAI_ReviseJieBaiName } from '../../ids/netMessages';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { JieBaiCfg } from './JieBaiCfg';
import { JieBaiMgr } from './JieBaiMgr';
import { JieBaiUtil } from './JieBaiUtil';

const Type_Head = 1;
const Type_Foot = 2;
interface Word {
  id: number;
  type: number;
}

/** The initiator puts the group's title together from two words. */
export class JieBaiTitleChoiceUI extends PanelUILayer {
  readonly pskinName = 'jieBaiTitleChoiceUISkin';
  declare bgComp: BgComp;
  declare titleImg: Image;
  declare headScroller: Scroller;
  declare footScroller: Scroller;
  declare sureBtn: Button;
  private headId = JieBaiMgr.ins().getTitleHeadId();
  private footId = JieBaiMgr.ins().getTitleFootId();

  protected override initCommon(): void {
    const cfg = JieBaiCfg.ins();
    this.bindFrame(this.bgComp);
    this.listWords(this.headScroller, cfg.getTitleHeadIds(), Type_Head, this.headId, (id) => (this.headId = id));
    this.listWords(this.footScroller, cfg.getTitleFootIds(), Type_Foot, this.footId, (id) => (this.footId = id));
    this.bindTap(this.sureBtn, () => {
      const words = { jieBaiNameId: this.headId, lastNameId: this.footId };
      this.requestOnce(NetMsg_JIEBAI_ReviseJieBaiName, words, () => this.close(), 'name');
    });
  }
  private listWords(scroller: Scroller, ids: readonly number[], type: number, selId: number, choose: (id: number) => void): void {
    const picked = ({ id }: Word): void => {
      choose(id);
      this.refresh();
    };
    const list = this.bindList(scroller, {
      dp: new ArrayCollection(ids.map((id) => ({ id, type }))),
      ir: JieBaiTitleItem_IR,
      irsn: 'jieBaiTitle_item',
      picked,
    });
    list.selectedIndex = ids.indexOf(selId);
  }
  protected override refresh(): void {
    const mgr = JieBaiMgr.ins();
    const count = Math.max(mgr.getBrohtersInfo().length, mgr.getInviteInfo().length);
    this.titleImg.source = JieBaiUtil.getTitleUrl(this.headId, count, this.footId);
  }
}

export class JieBaiTitleItem_IR extends ItemRenderer<Word> {
  declare nameLabel: Label;

  override dataChanged(): void {
    const { id, type } = this.data;
    this.nameLabel.text = type === Type_Head ? JieBaiCfg.ins().getTitleHeadNameById(id) : JieBaiCfg.ins().getTitleFootNameById(id);
  }
}
