import { single } from '../../platform/single';
import { SceneNode } from '../../platform/SceneNode';

export const COMMON_FLOAT_TYPE_XM = 0;
export const COMMON_FLOAT_TYPE_DS = 1;

/** The texts that float over everything else. pending: drawing them */
export class MsgTipMgr {
  static ins = single(() => new MsgTipMgr());
  /** Tips that float up at once, and tips of a reward that rest first. */
  static readonly COMMON_FLOAT_TYPE_XM = COMMON_FLOAT_TYPE_XM;
  static readonly COMMON_FLOAT_TYPE_DS = COMMON_FLOAT_TYPE_DS;
  private readonly container = new SceneNode();

  /** `text` may hold font tags. */
  addMsgTip(_text: string): void {}
  addExpTip(_exp: number): void {}
  addCoinTip(_coin: number): void {}
  addGoldTip(_gold: number): void {}
  addGoldbindTip(_goldBind: number): void {}
  addItemTip(_itemId: number, _count: number): void {}
  addEquipTip(_itemId: number, _count: number, _quality: number): void {}
  addAuxEquipTip(_equipSrc: number, _itemId: number, _count: number, _quality: number): void {}
  addGodEquipTip(_godEquipId: number, _count: number): void {}
  addAttrTypeTip(_attrType: number, _attrVal: number): void {}
  /** How the tips that follow float. */
  setCommonFloatType(_type: number): void {}
  /** Shows the layer again after it was hidden. */
  showTip(): void {
    this.container.visible = true;
  }
  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  update(_dt: number): void {}
}
