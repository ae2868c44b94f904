import { ObjFtry } from '../ObjFtry';
import { MCAdv } from './MCAdv';

export class MCFtry extends ObjFtry<MCAdv> {
  override create(key: string): MCAdv {
    return new MCAdv(key);
  }
}
