import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import type { BgComp } from '../../boot/ui/BgComp';
import { buffText } from '../../common/event/buffText';
import type { Button, Label } from '../../platform/ui/controls';
import { payGold } from '../../shop/pay';

/** On a boss map the role buys damage for gold, a step at a time. */
export abstract class BossBuffUI extends PanelUILayer {
  readonly pskinName = 'lingjieBossBuffUISkin';
  declare bgComp?: BgComp;
  declare buffLabel1: Label;
  declare buffLabel2: Label;
  declare costLabel: Label;
  declare descLabel: Label;
  declare goldLabel: Label;
  declare buyBtn: Button;
  declare cancelBtn: Button;
  /** String keys: nothing is left to buy, and what the buffs do. */
  protected abstract readonly maxTip: string;
  protected abstract readonly descTip: string;
  /** How many steps were bought here: the next price may be told long after the answer. */
  private steps = 0;

  /** Activity buffs with the number of their steps. */
  protected abstract buffs(): readonly (readonly [buffId: number, steps: number])[];
  protected abstract bought(): number;
  protected abstract maxCount(): number;
  /** Gold for the n-th purchase; beyond the last one its price stays. */
  protected abstract price(n: number): number | undefined;
  protected abstract buy(done: () => void): void;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.cancelBtn, () => this.close());
    this.bindTap(this.buyBtn, () => this.onBuyBtnTab());
    this.descLabel.htmlText = SN.GS(this.descTip);
  }
  private onBuyBtnTab(): void {
    if (this.bought() >= this.maxCount()) return SN.AMTK(this.maxTip);
    const done = (): void => {
      this.steps++;
      this.refresh();
    };
    payGold(this.price(this.bought() + 1), () => this.buy(done));
  }
  protected override refresh(): void {
    const texts = this.buffs()
      .slice(0, 2)
      .map((buff) => buffText(...buff));
    this.buffLabel1.text = texts[0] === undefined ? '' : `(${SN.GS('dangqian')}${texts[0]}${texts.length > 1 ? '' : ')'}`;
    this.buffLabel2.text = texts[1] === undefined ? '' : `${texts[1]})`;
    const gold = String(this.price(this.bought() + 1) ?? '');
    this.costLabel.htmlText = SN.GS('lingjie_boss_buff_cost_tip').replace('GOLD', gold);
    this.goldLabel.text = gold;
    tapMeans(this.buyBtn, gold, this.steps);
  }
}
