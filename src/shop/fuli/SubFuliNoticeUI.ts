/*
 * Posts a form for the server's notice while the page is set up and shows the answer as rich text.
 * Until then the label holds the empty noticeContent.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { LoginLogic } from '../../boot/login/LoginLogic';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { PhpUtil } from '../../engine/PhpUtil';
import type { Label } from '../../platform/ui/controls';

/** News from the publisher for the players of this server. */
export class SubFuliNoticeUI extends PanelUILayer {
  readonly pskinName = 'subFuliNoticeUISkin';
  declare noticeLabel: Label;
  noticeContent = '';

  protected override initCommon(): void {
    const form = { ac: 'server_notice_content', sdk_name: PlatformUtil.getSDKName(), server_id: LoginLogic.getCurServerId() };
    PhpUtil.post(PlatformUtil.getLoginNoticeUrl(), form, (answer) => this.show(answer?.data?.content));
  }
  private show(content: unknown): void {
    // The answer can arrive after the page was closed, so it is dropped then. An empty or non-text
    // content also leaves the label as it was.
    if (this.closed || !content || typeof content !== 'string') return;
    this.noticeContent = content;
    this.refresh();
  }
  protected override refresh(): void {
    this.noticeLabel.htmlText = this.noticeContent;
  }
}
