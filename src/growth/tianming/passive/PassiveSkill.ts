/** A skill that its owner wakes and raises with levels of its own. */
export interface PassiveSkill {
  name: string;
  icon: string;
  quality: number;
  /** The level of the skill; 0 while it is locked. */
  lv: number;
  maxLv: number;
  ownerLv: number;
  /** The owner's level that wakes it, and that which raises it next. */
  unlockLv: number;
  nextLv: number;
  desc: (lv: number) => string;
}
