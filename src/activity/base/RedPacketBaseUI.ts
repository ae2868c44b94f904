/*
 * Shows a red packet with two texts and two buttons, of which one only closes and the other also
 * runs the caller's callback. Callers can build the data with the static helper.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { Button, Label } from '../../platform/ui/controls';

interface RedPacket {
  msg: string;
  tip: string;
  thisObject?: unknown;
  confirmFunc?: ((this: unknown) => void) | null;
}

/** A red packet that can be opened. */
export class RedPacketBaseUI extends PanelUILayer<RedPacket> {
  readonly pskinName: string = 'redPacketBaseUISkin';
  declare nameLabel: Label;
  declare bagLabel: Label;
  declare closeBtn: Button;
  declare confirmBtn: Button;

  static toDrawRedPacketData(msg: string, tip: string, thisObject?: unknown, confirmFunc?: RedPacket['confirmFunc']): RedPacket {
    return { msg, tip, thisObject, confirmFunc: confirmFunc ?? null };
  }

  protected override initCommon(): void {
    const { msg, tip, thisObject, confirmFunc } = this.data;
    this.nameLabel.text = msg;
    this.bagLabel.text = tip;
    this.bindTap(this.closeBtn, () => this.close());
    // The panel is told to close before the callback runs, with thisObject as its this; a null
    // callback just closes.
    this.bindTap(this.confirmBtn, () => {
      this.close();
      confirmFunc?.call(thisObject);
    });
  }
}
