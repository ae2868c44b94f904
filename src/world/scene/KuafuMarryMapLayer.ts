import { SpecialMapLayer } from './SpecialMapLayer';

/** The halls of a wedding, numbered from 1. */
export class KuafuMarryMapLayer extends SpecialMapLayer {
  constructor(readonly place: { layer: number }) {
    super();
  }
}
