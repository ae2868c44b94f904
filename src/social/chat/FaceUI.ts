import { FuncUtil } from '../../app/FuncUtil';
import { PanelUILayer } from '../../app/PanelUILayer';
import { LocalMsg_CHAT_selFace } from '../../ids/localMessages';
import { ArrayCollection, type Button, type Group, type List, type RectShape } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import * as Attach from './attachTypes';
import { type Face, FaceItem_IR, Faces_Animated, Faces_Classic } from './FaceItem_IR';
import { FACEANIMS, FACES } from './faceCodes';

/** Where the panel lies for each input that it is opened from. */
const tops: Readonly<Record<number, number | undefined>> = {
  [Attach.Attach_Hud]: 410,
  [Attach.Attach_PrivateChat]: 430,
  [Attach.Attach_BigChat]: 490,
  [Attach.Attach_Battle]: 270,
};

/** The faces that can stand in a line of chat. */
export class FaceUI extends PanelUILayer<{ attach_type?: number } | void> {
  readonly pskinName = 'faceUISkin';
  static readonly CLASSIC_FACE_LENGTH = 40;
  declare bkImg: RectShape;
  declare faceGrp: Group;
  declare classicBtn: Button;
  declare animBtn: Button;
  declare faceList: List<Face>;
  private readonly faces = new ArrayCollection<Face>();
  private faceType = Faces_Classic;
  private readonly attachType = this.data?.attach_type ?? Attach.Attach_Hud;

  protected override initCommon(): void {
    this.faceGrp.y = tops[this.attachType] ?? this.faceGrp.y;
    const layout = new TileLayout({ requestedColumnCount: 8, horizontalGap: 0, verticalGap: 0 });
    this.bindList(this.faceList, { dp: this.faces, ir: FaceItem_IR, irsn: 'face_item01', layout });
    this.bindTap(this.classicBtn, () => this.choose(Faces_Classic));
    this.bindTap(this.animBtn, () => this.choose(Faces_Animated));
    this.classicBtn.visible = this.animBtn.visible = FuncUtil.canShowFuliWeiDuanWeekCard();
    this.closesOnTap(this.bkImg);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_CHAT_selFace, () => this.close());
  }
  private choose(faceType: number): void {
    this.faceType = faceType;
    this.refresh();
  }
  protected override refresh(): void {
    const { faceType, attachType: attach_type } = this;
    this.classicBtn.enabled = faceType !== Faces_Classic;
    this.animBtn.enabled = faceType !== Faces_Animated;
    const codes = faceType === Faces_Classic ? FACES.slice(0, FaceUI.CLASSIC_FACE_LENGTH) : FACEANIMS.map(([code]) => String(code));
    this.faces.source = codes.map((key) => ({ key, attach_type, faceType }));
  }
}
