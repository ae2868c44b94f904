/*
 * Fills a recharge row with the number of keys it brings and, while its state is ready, with a
 * text that counts the payments still waiting for their keys.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { show } from '../../../common/item/cellParts';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, Label } from '../../../platform/ui/controls';
import { unpaidKeys } from './boxRecharges';

/** A recharge that brings keys. */
export class BoxGreatGiftItem_IR extends ClaimRow_IR {
  declare keyLabel: Label;
  declare goRechargeBtn: Button;
  /** Payments that wait for their keys. */
  declare drawLabel: Label;

  protected override get notYet(): SceneNode {
    return this.goRechargeBtn;
  }
  protected override refresh(): void {
    super.refresh();
    const { line, id } = this.data;
    // The amount is the second value of the first reward pair: [[501, 3]] shows x3, and an empty
    // reward shows x0.
    this.keyLabel.text = `x${line.reward(id)[0]?.[1] ?? 0}`;
    show(line.state(id) === 'ready', this.drawLabel);
    this.drawLabel.htmlText = SN.GS('box_great_gift_drawlabel').replace('PARAM1', String(unpaidKeys(id)));
  }
}
