import { PhpUtil } from '../../engine/PhpUtil';
import { Ev_Tap } from '../../platform/events';
import { parseMarkup } from '../../platform/text/markup';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { PanelBase } from '../PanelBase';
import { PlatformUtil } from '../PlatformUtil';
import { BaseUILayerMgr } from '../ui/BaseUILayerMgr';

/** A window with a long text from the platform. */
export abstract class PlatformTextUI extends PanelBase {
  declare bgImg: Image;
  declare btnConfirm: Button;
  declare closeBtn?: Button;
  declare contentLabel: Label;

  protected override initCommon(): void {
    this.bgImg.on(Ev_Tap, () => this.close());
    for (const button of [this.btnConfirm, this.closeBtn]) this.bindTap(button, () => this.close());
    this.askText();
  }
  protected abstract askText(): void;
  /** Markup. */
  protected show(text: string): void {
    if (!this.closed) this.contentLabel.textFlow = parseMarkup(text);
  }
  override close(): void {
    BaseUILayerMgr.ins().releaseUILayer(this);
  }
}

/** News from the publisher. */
export class LoginNoticeUI extends PlatformTextUI {
  readonly pskinName = 'loginnotice';

  protected override askText(): void {
    const form = { ac: 'login_notice_content', sdk_name: PlatformUtil.getSDKName() };
    PhpUtil.post(`${PlatformUtil.getManagerUrl()}web/api/login_game_notice.php`, form, (answer) => this.show(answer?.data?.content ?? ''));
  }
}
