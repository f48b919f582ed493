import { Tool } from './Tool';

/** A Chinese character takes two places. */
export const NAME_WIDTH = { min: 4, max: 12 };

/** "晨光商会": some unions call themselves so already. */
export const unionTitle = (name?: string | null): string => (name?.endsWith('商会') ? name : `${name ?? ''}商会`);

/** What is to be changed in a name of the player, or of what he names; nothing for a good one. */
export function nameFault(name: string, what = '昵称'): string | undefined {
  if (!name) return `请输入${what}`;
  // Chinese keyboards write a wide one.
  if (/\s/.test(name)) return `你输入的${what}中包含空格!`;
  const width = Tool.getStrLen(name);
  return width < NAME_WIDTH.min || width > NAME_WIDTH.max ? `请输入(4~12个字符)的${what}` : undefined;
}
