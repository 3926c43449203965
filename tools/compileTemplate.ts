import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { parseSync } from 'vite';
import { nodesOf } from './syntax.ts';

const marks = /\{\{(.+?)\}\}|<%=([\s\S]+?)%>|<%([\s\S]+?)%>/g;

/** The global names of JavaScript itself, such as Math. */
const languageNames = new Set<string>(runInNewContext('Object.getOwnPropertyNames(globalThis)'));

/** The global variables of the page that templates can use. */
const pageNames = [
  'assets_url',
  'Brindlo',
  'document',
  'localStorage',
  'markdownRenderer',
  'nativeApp',
  'PLACEHOLDER_IMAGE',
  'window',
];

const sources = `${import.meta.dirname}/../src/`;

/** Returns the names that a module of the app exports, including those that come through "export *". */
function exportsOf(id: string): string[] {
  const { module, program } = parseSync(`${id}.ts`, readFileSync(`${sources}${id}.ts`, 'utf8'));
  const names = module.staticExports.flatMap(({ entries }) => entries);
  const others = program.body.flatMap((line) =>
    line.type === 'ExportAllDeclaration' ? line.source.value : [],
  );
  return [
    ...names.flatMap(({ exportName, isType }) => (isType ? [] : (exportName.name ?? []))),
    ...others.flatMap((other) => exportsOf(other.replace('@/', ''))),
  ];
}

const helpers = new Set(exportsOf('lib/templateHelpers'));

/**
 * Compiles a template into a JavaScript module. A template has code in `<% %>`, raw output in `<%= %>` and escaped
 * output in `{{ }}`. It can use the members of its data by their names, and the whole data as `obj`. It can also use
 * the helpers from `src/lib/templateHelpers.ts`, unless the data has a member with the same name.
 */
export function compileTemplate(text: string, file: string): string {
  const body = writeBody(text);
  const { program, errors } = parseSync('template.js', body);
  if (errors[0]) throw new Error(`${file} has code that can't be read: ${errors[0].message}`);
  const names = new Set<string>();
  for (const node of nodesOf(program)) if (node.type === 'Identifier') names.add(node.name);
  const members = [...names]
    .filter((name) => !languageNames.has(name) && !['obj', '$out', '$'].includes(name))
    .map((name) => {
      if (helpers.has(name)) return `${name} = $.${name}`;
      return pageNames.includes(name) ? `${name} = globalThis.${name}` : name;
    });
  return `import * as $ from '@/lib/templateHelpers';
export default (obj = {}) => {
const { ${members.join(', ')} } = obj;
let $out = '';
{
${body}}
return $out;
};`;
}

function writeBody(text: string): string {
  const lines: string[] = [];
  const writeText = (markup: string) => markup && lines.push(`$out += ${JSON.stringify(markup)};`);
  let end = 0;
  for (const { 0: mark, 1: escaped, 2: raw, 3: code, index } of text.matchAll(marks)) {
    writeText(text.slice(end, index));
    if (escaped) lines.push(`$out += $._.escape(${escaped}\n);`);
    else if (raw) lines.push(`$out += (${raw}\n) ?? '';`);
    else lines.push(code!);
    end = index + mark.length;
  }
  writeText(text.slice(end));
  return `${lines.join('\n')}\n`;
}
