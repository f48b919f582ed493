/*
 * Once the bundle is complete, this finds the packages whose modules or assets went into it and
 * writes a single page. The sections of the credits come first, then one for each package, sorted
 * by name. Until page() turns them into HTML, all sections are plain text with the heading on the
 * first line.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

const PAGE = 'licences.html';
const CREDITS = 'assets/CREDITS.md';

const escape = (text: string) =>
  text.replace(/[&<>]/g, letter => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;' })[letter]!);

/** A package's own licence, word for word. */
function licenceOf(name: string): string {
  const folder = join('node_modules', name);
  const { license = '', author = '' } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const file = readdirSync(folder).find(entry => /^(licen[cs]e|copying)/i.test(entry));
  // Without such a file, the page shows the licence field and the author, which package.json gives
  // as a string or as an object with a name.
  return file ? readFileSync(join(folder, file), 'utf8') : `${license}\n${author.name ?? author}`;
}

/** Paragraphs under headings are all that the credits need. */
function page(sections: readonly string[]): string {
  const body = sections.map(section => {
    const [heading = '', ...text] = section.trim().split('\n');
    const level = heading.startsWith('# ') ? 'h1' : 'h2';
    return `<${level}>${escape(heading.replace(/^#+ /, ''))}</${level}><p>${escape(text.join('\n').trim())}</p>`;
  });
  const style =
    'body{max-width:44em;margin:2em auto;padding:0 1em;font:16px/1.5 sans-serif;color:#6f370a;background:#fff6e2}p{white-space:pre-wrap}';
  return `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Licences</title><style>${style}</style>${body.join('')}</html>`;
}

/** Ships a page with the licences of everything that the build contains. */
export const licences = (): Plugin => ({
  name: 'licences',
  generateBundle(_, bundle) {
    const files = Object.values(bundle).flatMap(part =>
      part.type === 'chunk' ? part.moduleIds : part.originalFileNames,
    );
    const packages = new Set<string>();
    for (const file of files) {
      const name = /.*node_modules\/((?:@[^/]+\/)?[^/]+)\//.exec(file)?.[1];
      // licenceOf reads from the top folder, so a name that isn't there would make it throw.
      if (name && existsSync(join('node_modules', name))) packages.add(name);
    }
    // The lookahead splits before each "## " and leaves it in its section.
    const credits = readFileSync(CREDITS, 'utf8').split(/^(?=## )/m);
    const texts = [...packages].sort().map(name => `## ${name}\n${licenceOf(name)}`);
    this.emitFile({ type: 'asset', fileName: PAGE, source: page([...credits, ...texts]) });
  },
});
