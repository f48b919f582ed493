const ENTITIES: Record<string, string> = { '<': '&lt;', '>': '&gt;', '&': '&amp;', '"': '&quot;', "'": '&apos;' };

/** What players write goes into rich texts only through here, or they could write tags. */
export const html2Escape = (text: string): string => text.replace(/[<>&"']/g, character => ENTITIES[character]!);
