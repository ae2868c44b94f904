import { PanelBase } from '../PanelBase';

/** pending: the text and its buttons */
export class UserProtoUI extends PanelBase {
  readonly pskinName = 'userProtoUISkin';
}
