import { single } from '../../platform/single';
import { CommonMsgTip } from './CommonMsgTip';
import { advanceCommon, advanceSpecial, type Floating } from './floating';
import { centred, Overlay } from './Overlay';
import * as Look from './tipLooks';
import * as V from './values';

/** Seconds; a long frame does not make the special tips jump. */
const LONGEST_SP_STEP = 0.1;

/** The texts that float over everything else: refusals, gains, what the server has to say. */
export class MsgTipMgr extends Overlay {
  static ins = single(() => new MsgTipMgr());
  static readonly COMMON_FLOAT_TYPE_XM = V.COMMON_FLOAT_TYPE_XM;
  static readonly COMMON_FLOAT_TYPE_DS = V.COMMON_FLOAT_TYPE_DS;
  private readonly commonTips: Floating[] = [];
  private readonly spTips: Floating[] = [];
  /** Serves both stacks. */
  private readonly pool: CommonMsgTip[] = [];
  private floatType = V.COMMON_FLOAT_TYPE_XM;

  /** `text` may hold font tags. */
  addMsgTip(text: string): void {
    this.addCommonTip({ type: Look.Tip_Message, text });
  }
  addExpTip(exp: number): void {
    this.addCommonTip({ type: Look.Tip_Exp, count: exp });
  }
  addCoinTip(coin: number): void {
    this.addCommonTip({ type: Look.Tip_Coin, count: coin });
  }
  addGoldTip(gold: number): void {
    this.addCommonTip({ type: Look.Tip_Gold, count: gold });
  }
  addGoldbindTip(goldBind: number): void {
    this.addCommonTip({ type: Look.Tip_Goldbind, count: goldBind });
  }
  addAttrTypeTip(attrType: number, attrVal: number): void {
    this.addCommonTip({ type: Look.Tip_AttrType, id: attrType, count: attrVal });
  }
  addItemTip(itemId: number, count: number): void {
    this.addCommonTip({ type: Look.Tip_Item, id: itemId, count });
  }
  addEquipTip(itemId: number, count: number, quality: number): void {
    this.addCommonTip({ type: Look.Tip_Equip, id: itemId, count, quality });
  }
  addAuxEquipTip(equipSrc: number, itemId: number, count: number, quality: number): void {
    this.addCommonTip({ type: Look.Tip_AuxEquip, aux_type: equipSrc, id: itemId, count, quality });
  }
  addGodEquipTip(godEquipId: number, count: number): void {
    this.addCommonTip({ type: Look.Tip_GodEquip, id: godEquipId, count });
  }
  /** In a stack of its own, lower on the screen. */
  addSpTip(text: string): void {
    const tip = this.createCommonTip({ type: Look.Tip_Message, text }, V.SP_ORI_Y + V.COMMON_MIN_FLOAT_UP_DIST);
    tip.alpha = 0;
    this.spTips.push({ tip, time: 0, st: V.TIP_ST.FADE_IN, float_type: V.COMMON_FLOAT_TYPE_XM });
  }

  /** How the tips that follow float: those of one reward rest before they fade. */
  setCommonFloatType(type: number): void {
    this.floatType = type;
  }
  hasTips(): boolean {
    return this.commonTips.length > 0;
  }
  /** For panels that celebrate a gain themselves; they show the layer again when they close. */
  hideTip(): void {
    this.container.visible = false;
  }
  showTip(): void {
    this.container.visible = true;
  }

  override update(dt: number): void {
    for (let i = this.commonTips.length - 1; i >= 0; i--) {
      advanceCommon(this.commonTips[i], this.commonTips.length - 1 - i, dt);
      this.removeIfDone(this.commonTips, i);
    }
    this.updateSpTip(Math.min(dt, LONGEST_SP_STEP));
  }
  private updateSpTip(dt: number): void {
    const count = this.spTips.length;
    for (let i = count - 1; i >= 0; i--) {
      advanceSpecial(this.spTips[i], count - 1 - i, count, dt);
      if (this.removeIfDone(this.spTips, i)) return; // the others move on in the next frame
    }
  }

  private addCommonTip(data: Look.CommonTipData): void {
    const tip = this.createCommonTip(data, V.COMMON_ORI_Y);
    if (this.commonTips.length === V.COMMON_TIP_DS_CNT) for (const other of this.commonTips) other.float_type = V.COMMON_FLOAT_TYPE_DS;
    this.commonTips.push({ tip, time: 0, st: V.TIP_ST.FLOAT_UP, float_type: this.floatType });
  }
  private createCommonTip(data: Look.CommonTipData, y: number): CommonMsgTip {
    const tip = this.pool.pop() ?? new CommonMsgTip();
    tip.refresh(data);
    tip.x = centred(0);
    tip.y = y;
    return this.container.addChild(tip);
  }
  private removeIfDone(list: Floating[], at: number): boolean {
    const { tip, st } = list[at];
    if (st !== V.TIP_ST.DEL) return false;
    list.splice(at, 1);
    this.recycleCommonTip(tip);
    return true;
  }
  private recycleCommonTip(tip: CommonMsgTip): void {
    tip.clear(); // while it is on the stage: later its picture would stay until the next one has come
    tip.removeSelf();
    tip.alpha = 1;
    this.pool.push(tip);
  }
}
