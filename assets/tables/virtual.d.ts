/** From tools/vite/tables.ts: the packed tables, each fetched under the path that the client loads it by. */
declare module 'virtual:tables' {
  export const tables: Record<'json/NameDataDB' | 'json/CommonDataDB', () => Promise<string>>;
}
