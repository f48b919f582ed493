/** From tools/vite/prefabs.ts: every *.prefab.tsx by the path that it names. */
declare module 'virtual:prefabs' {
  export const prefabs: Record<string, () => Promise<{ default: import('./prefab').Prefab }>>;
}
