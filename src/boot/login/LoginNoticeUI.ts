import { PanelBase } from '../PanelBase';

/** pending: the text and its buttons */
export class LoginNoticeUI extends PanelBase {
  readonly pskinName = 'loginnotice';
}
