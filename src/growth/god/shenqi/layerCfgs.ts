/*
 * Turns a place on one of an artifact's layers, such as overlay and level, into what it costs and
 * what it gives. A private lookup finds the table row for the place, and the public methods take
 * the price, the coin or the attributes out of it, with `NO_COST` or 0 where there is none. The
 * starting place of awakening, spirit, abyss and soul gives the attribute types of the first real
 * step with zeros, so a list of attributes has its types before anything is gained.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import type { Place } from '../../../common/growth/nextStep';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { COLUMNS, type Cost, NO_COST, type StepRow } from './ShenqiCfg';

/** The attributes of a step that gives nothing yet. */
const withoutValues = (attrs: readonly AttrPair[]): AttrPair[] => attrs.map(([attrType]) => [attrType, 0]);

/** Awakening, alike for all artifacts: overlay by overlay from (1, 0) on. */
export class ShenqiAwakeCfg extends TableCfg {
  static ins = single(() => new ShenqiAwakeCfg());
  getMaxOverlay(): number {
    return this.top('shenqi_awake', {}, 'overlay');
  }
  getUpItem([overlay, lv]: Place): Cost {
    // The row is that of the place passed in. The layers pass the place that a step reaches, so a
    // step to (1, 1) costs what row (1, 1) says.
    return this.step(overlay, lv)?.consume ?? NO_COST;
  }
  getAttrs([overlay, lv]: Place): AttrPair[] {
    // Awakening starts at (1, 0), not at (0, 0). Asking for (1, 1) skips this branch, so the
    // method calls itself only once.
    if (overlay === 1 && lv === 0) return withoutValues(this.getAttrs([1, 1]));
    return this.attrs(this.step(overlay, lv), COLUMNS);
  }
  private step(overlay: number, lv: number): StepRow | undefined {
    return this.at<StepRow>('shenqi_awake', { overlay, lv });
  }
}

/** The spirit inside an artifact, which feeds on the item that activates it. */
export class ShenqiJilingCfg extends TableCfg {
  static ins = single(() => new ShenqiJilingCfg());
  getMaxLv(type: number): number {
    return this.top('shenqi_jiling_up', { type }, 'lv');
  }
  getUpItem(type: number, lv: number): Cost {
    return this.step(type, lv)?.consume ?? NO_COST;
  }
  getAttrs(type: number, lv: number): AttrPair[] {
    // Level 0 borrows the types of level 1: [[1, 600]] there would become [[1, 0]] here.
    return lv > 0 ? this.attrs(this.step(type, lv), COLUMNS) : withoutValues(this.getAttrs(type, 1));
  }
  private step(type: number, lv: number): StepRow | undefined {
    return this.at<StepRow>('shenqi_jiling_up', { type, lv });
  }
}

/** The abyss, alike for all artifacts, and the values that are refined in it. */
export class ShenqiShenyuanCfg extends TableCfg {
  static ins = single(() => new ShenqiShenyuanCfg());
  getMaxStage(): number {
    return this.top('shenqi_shenyuan_up', {}, 'stage');
  }
  getUpItem([stage, lv]: Place): Cost {
    return this.step(stage, lv)?.consume ?? NO_COST;
  }
  getAttrs([stage, lv]: Place): AttrPair[] {
    // Only (0, 0) is the start. (1, 0) has a stage and is looked up like any other place.
    return stage || lv ? this.attrs(this.step(stage, lv), COLUMNS) : withoutValues(this.getAttrs([0, 1]));
  }
  /** Per cent on what the activation gives. */
  getAttrAdd([stage, lv]: Place): number {
    // A row without a percentage adds nothing, so callers can calculate with the result at once.
    return stage || lv ? (this.step(stage, lv)?.percentage ?? 0) : 0;
  }
  getLianshenIds(): number[] {
    return this.ids('shenqi_shenyuan_lianshen');
  }
  getLianshenAttrType(id: number): number {
    return this.col('shenqi_shenyuan_lianshen', id, 'attr_type', 0);
  }
  getLianshenMaxAttrVal(id: number): number {
    return this.col('shenqi_shenyuan_lianshen', id, 'max_value', 0);
  }
  private step(stage: number, lv: number): (StepRow & { percentage?: number }) | undefined {
    return this.at('shenqi_shenyuan_up', { stage, lv });
  }
}

/** The primal soul of an artifact, and the three skills that it unlocks. */
export class ShenqiYuanhunCfg extends TableCfg {
  static ins = single(() => new ShenqiYuanhunCfg());
  getMaxOverlay(type: number): number {
    return this.top('shenqi_yuanhun_up', { type }, 'overlay');
  }
  getConsume(type: number, [overlay, lv]: Place): Cost {
    return this.step(type, overlay, lv)?.consume ?? NO_COST;
  }
  getUpCoin(type: number, [overlay, lv]: Place): number {
    return this.step(type, overlay, lv)?.coin_cost ?? 0;
  }
  getAttrs(type: number, [overlay, lv]: Place): AttrPair[] {
    return overlay || lv ? this.attrs(this.step(type, overlay, lv), COLUMNS) : withoutValues(this.getAttrs(type, [0, 1]));
  }
  private step(type: number, overlay: number, lv: number): StepRow | undefined {
    return this.at<StepRow>('shenqi_yuanhun_up', { type, overlay, lv });
  }

  getSkillIds(): number[] {
    return this.ids('shenqi_yuanhun_skill_active');
  }
  getSkillActiveOverlay(skillId: number): number | undefined {
    // There is no default here, so callers have to deal with undefined; an overlay of 0 would read
    // as a real condition.
    return this.col('shenqi_yuanhun_skill_active', skillId, 'active_overlay');
  }
  getSkillName(skillId: number): string {
    return this.col('shenqi_yuanhun_skill_active', skillId, 'skill_name', '');
  }
  getMaxSkillLv(skillId: number): number {
    // In the table of skill steps the `type` column holds the skill id, not the artifact.
    return this.top('shenqi_yuanhun_skill_up', { type: skillId }, 'skill_lv');
  }
  /** What the step from this level to the next takes. */
  getSkillUpConsume(skillId: number, lv: number): Cost {
    // Here the row is that of the level already reached, whereas the prices of the layers are
    // looked up by the place to come.
    return this.skillStep(skillId, lv)?.consume ?? NO_COST;
  }
  getSkillUpAttrs(skillId: number, lv: number): AttrPair[] {
    return this.attrs(this.skillStep(skillId, lv), COLUMNS);
  }
  private skillStep(type: number, skill_lv: number): StepRow | undefined {
    // The parameter names become the column names of the lookup, so renaming one changes what is
    // searched for.
    return this.at<StepRow>('shenqi_yuanhun_skill_up', { type, skill_lv });
  }
}
