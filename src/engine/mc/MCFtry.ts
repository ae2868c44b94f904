import { ObjFtry } from '../ObjFtry';
import { MCAdv } from './MCAdv';

export class MCFtry extends ObjFtry<MCAdv> {
  create(key: string): MCAdv {
    return new MCAdv(key);
  }
}
