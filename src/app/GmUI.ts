import { NetMsgHdlr } from '../boot/NetMsgHdlr';
import { isSet, pageFlags } from '../boot/platform/page';
import { NetMsg_GM_Cmd } from '../ids/netMessages';
import { keepStatics } from '../platform/single';
import type { Button, CheckBox, TextInput } from '../platform/ui/controls';
import { Ev_Change } from '../platform/events';
import { Panel_McPreviewUI } from '../ids/panels';
import { PanelUILayer } from './PanelUILayer';

/** What testers may do, on hosts that allow it; the server checks each command again. */
export class GmUI extends PanelUILayer {
  /** Every battle may be skipped. */
  static CAN_SKIP_BATTLE = false;
  /** Watched battles start from their beginning, and chat lines show at once. */
  static IS_IN_BARRAGE = false;
  private static modelScales: Readonly<Record<number, number | undefined>> = {};
  private static jinglingScale: number | undefined;

  readonly pskinName = 'gmUISkin';
  declare closeBtn: Button;
  declare cmdInput: TextInput;
  declare sendBtn: Button;
  declare skipBattleBox: CheckBox;
  declare barrageBox: CheckBox;
  declare auxTypeInput: TextInput;
  declare scaleInput: TextInput;
  declare scaleBtn: Button;
  declare jinglingScaleBtn: Button;
  declare mcPreviewBtn?: Button;

  static canGm(): boolean {
    return isSet(pageFlags().CAN_GM);
  }
  static gm(cmd: string): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_GM_Cmd, { cmd });
  }
  /** The scale that models of an aux type get instead of their own. */
  static getModelScale(auxType: number): number | undefined {
    return GmUI.modelScales[auxType];
  }
  static getJinglingModelScale(_type: number): number | undefined {
    return GmUI.jinglingScale;
  }

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.sendBtn, () => GmUI.gm(this.cmdInput.text.replace(/^#/, '')));
    this.bindTap(this.scaleBtn, () => this.setModelScale());
    this.bindTap(this.jinglingScaleBtn, () => (GmUI.jinglingScale = this.scale));
    this.bindPanel(this.mcPreviewBtn, Panel_McPreviewUI);
    this.skipBattleBox.selected = GmUI.CAN_SKIP_BATTLE;
    this.skipBattleBox.on(Ev_Change, () => (GmUI.CAN_SKIP_BATTLE = this.skipBattleBox.selected));
    this.barrageBox.selected = GmUI.IS_IN_BARRAGE;
    this.barrageBox.on(Ev_Change, () => (GmUI.IS_IN_BARRAGE = this.barrageBox.selected));
  }

  /** An empty input takes the override away. */
  private get scale(): number | undefined {
    return Number(this.scaleInput.text) || undefined;
  }
  private setModelScale(): void {
    GmUI.modelScales = { ...GmUI.modelScales, [Number(this.auxTypeInput.text)]: this.scale };
  }
}
keepStatics(GmUI);
