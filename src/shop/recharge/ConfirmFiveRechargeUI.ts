import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { type Answers, QuestionPanel } from '../../common/tip/QuestionPanel';
import { addParticleToGrp } from '../../common/uiEffect';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { RechargeCfg } from './RechargeCfg';

type Choice = (() => void) | null | undefined;
export interface FiveRechargeData extends Pick<Answers, 'thisObject' | 'now'> {
  /** The question, as markup; empty for the usual text. */
  msg: string;
  continueFunc: Choice;
  recharge198Func: Choice;
  /** Empty for the price of the recommended product. */
  btn198Str: string;
  /** What the player was about to buy. */
  rechargeId?: number;
}

export const priceText = (rechargeId: number): string => SN.GS('kaifu_recharge_rmb').replace('NUM', String(RechargeCfg.ins().getPrice(rechargeId)));

/** Recommends a product before the player buys another one. */
export class ConfirmFiveRechargeUI extends QuestionPanel<FiveRechargeData> {
  readonly pskinName = 'confirmFiveRechargeUISkin';
  declare closeBtn: Button;
  declare continueBtn: Button;
  declare rechargeBtn: Button;
  declare msgLabel: Label;
  /** The price of the product with which the player goes on. */
  declare priceLabel?: Label;
  declare effectGrp: Group;
  declare noTipCheck?: undefined;

  static toConfirmData(msg: string, thisObject: unknown, continueFunc: Choice, recharge198Func: Choice, btn198Str = ''): FiveRechargeData {
    return { msg, thisObject, continueFunc, recharge198Func, btn198Str };
  }

  protected override initCommon(): void {
    this.showQuestion();
    addParticleToGrp(this.effectGrp, 'UI_139', 0, 0);
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.continueBtn, () => this.answer(({ continueFunc }) => continueFunc));
    this.bindTap(this.rechargeBtn, () => this.answer(({ recharge198Func }) => recharge198Func));
  }
  protected get answerBtns(): readonly Button[] {
    return [this.continueBtn, this.rechargeBtn];
  }
  protected showQuestion(): void {
    const { msg, btn198Str, rechargeId } = this.data;
    this.rechargeBtn.label = btn198Str || priceText(RechargeCfg.ins().getRecommondRechargeId());
    if (this.priceLabel) this.priceLabel.text = rechargeId ? priceText(rechargeId) : '';
    this.msgLabel.htmlText = msg || SN.GS(PlatformUtil.isWxGame() ? 'wx_five_times_recharge_tip' : 'five_times_recharge_tip');
  }
}
