/*
 * Draws the page on which the spirit of the chosen seal is raised, and sends the request for it.
 * StepTabUI gets its answers from the getters and from `send`, while `refreshSeal` fills the
 * labels. Each of them reads stage, exp and prices afresh from ShenyinMgr and ZhenlingCfg for the
 * current `type`, so nothing of a spirit is stored here and a reply needs no more than a refresh.
 */
import { SN } from '../../../boot/SN';
import { type AttrPair, fcOfMerged } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_ZHENFA_ZhenlingUpgrade } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import type { Group, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import type { Cost } from './levelRows';
import { showExp, spiritBonus } from './looks';
import { activeFirst } from './sealRow';
import { ShenyinItemSecond_IR } from './ShenyinItemSecond_IR';
import { ShenyinMgr } from './ShenyinMgr';
import { canRaiseZhenling } from './steps';
import { StepTabUI } from './StepTabUI';
import { ZhenlingCfg } from './ZhenlingCfg';

/** Stars that a stage can show; with the next one they start anew. */
const STARS = 10;

/** The spirits (zhenling) of the seals, raised with items and coin. */
export class SubZhenlingUI extends StepTabUI {
  readonly pskinName = 'subZhenlingUISkin';
  declare nowDescImg: Image;
  declare nextDescImg: Image;
  /** The stage between its two words. */
  declare stageLabel: Label;
  declare stageLabel2: Label;
  declare stageLabel3: Label;
  declare notActiveLabel: Label;
  declare fcLabel: Label;
  declare starList: Group;
  declare expValBar: ProgressBar;
  declare expValLabel: Label;
  declare attrVal1Label: Label;
  declare attrVal2Label: Label;
  declare attrVal3Label: Label;
  declare attrVal4Label: Label;
  declare nextAttrVal1Label: Label;
  declare nextAttrVal2Label: Label;
  declare nextAttrVal3Label: Label;
  declare nextAttrVal4Label: Label;
  declare upCoinLabel: Label;
  protected readonly row = { ir: ShenyinItemSecond_IR, irsn: 'shenyin_item02' };

  protected override initCommon(): void {
    super.initCommon();
    for (const img of [this.nowDescImg, this.nextDescImg]) this.bindPanel(img, Panel_SysDescUI, { key: 'shenyin_zhenling_act_desc' });
  }
  protected override get interval(): number {
    return UIUtil.AUTO_UPGRADE_INTERVAL_FAST;
  }
  /**
   * The order depends on which seals are active, so a place in the strip is not a seal's id.
   */
  protected get ids(): number[] {
    return activeFirst();
  }
  protected canRaise(type: number): boolean {
    return canRaiseZhenling(type);
  }
  /**
   * Coin is asked for besides, and for the chosen seal only; `canRaise` answers for a given seal
   * without looking at `hasCoin`.
   */
  protected get canUpgrade(): boolean {
    return canRaiseZhenling(this.type) && this.hasCoin;
  }
  private get stage(): number {
    return ShenyinMgr.ins().getZhenlingStage(this.type);
  }
  private get isTop(): boolean {
    return this.stage >= ZhenlingCfg.ins().getMaxStage(this.type);
  }
  /**
   * Also true where the table has no row for the stage, since the price is then 0. Whether a next
   * stage exists has to be asked of `isTop`.
   */
  private get hasCoin(): boolean {
    return RoleMgr.ins().getCoin() >= ZhenlingCfg.ins().getUpCoin(this.type, this.stage);
  }
  protected get cost(): Cost | undefined {
    return ZhenlingCfg.ins().getUpItem(this.type, this.stage);
  }
  /**
   * The first reason that applies is told, so the order counts: with an empty purse, a spirit at
   * its last stage is reported as finished and not as short of coin.
   */
  protected get obstacle(): string | undefined {
    if (!ShenyinMgr.ins().isShenyinActive(this.type)) return 'shenyin_go_to_active';
    if (this.isTop) return 'aux_maxlv_tip';
    return this.hasCoin ? undefined : 'role_coin_not_enough';
  }
  /** A run ends with the stage. */
  protected send(isAuto: boolean, replied: (goOn: boolean) => void): void {
    // Exp of 0 in the reply marks a stage just reached: after stage 0 with exp 10 the run goes on,
    // after stage 1 with exp 0 it stops. The page is redrawn before the run is told.
    const answered = ({ exp }: { exp: number }): void => {
      this.refresh();
      replied(exp > 0);
    };
    // A refusal must be passed on as well, or the run would go on waiting.
    this.requestMsg(NetMsg_ZHENFA_ZhenlingUpgrade, { type: this.type, isAuto }, answered, () => replied(false));
  }

  protected refreshSeal(): void {
    const { stage } = this;
    show(stage > 0, this.stageLabel, this.stageLabel2, this.stageLabel3);
    show(!stage, this.notActiveLabel);
    this.stageLabel.text = String(stage);
    // At stage 13 the first three stars are lit; at 10 and 20 the remainder is 0 and none is.
    this.starList.children.forEach((star, i) => ((star as Image).source = i < stage % STARS ? '65xingxing1' : '65xingxing2'));
    this.refreshExp();
    this.refreshAttrs();
    const coin = ZhenlingCfg.ins().getUpCoin(this.type, stage);
    this.upCoinLabel.text = String(coin);
    this.upCoinLabel.textColor = this.hasCoin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
  }
  private refreshExp(): void {
    const exp = ShenyinMgr.ins().getZhenlingExp(this.type);
    const need = ZhenlingCfg.ins().getUpExp(this.type, this.stage);
    showExp(this.expValBar, this.expValLabel, exp, need, this.isTop);
  }
  private refreshAttrs(): void {
    const { type, stage } = this;
    const cfg = ZhenlingCfg.ins();
    const attrs = cfg.getAttrs(type, stage);
    // The attribute is taken from the current stage and just the value from the next, so both
    // columns name the same things in the same order. The current list must be at least as long as
    // the next one.
    const next = cfg.getAttrs(type, stage + 1).map(([, value], i): AttrPair => [attrs[i][0], value]);
    // The sum covers the three pairs of `getAttrs`; the bonus, the fourth, is not in it.
    UIUtil.setFcComp(this, fcOfMerged(attrs));
    writeAll(
      [this.attrVal1Label, this.attrVal2Label, this.attrVal3Label, this.attrVal4Label],
      [...attrs.map(attrText), spiritBonus(cfg.getBonus(type, stage))],
    );
    // At the top this is a single text for the first line, and `writeAll` empties the other three.
    const nextTexts = this.isTop ? [SN.GS('aux_skill_maxlv')] : [...next.map(attrText), spiritBonus(cfg.getBonus(type, stage + 1))];
    writeAll([this.nextAttrVal1Label, this.nextAttrVal2Label, this.nextAttrVal3Label, this.nextAttrVal4Label], nextTexts);
  }
}
/**
 * A pair whose type is 0 gives an empty text, not a nameless number.
 */
const attrText = ([attrType, value]: AttrPair): string => (attrType ? `${UIUtil.attrName(attrType)}+${value}` : '');
/**
 * Labels beyond the end of the texts are emptied, so that nothing of the seal shown before stays
 * behind.
 */
function writeAll(labels: readonly Label[], texts: readonly string[]): void {
  labels.forEach((label, i) => (label.text = texts[i] ?? ''));
}
