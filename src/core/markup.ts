const ENTITIES: Record<string, string> = { '<': '&lt;', '>': '&gt;', '&': '&amp;', '"': '&quot;', "'": '&apos;' };

/** What players write goes into rich texts only through here, or they could write tags. */
export const html2Escape = (text: string): string => text.replace(/[<>&"']/g, character => ENTITIES[character]!);

/** For texts that were stored escaped and are shown on plain labels. */
export const escape2Html = (text: string): string =>
  text.replace(/&(lt|gt|amp|quot|apos);/g, entity => CHARACTERS[entity]!);
const CHARACTERS = Object.fromEntries(Object.entries(ENTITIES).map(([character, entity]) => [entity, character]));
