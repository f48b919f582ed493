import { ShieldStrData } from '../src/core/ShieldStrData';

/** What others may be made to read. */

/**
 * With a character that nobody sees, one name could pass for another. So it could with a whole prayer in one character,
 * which shrinks to a thin line where names stand.
 */
const UNSEEN = /[\s\p{C}\p{Default_Ignorable_Code_Point}\u2800\ufdfd\ufffc\u{1d159}]/u;
/** New lines, turned directions and piles of accents reach into what others say, as does an accent without a letter. */
const UNRULY = /[\p{Cc}\p{Zl}\p{Zp}\p{Bidi_Control}]|^\p{M}|(?:[\p{Mn}\p{Me}]\p{Cf}*){4}/u;
/** Some characters take a row each, or a third of one: a line of them would push away all that others say. */
const VAST = /(?:[\ufdfd\p{Script=Cuneiform}].*?){4}/u;
/** Emoji are held together by characters that show nothing by themselves. */
const INK = /[^\s\p{Cf}\p{Default_Ignorable_Code_Point}\u2800\ufffc\u{1d159}]/u;
/** Phones write hearts, suns and cooks with such characters. */
const EMOJI = /\p{Extended_Pictographic}(?:\p{Emoji_Modifier}|\ufe0f|\u200d)*/gu;

/** Players are told to write to the service, and news of the town begin with "系统". */
const OFFICIAL = /官方|客服|系[统統]|管理[员員]|^GM(?![a-z])/i;

export const isClearName = (name: string) => !UNSEEN.test(name.replace(EMOJI, '')) && !UNRULY.test(name);
export const isReadable = (line: string) => INK.test(line) && !UNRULY.test(line) && !VAST.test(line);
/** A notice may have several lines, or none. */
export const isReadableNotice = (text: string) => !UNRULY.test(text.replace(/\s/g, ' '));
export const isRude = (text: string) => ShieldStrData.shieldStr.some(word => text.includes(word));
/** Whoever bears such a name could ask others for what they would only tell the game's own people. */
export const isUnfitName = (name: string) => isRude(name) || OFFICIAL.test(name.normalize('NFKC'));
