/*
 * Draws a guild skill's medal with the character that the number in its name picks, counted from
 * 1: skill_3 gives 身.
 */
import { medal } from '../../sandbox/pictures/icons';
import type { Family } from '../../sandbox/pictures/ofFeatures';

const signs = { skill: '体力身术暴御闪韧', advance: '元锋甲准影风烈定命杀护灵' };

/** The sign of each skill, by its number. */
export const families: Family[] = [
  [
    /^image\/guildskill\//,
    84,
    84,
    (name) => {
      const [kind, id] = name.split('_') as [keyof typeof signs, string];
      return medal(name, signs[kind][Number(id) - 1]);
    },
  ],
];
