/*
 * Puts the inherited rename panel into the skin made for pets.
 */
import { Aux2RenameUI } from '../growth/aux2/Aux2RenameUI';

export class PetRenameUI extends Aux2RenameUI {
  readonly pskinName = 'petRenameUISkin';
}
