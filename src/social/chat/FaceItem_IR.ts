import { FuncUtil } from '../../app/FuncUtil';
import { PanelRow } from '../../app/PanelRow';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { LocalMsg_CHAT_selFace } from '../../ids/localMessages';
import { Panel_FaceUI, Panel_FuliUI } from '../../ids/panels';
import type { Image } from '../../platform/ui/controls';
import { FuliWeiDuanWeekCardMgr } from '../../shop/card/FuliWeiDuanWeekCardMgr';
import { Tab_WeiDuanWeekCard } from '../../shop/fuli/tabIds';

export const Faces_Classic = 1;
export const Faces_Animated = 2;
/** Faces from this code on are for holders of the micro client's week card. */
const WEEKCARD_FACE_INDEX = 101;

export interface Face {
  key: string;
  /** The input that the face is for. */
  attach_type: number;
  faceType: number;
}

/** A face to pick. */
export class FaceItem_IR extends PanelRow<Face> {
  declare faceImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this, () => this.pick(), false);
  }
  override dataChanged(): void {
    const { key, faceType } = this.data;
    this.faceImg.source = faceType === Faces_Animated ? `faceani${key}_0` : `face${key}`;
  }
  private pick(): void {
    const { key, attach_type } = this.data;
    const forHolders = Number(key) >= WEEKCARD_FACE_INDEX && FuncUtil.canShowFuliWeiDuanWeekCard();
    if (forHolders && !FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard()) confirm({ msg: SN.GS('week_card_face_tip'), confirmFunc: toWeekCard });
    else SN.DLM(LocalMsg_CHAT_selFace, { key, attach_type });
  }
}

function toWeekCard(): void {
  UILayerMgr.ins().releaseUILayerById(Panel_FaceUI);
  openPanel(Panel_FuliUI, { tabType: Tab_WeiDuanWeekCard });
}
