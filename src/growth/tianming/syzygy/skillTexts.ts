import { fillMarkup } from '../../../common/fillMarkup';
import { SyzygyCfg } from './SyzygyCfg';

/** What a main skill does with the values of one place of its lists; before the first they are those of the first. */
export function mainSkillDesc(skillId: number, place: number): string {
  const cfg = SyzygyCfg.ins();
  const lists = [cfg.getZSkillParam1(skillId), cfg.getZSkillParam2(skillId), cfg.getZSkillParam3(skillId)];
  return fillMarkup(
    cfg.getZSkillDesc(skillId),
    lists.map((values) => values[Math.max(place, 0)] ?? values.at(-1) ?? ''),
  );
}
