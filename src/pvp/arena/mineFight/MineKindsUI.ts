import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import type { Button } from '../../../platform/ui/controls';
import { Mine_Tianxian, Mine_Xiantong, Mine_Xingjun } from './mineKinds';

/** A panel that shows one kind at a time, with a button for each. */
export abstract class MineKindsUI<Data = void> extends PanelUILayer<Data> {
  declare bgComp: BgComp;
  declare xiantongBtn: Button;
  declare xingjunBtn: Button;
  declare tianxianBtn: Button;
  protected kind: number = Mine_Xiantong;

  private get buttons(): [button: Button, kind: number][] {
    return [
      [this.xiantongBtn, Mine_Xiantong],
      [this.xingjunBtn, Mine_Xingjun],
      [this.tianxianBtn, Mine_Tianxian],
    ];
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    for (const [button, kind] of this.buttons)
      this.bindTap(button, () => {
        this.kind = kind;
        this.refresh();
      });
  }
  protected override refresh(): void {
    for (const [button, kind] of this.buttons) button.enabled = kind !== this.kind;
  }
}
