import { createRequire } from 'node:module';

/** A part of a script, as ESTree describes it. */
export interface SyntaxNode {
  type: string;
  start: number;
  end: number;
  name?: string;
  computed?: boolean;
  callee?: SyntaxNode;
  id?: SyntaxNode | null;
  key?: SyntaxNode;
  left?: SyntaxNode;
  object?: SyntaxNode;
  property?: SyntaxNode;
  [field: string]: unknown;
}

/** The syntax of the oldest browsers that the game runs in. */
const YEAR = 2022;

/** Throws where the oldest browsers would. */
export function parseScript(code: string): SyntaxNode {
  // Loaded late: only a build needs it.
  return createRequire(import.meta.url)('acorn').parse(code, { ecmaVersion: YEAR, sourceType: 'module' });
}

/** The node itself and all below it. */
export function* allNodes(root: SyntaxNode): Generator<SyntaxNode> {
  const waiting: unknown[] = [root];
  while (waiting.length > 0) {
    const next = waiting.pop();
    if (Array.isArray(next)) waiting.push(...next);
    else if (typeof (next as SyntaxNode | null)?.type === 'string') {
      yield next as SyntaxNode;
      for (const field in next as SyntaxNode) waiting.push((next as SyntaxNode)[field]);
    }
  }
}
