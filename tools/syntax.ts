import type { ESTree } from 'vite';

/** Yields a syntax node and all nodes below it, except plain names of members, such as `title` in `question.title`. */
export function* nodesOf(part: unknown): Generator<ESTree.Node> {
  if (typeof part !== 'object' || !part) return;
  if ('type' in part) yield part as ESTree.Node;
  for (const [name, value] of Object.entries(part)) {
    const isPlainName = (name === 'property' || name === 'key') && !(part as { computed?: boolean }).computed;
    if (!isPlainName) yield* nodesOf(value);
  }
}
