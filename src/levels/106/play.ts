import { fillsChart } from '../toolkit/play/charting';
import { plays } from '../toolkit/play/Player';

/** In the order of the templates. */
export default Array.from({ length: 5 }, () => plays({ win: fillsChart }));
