import { AuxUI } from './AuxUI';

/** pending: the wing on the role's back */
export class AuxWingUI extends AuxUI {}
