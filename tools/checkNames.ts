import { existsSync } from 'node:fs';
import path from 'node:path';
import { type ESTree, type Plugin, parseSync } from 'vite';
import { findPhrases, hasPhrasesOf } from './phrases.ts';
import { nodesOf } from './syntax.ts';

const sources = path.resolve(`${import.meta.dirname}/../src`);

/** Returns the strings that are written in an expression: one for `'a'`, two for `x ? 'a' : 'b'`. */
function textsOf(node?: ESTree.Node): string[] {
  if (node?.type === 'ConditionalExpression')
    return [...textsOf(node.consequent), ...textsOf(node.alternate)];
  return node?.type === 'Literal' && typeof node.value === 'string' ? [node.value] : [];
}

/**
 * Returns the keys of the phrases that a string in the code can stand for. `'pet.new'` stands for one phrase, and
 * `pet.type.${type}` for all phrases whose keys begin with "pet.type.".
 */
function keysIn(node: ESTree.Node, phrases: Map<string, string>): string[] {
  if (node.type === 'Literal') return phrases.has(String(node.value)) ? [String(node.value)] : [];
  if (node.type !== 'TemplateLiteral') return [];
  const parts = node.quasis.map(({ value }) => value.raw);
  if (!parts[0]?.includes('.')) return [];
  return [...phrases.keys()].filter((key) => key.startsWith(parts[0]!) && key.endsWith(parts.at(-1)!));
}

/** Returns the classes that a style sheet styles on every page, because their selector has no other class. */
function looseClasses(css: string): Set<string> {
  const selectors = [...css.replace(/\/\*[\s\S]*?\*\//g, '').matchAll(/([^{};@]+)\{/g)].flatMap(([, list]) =>
    list!.split(/,(?![^(]*\))/),
  );
  return new Set(
    selectors.flatMap((selector) => /^\s*\w*\.([\w-]+)(:[\w-]+)*\s*$/.exec(selector)?.[1] ?? []),
  );
}

/**
 * Returns the names that a compiled template reads from its data.
 * Names that the template declares itself are left out.
 */
function ownMembers(nodes: ESTree.Node[]): Set<string> {
  const names = new Set<string>();
  for (const node of nodes) {
    if (node.type !== 'VariableDeclarator') continue;
    if (node.id.type === 'Identifier') names.delete(node.id.name);
    if (node.id.type !== 'ObjectPattern' || node.init?.type !== 'Identifier' || node.init.name !== 'obj')
      continue;
    for (const { value } of node.id.properties as ESTree.BindingProperty[]) {
      if (value.type === 'Identifier') names.add(value.name);
    }
  }
  return names;
}

/**
 * Stops a build when the code uses a phrase, picture, style property, template or template helper that doesn't exist.
 * Features can't use each other's phrases, because these may not be loaded. Two features can't style the same class,
 * because the style sheets of all visited pages stay loaded.
 */
export function checkNames(): Plugin {
  const phrases = findPhrases();
  const fragments = new Set<string>();
  const members = new Set<string>();
  const tokens = new Set<string>();
  const stylers = new Map<string, string>();
  const faults: string[] = [];
  const atEnd: (() => void)[] = [];

  /**
   * Checks the pictures and style properties in a file.
   * Ignores the properties of Bootstrap, which begin with `--bs-`.
   */
  function readText(text: string, file: string) {
    for (const [picture] of text.matchAll(/\bimages\/[\w./-]+\.(svg|png|jpe?g|webp|gif)\b/g)) {
      if (!existsSync(`${sources}/../public/${picture}`)) faults.push(`${file}: there is no ${picture}.`);
    }
    for (const [use, opening, token] of text.matchAll(/(var\(\s*)?(?<![\w-])(--(?!bs-)[a-z][\w-]*)/g)) {
      if (opening) expectLater(() => tokens.has(token!), `${file}: nothing sets ${token}.`);
      else tokens.add(use);
    }
  }

  /** Checks a name at the end of the build, because only then all modules have been read. */
  const expectLater = (isKnown: () => boolean, fault: string) =>
    atEnd.push(() => void (isKnown() || faults.push(fault)));

  function readCall({ callee, arguments: values }: ESTree.CallExpression, file: string, own: Set<string>) {
    if (callee.type !== 'Identifier') return;
    const texts = textsOf(values[0]);
    if (callee.name === 'declarePartial') fragments.add(texts[0]!);
    for (const text of texts) {
      if (callee.name === 't') expectLater(() => phrases.has(text), `${file}: there is no phrase "${text}".`);
      if (callee.name === 'partial')
        expectLater(() => fragments.has(text), `${file}: there is no fragment "${text}".`);
    }
    if (own.has(callee.name)) {
      expectLater(() => members.has(callee.name), `${file}: there is no helper "${callee.name}".`);
    }
  }

  return {
    name: 'check-names',
    apply: 'build',
    transform: {
      filter: { id: /\/src\/.*\.scss$/ },
      handler(css, id) {
        const file = path.relative(sources, id);
        readText(css, file);
        for (const name of looseClasses(css)) {
          const other = stylers.get(name);
          if (other) faults.push(`${file}: ${other} styles ".${name}" too.`);
          stylers.set(name, file);
        }
      },
    },
    moduleParsed({ id, code }) {
      const file = path.relative(sources, id.replace(/\?.*/, ''));
      if (file.startsWith('..') || !/\.(ts|html)$/.test(file) || !code) return;
      readText(code, file);
      const nodes = [...nodesOf(parseSync('module.js', code).program)];
      const own = ownMembers(file.endsWith('.html') ? nodes : []);
      for (const node of nodes) {
        if (node.type === 'ObjectExpression') {
          for (const member of node.properties) {
            if (member.type === 'Property' && member.key.type === 'Identifier') members.add(member.key.name);
          }
        }
        if (node.type === 'CallExpression') readCall(node, file, own);
        for (const key of keysIn(node, phrases)) {
          const home = phrases.get(key)!;
          if (!hasPhrasesOf(id, home))
            faults.push(
              `${file}: "${key}" is in ${path.relative(sources, home)}, so only files in that folder can use it. Phrases for several features belong in phrases/en-US.`,
            );
        }
      }
    },
    buildEnd() {
      for (const check of atEnd) check();
      if (faults.length) this.error(faults.join('\n'));
    },
  };
}
