/** Into which files the build puts the scripts. */
import { relative } from 'node:path';

/** What the page's own scripts share with the game's. */
const PAGE =
  /\/src\/(boot\/page\/(?!main|channel)|core\/(retry|complain|address)|engine\/pixi\/early)|preload-helper|rolldown\/runtime/;
/** With all that they import, this is what runs before somebody can log in, and what tells him of trouble. */
export const FIRST = [
  '/src/boot/start.ts',
  '/src/login/startLoad.prefab.tsx',
  '/src/login/register.prefab.tsx',
  '/src/ui/prefabs/Dialog.prefab.tsx',
  '/src/ui/prefabs/showTipInfo.prefab.tsx',
  '/src/ui/prefabs/showTipInfoLoading.prefab.tsx',
];
/** They are compiled side by side, and none imports a later one. */
const LAYERS: [files: RegExp, name: string][] = [
  [/\/node_modules\//, 'packages'],
  [/\/src\/(core|data|engine|net)\/|virtual:art/, 'base'],
  [/\/src\/(player|ui)\//, 'kit'],
  [/^/, 'first'],
];
/** Fetched by itself when it is needed; what computes with the player would bring all of him to the login's dialogs. */
const ALONE =
  /\/src\/(boot\/|home\/secMap\/|core\/ShieldStrData|player\/(values|tables|companies|tiers)|platform\/(bridge|channels|settings))/;
/** Parts of PixiJS that the game never starts. They stay in files that nobody fetches. */
const IDLE =
  /\/pixi\.js\/lib\/(accessibility|dom|environment-\w+\/\w+All|events|filters\/(init|\w*Filter(System|Pipe)))\b/;
/** The nothing that stands in for modules of Node. */
const MADE_UP = /^\0?__vite-(browser-external)/;

/** The folder or the package with which a file comes. */
const PLACE = /^(?:src|node_modules)\/((?:@[^/]+\/|battle\/)?[^/]+)\//;

/** With which files of src/ one comes: those of its folder or the first ones. Some come alone. */
export function featureOf(file: string): string | null {
  if (FIRST.includes(`/${file}`)) return 'first';
  if (ALONE.test(`/${file}`)) return null;
  return PLACE.exec(file)?.[1] ?? null;
}

interface Graph {
  getModuleInfo(file: string): { importedIds: readonly string[] } | null;
}

/**
 * The first page comes in few files, since each further one costs time. After it a feature arrives in one download: one
 * file a folder of src/, and one a package.
 */
export function chunks(root: string): (file: string, graph: Graph) => string | null {
  let first: Set<string> | null = null;
  return (file, graph) => {
    first ??= withImports([...FIRST.map(name => root + name), '\0virtual:prefabs'], graph);
    if (PAGE.test(file)) return 'page';
    if (IDLE.test(file)) return null;
    if (first.has(file)) return LAYERS.find(([layer]) => layer.test(file))![1];
    if (ALONE.test(file)) return null;
    const place = PLACE.exec(relative(root, file));
    return place?.[1]?.replace('/', '-') ?? MADE_UP.exec(file)?.[1] ?? null;
  };
}

function withImports(files: readonly string[], graph: Graph): Set<string> {
  const found = new Set(files);
  // It grows while it is walked.
  for (const file of found) for (const id of graph.getModuleInfo(file)?.importedIds ?? []) found.add(id);
  return found;
}
