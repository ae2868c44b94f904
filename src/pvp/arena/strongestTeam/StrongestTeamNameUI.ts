/*
 * Base of the panels that name a strongest team at a price. A subclass tells which global
 * constants hold the price and how the name is sent, while this class shows the price, checks the
 * input and the amount held, and calls send only when both will do.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillWords } from '../../../common/fillMarkup';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { BagCfg } from '../../../common/item/BagCfg';
import { heldOf } from '../../../common/item/heldOf';
import type { Button, Image, Label, TextInput } from '../../../platform/ui/controls';

/** Gives a strongest team its name, which costs something. */
export abstract class StrongestTeamNameUI extends PanelUILayer {
  declare bgComp: BgComp;
  declare nameInput: TextInput;
  declare moneyImg: Image;
  declare costLabel: Label;
  declare okBtn: Button;
  /** The global constants with the item that pays for it, and how many. */
  protected abstract readonly costKeys: readonly [itemId: string, count: string];
  protected abstract send(name: string): void;

  /**
   * Both the price shown and the price checked on a tap are read here, so they come from the same
   * constants.
   */
  private get cost(): readonly [itemId: number, count: number] {
    const [itemId, count] = this.costKeys;
    return [GlobalUtil.ins().getValue(itemId), GlobalUtil.ins().getValue(count)];
  }
  protected override initCommon(): void {
    const [itemId, count] = this.cost;
    this.bindFrame(this.bgComp);
    this.bindTap(this.okBtn, () => this.confirmName());
    this.nameInput.text = '';
    this.moneyImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    this.costLabel.text = String(count);
  }
  private confirmName(): void {
    const { text } = this.nameInput;
    const [itemId, count] = this.cost;
    // Trimming serves this check only: "   " is refused as empty, but " abc" is sent with its
    // space.
    if (!text.trim()) return SN.AMTK('zqzd_please_print_team_name');
    // Holding exactly the price is enough: at a count of 5, holding 5 sends the name, and holding
    // 4 brings the message with the item's name.
    if (count && count <= heldOf(itemId)) this.send(text);
    else SN.AMT(fillWords(SN.GS('zqzd_your_money_no_enough'), { PARAM1: BagCfg.ins().getItemName(itemId) }));
  }
}
