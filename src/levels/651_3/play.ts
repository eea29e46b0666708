import { fillsChart } from '../toolkit/play/charting';
import { plays } from '../toolkit/play/Player';

export default plays({ win: fillsChart });
