/*
 * Fetches the login notice for the current SDK name and passes it to the inherited show; an answer
 * without content leaves the text empty.
 */
import { PhpUtil } from '../../engine/PhpUtil';
import { PlatformUtil } from '../PlatformUtil';
import { PlatformTextUI } from './PlatformTextUI';

/** News from the publisher. */
export class LoginNoticeUI extends PlatformTextUI {
  readonly pskinName = 'loginnotice';

  protected override askText(): void {
    const form = { ac: 'login_notice_content', sdk_name: PlatformUtil.getSDKName() };
    PhpUtil.post(PlatformUtil.getLoginNoticeUrl(), form, (answer) => this.show(answer?.data?.content ?? ''));
  }
}
