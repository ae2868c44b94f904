/*
 * Shows who holds one floor, with his line-up and the floor's reward. Everything is read from
 * JZWDMgr and JZWDCfg when the panel is set up; the floor comes from the opening data and stays
 * the same.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GameObjectTypeList } from '../../../common/gameObjects';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import * as UIUtil from '../../../common/UIUtil';
import { ArrayCollection, type Group, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { Group_Role } from '../lineup/groups';
import { holderFigure } from './holderFigure';
import { JZWDCfg } from './JZWDCfg';
import { JZWDMgr } from './JZWDMgr';
import { type HolderUnit, JZWDPlayerItem_IR } from './JZWDPlayerItem_IR';

/** Pixels by which the cells overlap. */
const OVERLAP = 10;

/** Who holds a floor, his line-up, and what the floor brings. */
export class JZWDPlayerUI extends PanelUILayer<{ bigId?: number } | void> {
  readonly pskinName = 'jzwdPlayerUISkin';
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare rewardScroller: Scroller;
  declare roleGrp: Group;
  declare nameLabel: Label;
  declare fcComp: UIUtil.FcComp;
  declare mcGrp: Group;
  /**
   * Runs as a field initialiser, so the base class must have set data by then. Without a floor in
   * the data it is floor 1.
   */
  private readonly floor = this.data?.bigId ?? 1;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new HorizontalLayout({ gap: -OVERLAP });
    this.bindList(this.teamScroller, { dp: new ArrayCollection(this.team), ir: JZWDPlayerItem_IR, irsn: 'jzwd_item03', layout });
    rewardStrip(this.rewardScroller, JZWDCfg.ins().getBigGuanqiaReward(this.floor), { irsn: 'reward_item21', gap: 4, centre: [6, 76, 4] });
    this.showHolder();
  }
  private get team(): HolderUnit[] {
    const bigId = this.floor;
    // Types outside GameObjectTypeList are dropped before cells are made for them.
    const others = JZWDMgr.ins()
      .getBattleInfo(bigId)
      .filter(({ objType }) => GameObjectTypeList.includes(objType));
    // Each battle entry groups the units of one type, and this flattens them to one cell per unit:
    // two entries with 2 and 1 units give 3 cells, and the holder put in front makes 4.
    const units = others.flatMap(({ objType, objInfo }) => objInfo.map((gameObjectInfo) => ({ bigId, gameObjectType: objType, gameObjectInfo })));
    return [{ bigId, gameObjectType: Group_Role }, ...units];
  }
  private showHolder(): void {
    const holder = JZWDMgr.ins().getRoleInfo(this.floor);
    // Both conditions are needed: a holder may be stored before the role has come far enough to
    // see him, and a floor within reach may have no holder.
    this.roleGrp.visible = !!holder && JZWDMgr.ins().canShowRoleInfo(this.floor);
    this.nameLabel.text = holder?.name ?? '';
    UIUtil.setFcComp(this.fcComp, holder?.fighting ?? 0);
    showcase(this.mcGrp, { figure: holderFigure(this.floor) });
  }
}
