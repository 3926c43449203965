import _ from 'underscore';

export type Template = (data?: object) => string;

const markers = { escape: /\{\{(.+?)\}\}/g, interpolate: /<%=([\s\S]+?)%>/g, evaluate: /<%([\s\S]+?)%>/g };

/** What every template reaches by name, besides its own data. */
const names: Record<string, unknown> = {};

export function offerToTemplates(members: Record<string, unknown>): void {
  Object.assign(names, members);
}

/**
 * A text with code between "<%" and "%>", raw output between "<%=" and "%>" and escaped output between
 * "{{" and "}}". The data's members are visible by name, and all of it as `obj`. Compiled at first use.
 */
export function template(text: string): Template {
  let render: Template | undefined;
  return (data = {}) => {
    render ??= compile(text);
    return render(data);
  };
}

function compile(text: string): Template {
  const { source } = _.template(text, markers);
  return new Function('_', 'names', `with (names) { return ${source} }`)(_, names);
}
