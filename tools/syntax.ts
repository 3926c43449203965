import type { ESTree } from 'vite';

/** This node and all below it, except the plain names of members: `title` in `question.title`. */
export function* nodesOf(part: unknown): Generator<ESTree.Node> {
  if (typeof part !== 'object' || !part) return;
  if ('type' in part) yield part as ESTree.Node;
  for (const [name, value] of Object.entries(part)) {
    const isPlainName = (name === 'property' || name === 'key') && !(part as { computed?: boolean }).computed;
    if (!isPlainName) yield* nodesOf(value);
  }
}
