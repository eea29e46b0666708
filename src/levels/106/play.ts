import { fillsChart } from '../toolkit/families/charts/play';
import { plays } from '../toolkit/play/Player';

/** In the order of the templates. */
export default Array.from({ length: 5 }, () => plays({ win: fillsChart }));
