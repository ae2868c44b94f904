/*
 * Puts the lost-connection dialog on a panel of the login module and leaves its behaviour to
 * `ReconnectDialog`: taps and frame updates are passed on to it.
 */
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { PanelBase } from '../PanelBase';
import type { BgComp } from './BgComp';
import { type ReconnectData, ReconnectDialog } from './ReconnectDialog';

/** The login module's dialog for a lost connection. */
export class BaseReconnectUI extends PanelBase<ReconnectData> {
  static toConfirmData = ReconnectDialog.toConfirmData;
  readonly pskinName = 'reconnectUISkin';
  declare bgComp: BgComp;
  declare confirmBtn: Button;
  declare grp1: Group;
  declare grp2: Group;
  declare msgLabel: Label;
  declare tickLabel: Label;
  declare weakNetImg: Image;
  #dialog!: ReconnectDialog;

  protected override initCommon(): void {
    // Built here and not in a field initializer, because the constructor of `ReconnectDialog`
    // already reads the panel's data and touches its skin parts.
    this.#dialog = new ReconnectDialog(this);
    this.bindTap(this.confirmBtn, () => this.confirm());
  }
  confirm(): void {
    this.#dialog.confirm();
  }
  override update(dt: number): void {
    this.#dialog.update(dt);
  }
}
