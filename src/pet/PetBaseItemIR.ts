import { CompanionCell } from '../growth/aux2/CompanionCell';

/** A pet in a list. */
export class PetBaseItemIR extends CompanionCell {}
