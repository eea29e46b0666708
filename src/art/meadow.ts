import { drawing } from './drawing';
import { sky } from './panels';

/** The sky over the title. */
export const daySky = sky('#5fc3ff', '#eefaff');

/** Two hills, with a path and flowers. */
export const hills = drawing(
  1200,
  1000,
  `<path d="M0 300Q330 60 700 210T1200 190V1000H0Z" fill="#a9e074"/>
<path d="M0 470Q440 250 1200 420V1000H0Z" fill="#83cf57"/>
<path d="M0 470Q440 250 1200 420V446Q440 276 0 496Z" fill="#9bdd6c"/>
<path d="M560 348Q600 520 470 660T620 1000H330Q300 780 400 640T500 352Z" fill="#f3e0a6"/>
<path d="M560 348Q600 520 470 660T620 1000H590Q440 790 440 660T530 350Z" fill="#e6cc88"/>
${[
  [90, 560, '#ff8fb1'],
  [190, 690, '#fff'],
  [770, 520, '#ffe05c'],
  [900, 640, '#ff8fb1'],
  [1040, 560, '#fff'],
  [720, 760, '#ffe05c'],
  [130, 850, '#ffe05c'],
  [980, 820, '#fff'],
]
  .map(
    ([x, y, colour]) =>
      `<g fill="${colour}"><circle cx="${x}" cy="${Number(y) - 11}" r="9"/><circle cx="${Number(x) + 11}" cy="${y}" r="9"/><circle cx="${x}" cy="${Number(y) + 11}" r="9"/><circle cx="${Number(x) - 11}" cy="${y}" r="9"/></g><circle cx="${x}" cy="${y}" r="7" fill="#ffb938"/>`,
  )
  .join('')}`,
);
