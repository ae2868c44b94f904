import { FuncCfg } from '../app/FuncCfg';
import { FuncUtil } from '../app/FuncUtil';
import { SN } from '../boot/SN';
import { openPanel } from '../common/openPanel';
import { confirm } from '../common/tip/confirm';
import { fontTag } from '../common/uiRichText';
import { Func_Guild } from '../ids/functions';
import { Panel_GuildListUI, Panel_GuildUI } from '../ids/panels';
import { escapeText } from '../platform/text/markup';
import { RoleMgr } from '../role/RoleMgr';
import { intoScene } from '../task/play/playActivities';
import { GuildCfg } from './GuildCfg';
import { GuildMgr } from './GuildMgr';
import { GuildTitle_Chairman, GuildTitle_Normal, GuildTitle_ViceChairman } from './GuildTmpMgr';

const titleKeys: Readonly<Record<number, string>> = {
  [GuildTitle_Normal]: 'guild_title_normal',
  [GuildTitle_Chairman]: 'guild_title_chairman',
  [GuildTitle_ViceChairman]: 'guild_title_vicechairman',
};

const Log_Appoint = 4;
const Log_Incense = 8;
const Log_Benefit = 9;
const logKeys: Readonly<Record<number, string>> = {
  1: 'guild_log_guildcreate',
  2: 'guild_log_guildjoin',
  3: 'guild_log_guildquit',
  [Log_Appoint]: 'guild_log_guildappoint_',
  5: 'guild_log_guildlevelup',
  6: 'guild_log_guildrename',
  7: 'guild_log_guildkickoff',
  [Log_Incense]: 'guild_log_incense',
  [Log_Benefit]: 'guild_log_benefit',
};
const GREEN = '00a708';
const INCENSE_MEMBER = '089a01';

const incense: Readonly<Record<number, { img: string; color: string }>> = {
  1: { img: 'tanmuxiang', color: 'ff6c00' },
  2: { img: 'longtouxiang', color: 'ff0000' },
  3: { img: 'zichenxiang', color: 'ff00d2' },
};

export class GuildUtil {
  static readonly MIN_APPLICANT_FC = 100_000;

  /** The name of a post. */
  static titleStr(title: number): string {
    return titleKeys[title] ? SN.GS(titleKeys[title]) : '';
  }

  static getIncenseIconImg = (kind: number): string | undefined => incense[kind]?.img;
  static getIncenseTitleImg = (kind: number): string | undefined => incense[kind]?.img;
  static getIncenseNameColor = (kind: number): string | undefined => incense[kind]?.color;
  /** The number of an incense by its name; 1 for a name that none has. */
  static getIncenseIndex(name: string): number {
    return [1, 2, 3].find((kind) => GuildCfg.ins().getIncenseName(kind) === name) ?? 1;
  }

  /** A line of the guild's log, as markup. */
  static logFormat(logType: number, param1: string, param2: string, param3: string): string {
    const key = logKeys[logType];
    if (!key) return `invalid_type_${logType}`;
    const ofPost = logType === Log_Appoint;
    const ofBenefit = logType === Log_Benefit;
    let text = SN.GS(ofPost ? key + param2 : key).replace('PARAM1', 'PARAM1  ');
    if (ofBenefit && param2) text += ` ${Number.parseInt(param2, 10) > 1 ? SN.GS('guild_benefit_luckcrit') : ''}`;
    const second = logType === Log_Incense ? GuildUtil.getIncenseNameColor(GuildUtil.getIncenseIndex(param2))! : GREEN;
    return fillIn(text, [
      ['PARAM1', param1, logType === Log_Incense ? INCENSE_MEMBER : GREEN],
      [ofBenefit ? 'PARAM1' : 'PARAM2', ofPost ? '' : param2, second],
      ['PARAM3', param3, GREEN],
    ]);
  }

  /** Asked by buttons that need a guild; offers the list of guilds to a role that may join one. */
  static checkGuildClick(funcId: number): boolean {
    if (GuildMgr.ins().hasGuild()) return true;
    if (RoleMgr.ins().getLv() >= FuncCfg.ins().getOpenLv(funcId))
      confirm({ msg: SN.GS('is_in_guild'), confirmFunc: () => openPanel(Panel_GuildListUI) });
    else SN.AMTK('join_guild_tip');
    return false;
  }
  /** The way to an event on a map of the guild's own. */
  static enterEvent(funcId: number, scene: number): void {
    if (GuildUtil.checkGuildClick(funcId)) intoScene(scene)();
  }
  /** The way to the guild for who may have none. */
  static openGuildUI(): void {
    if (FuncUtil.checkFuncOpen(Func_Guild) && GuildUtil.checkGuildClick(Func_Guild)) openPanel(Panel_GuildUI);
  }
}

type Filling = readonly [place: string, value: string, color: string];
/** Puts each value into the first place of its name that no other has taken; a player may be called "PARAM2". */
function fillIn(text: string, values: readonly Filling[]): string {
  const left = values.filter(([, value]) => value);
  return text.replace(/PARAM[123]/g, (place) => {
    const at = left.findIndex(([name]) => name === place);
    if (at < 0) return place;
    const [[, value, color]] = left.splice(at, 1);
    return fontTag(color, escapeText(value));
  });
}
