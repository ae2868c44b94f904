import { PanelUILayer } from '../../app/PanelUILayer';

/** pending: the player's teacher and students */
export class SubTeacherUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
