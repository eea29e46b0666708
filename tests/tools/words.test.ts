/*
 * Checks that words are found inside longer texts, while single letters, comments and a text that
 * is just one word give none.
 */
import { expect, test } from 'vitest';
import { wordsOf } from '../../tools/build/words';

test('a level says where the words are in its longer texts', () => {
  const source = "export const lines = [line(0, '嘘，别告诉凤姐'), line(1, '哥布林的项链呢？'), line(2, '苹果')]; // 注释里的单词不算";
  expect(wordsOf(source)).toEqual(['告诉', '凤姐', '哥布林', '项链']);
});
