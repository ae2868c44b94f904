import { AuxUI } from './AuxUI';

/** pending: the rider */
export class AuxMountUI extends AuxUI {}
