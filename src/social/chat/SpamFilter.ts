import { NetTimer } from '../../app/NetTimer';

/** Signs above which no honest line goes. */
const CHECK_CONTENT_MAX_LEN = 40;
/** Shorter texts may be said again and again. */
const CHECK_CONTENT_LEN = 8;
/** Offences after which nothing of a sender is heard any more. */
const FORBIDDEN_IDCNT = 3;
/** Texts that are remembered of each sender. */
const IRC_LIST_CAP = 5;
/** The third text within so many seconds is too much. */
const RATE_WINDOW = 60;
const RATE_LIMIT = 3;
/** How much of the longer text, and of all the signs, two texts share that say the same. */
const SAME_LENGTH = 0.8;
const SAME_SIGNS = 0.8;

interface Content {
  signs: ReadonlySet<string>;
  length: number;
}
const contentOf = (text: string): Content => ({ signs: new Set(text), length: text.length });

/** The texts are the same but for some signs that were moved, added or changed. */
function checkIrcSimilarity(a: Content, b: Content): boolean {
  const shared = [...a.signs].filter((sign) => b.signs.has(sign)).length;
  const alike = (part: number, whole: number, share: number): boolean => part >= whole * share;
  return (
    alike(Math.min(a.length, b.length), Math.max(a.length, b.length), SAME_LENGTH) && alike(shared, Math.max(a.signs.size, b.signs.size), SAME_SIGNS)
  );
}

/** Keeps advertisers out of the world chat. What it knows of a sender holds for the whole run; its tests answer true for what is not to be heard. */
export class SpamFilter {
  private readonly offences = new Map<number, number>();
  private readonly said = new Map<number, Content[]>();
  private readonly windows = new Map<number, { tick: number; cnt: number }>();

  /** The sender repeats what he has said. */
  checkForbiddenSpeech(senderId: number, text: string): boolean {
    if (this.isOut(senderId, text)) return true;
    if (text.length < CHECK_CONTENT_LEN) return false;
    const content = contentOf(text);
    const before = this.said.get(senderId) ?? [];
    if (before.some((one) => checkIrcSimilarity(one, content))) return this.offend(senderId);
    this.said.set(senderId, [...before, content].slice(-IRC_LIST_CAP));
    return false;
  }
  /** The sender talks without a pause. */
  checkForbiddenSpeechByTick(senderId: number, text: string): boolean {
    if (this.isOut(senderId, text)) return true;
    const now = NetTimer.ins().getServerTime();
    const window = this.windows.get(senderId) ?? { tick: now, cnt: 0 };
    this.windows.set(senderId, window);
    if (++window.cnt < RATE_LIMIT) return false;
    if (now - window.tick < RATE_WINDOW) return this.offend(senderId);
    this.windows.set(senderId, { tick: now, cnt: 0 });
    return false;
  }

  private isOut(senderId: number, text: string): boolean {
    return text.length > CHECK_CONTENT_MAX_LEN || (this.offences.get(senderId) ?? 0) > FORBIDDEN_IDCNT;
  }
  private offend(senderId: number): true {
    this.offences.set(senderId, (this.offences.get(senderId) ?? 0) + 1);
    return true;
  }
}
