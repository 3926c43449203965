import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { Plugin } from 'vite';
import { compileTemplate } from './compileTemplate.ts';

const iconFile = (name: string) =>
  new URL(`../node_modules/lucide-static/icons/${name}.svg`, import.meta.url);

/** Replaces `<icon name="heart">` in a template with the SVG of that icon, which screen readers ignore. */
function drawIcons(markup: string, file: string): string {
  const drawn = markup.replace(
    /<icon name="([\w-]+)"(?: class="([^"]*)")?\s*\/?>(?:<\/icon>)?/g,
    (_, name, classes = '') => {
      if (!existsSync(iconFile(name)))
        throw new Error(`${file}: there is no icon "${name}" in node_modules/lucide-static/icons.`);
      const drawing = readFileSync(iconFile(name), 'utf8').replace(/^[\s\S]*?<svg[^>]*>/, '');
      const inner = drawing.replace('</svg>', '').replace(/\s+/g, ' ').trim();
      return `<svg class="icon ${classes}" viewBox="0 0 24 24" aria-hidden="true" focusable="false">${inner}</svg>`;
    },
  );
  const [left] = /<icon\b[^>]*>/.exec(drawn) ?? [];
  if (left) throw new Error(`${file} has an icon whose name doesn't come first: ${left}`);
  return drawn;
}

/** Returns the paths of all templates of the app, by their file names without ".html". */
function findFragments(): Map<string, string[]> {
  const sources = path.resolve(import.meta.dirname, '../src');
  const files = new Map<string, string[]>();
  for (const file of readdirSync(sources, { recursive: true }) as string[]) {
    const { ext, name } = path.parse(file);
    if (ext === '.html') files.set(name, [...(files.get(name) ?? []), path.join(sources, file)]);
  }
  return files;
}

/** Returns the imports for the fragments that a template draws: `partial('goTop')` needs the file goTop.html. */
function importFragments(text: string, file: string, fragments: Map<string, string[]>): string {
  const names = new Set([...text.matchAll(/\bpartial\('(\w+)'/g)].map(([, name]) => name!));
  const lines = [...names].flatMap((name) => {
    const [fragment, other] = fragments.get(name) ?? [];
    if (other)
      throw new Error(`${file} draws "${name}", but two files have this name: ${fragment}, ${other}.`);
    return fragment
      ? [`import ${name} from '${fragment}?template';`, `declarePartial('${name}', ${name});`]
      : [];
  });
  return lines.length ? `import { declarePartial } from '@/lib/partials';\n${lines.join('\n')}\n` : '';
}

/** Makes `import page from './Page.html?template'` work: `page(data)` returns the template's HTML. */
export function templates(): Plugin {
  let fragments: Map<string, string[]>;
  return {
    name: 'templates',
    enforce: 'pre',
    buildStart() {
      fragments = findFragments();
    },
    configureServer({ watcher }) {
      watcher.on('add', () => {
        fragments = findFragments();
      });
    },
    load: {
      filter: { id: /\.html\?template$/ },
      handler(id) {
        const file = id.replace('?template', '');
        this.addWatchFile(file);
        const text = drawIcons(readFileSync(file, 'utf8'), file).replace(/^\s+/gm, '');
        return importFragments(text, file, fragments) + compileTemplate(text, file);
      },
    },
  };
}
