import { PetSkillItem_IR } from '../../pet/PetSkillItem_IR';

export type { PetSkill as XiantongSkill } from '../../pet/PetSkillItem_IR';

/** A skill that a xiantong will have once the player owns it. */
export class XiantongSkillItem_IR extends PetSkillItem_IR {}
