import { parseAst } from 'vite';

/** A text that a source file can show, and where it stands. */
export interface ShownText {
  readonly text: string;
  /** The member that it is written to, if it is one. */
  readonly key: string;
  readonly line: number;
}

interface AstNode {
  readonly type: string;
  readonly start: number;
  readonly [key: string]: unknown;
}

const beyondAscii = /[^\0-\x7f]/;

/** Every text of a TypeScript source with letters beyond ASCII; comments and messages for the console are never drawn. */
export function shownTexts(code: string): ShownText[] {
  const found: ShownText[] = [];
  if (!beyondAscii.test(code)) return found;
  const add = (text: unknown, { start }: AstNode, key: string) => {
    if (typeof text === 'string' && beyondAscii.test(text)) found.push({ text, key, line: code.slice(0, start).split('\n').length });
  };
  const visit = (value: unknown, key: string): void => {
    if (Array.isArray(value)) for (const item of value) visit(item, key);
    if (!isNode(value) || isForConsole(value)) return;
    if (value.type === 'Literal') add(value['value'], value, key);
    else if (value.type === 'TemplateElement') add((value['value'] as { readonly cooked: string }).cooked, value, key);
    else {
      const inner = value.type === 'Property' ? nameOf(value['key']) : key;
      for (const part of Object.values(value)) if (typeof part === 'object') visit(part, inner);
    }
  };
  visit(parseAst(code, { lang: 'ts' }), '');
  return found;
}

const isNode = (value: unknown): value is AstNode => typeof value === 'object' && value !== null && 'type' in value;
const nameOf = (key: unknown): string => (isNode(key) ? String(key['name'] ?? key['value']) : '');

function isForConsole({ type, callee }: AstNode): boolean {
  return type === 'CallExpression' && isNode(callee) && isNode(callee['object']) && callee['object']['name'] === 'console';
}
