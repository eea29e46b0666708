/*
 * Loads the templates of the 306 and 316 levels and collects sounds that carry a listed level's
 * prefix but are missing from the voice lists; none may be left.
 */
import { expect, test } from 'vitest';
import { voices_306 } from '../../src/levels/toolkit/306/306_Voices';
import { voices_316 } from '../../src/levels/toolkit/316/config/316_Voices';
import type { LevelTemplate } from '../../src/levels/toolkit/frame';

const templates = import.meta.glob<{ default: LevelTemplate }>('../../src/levels/3[01]6_*/template.ts');

test('the levels of both series play what is listed for them', { timeout: 60_000 }, async () => {
  const known = new Set([voices_306, voices_316].flatMap((series) => Object.values(series).flatMap((own) => Object.values(own))));
  // The index makes the prefix: 0 gives lv306_, 1 gives lv316_, so the order of the series
  // matters.
  const levels = new Set([voices_306, voices_316].flatMap((series, i) => Object.keys(series).map((level) => `lv3${i}6_${level}`)));
  const unlisted = [];
  for (const load of Object.values(templates)) {
    const { sounds } = (await load()).default;
    for (const { name } of sounds) if (levels.has(name.split('_', 2).join('_')) && !known.has(name)) unlisted.push(name);
  }
  expect(unlisted).toEqual([]);
});
