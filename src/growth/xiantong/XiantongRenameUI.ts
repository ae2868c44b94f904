import { Aux2RenameUI } from '../aux2/Aux2RenameUI';

/** Gives a xiantong a name of its own. */
export class XiantongRenameUI extends Aux2RenameUI {
  readonly pskinName = 'xiantongRenameUISkin';
}
