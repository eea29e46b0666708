/*
 * Checks which texts are collected from a source, and that the font is cut down to the letters
 * asked for.
 */
import { expect, test } from 'vitest';
import { shownTexts } from '../../tools/build/letters';
import { Typeface } from '../../tools/build/typeface';

test('only what can be drawn counts as text of the game', () => {
  // The comment and the `console.log` call are left out although they hold Chinese. The
  // placeholder splits the template into two texts with the same key, and lines count from 1.
  const source = [
    '// 注释 ★',
    // biome-ignore lint/suspicious/noTemplateCurlyInString: it is the text of a source
    "const hint = { iconTitle: '找戒指', more: `还剩${n}个` };",
    "console.log('调试', '日志');",
    "const shown: string = '好' as const;",
  ].join('\n');
  expect(shownTexts(source)).toEqual([
    { text: '找戒指', key: 'iconTitle', line: 2 },
    { text: '还剩', key: 'more', line: 2 },
    { text: '个', key: 'more', line: 2 },
    { text: '好', key: '', line: 4 },
  ]);
});

test('the font knows which letters it has, and is cut to those that are wanted', async () => {
  const font = new Typeface('node_modules/@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf', 'node_modules/.vite/font');
  expect([...'歪a…①★→℃'].filter((letter) => font.letters.has(letter))).toEqual(['歪', 'a', '…']);
  const slice = await font.slice('歪点子');
  // `wOF2` is the signature of a WOFF2 file, and the small size shows that other letters are gone.
  expect(slice.toString('latin1', 0, 4)).toBe('wOF2');
  expect(slice.length).toBeLessThan(2000);
});
