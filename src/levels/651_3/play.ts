/*
 * Sets up play for the chart level, won by fillsChart.
 */
import { fillsChart } from '../toolkit/families/charts/play';
import { plays } from '../toolkit/play/Player';

export default plays({ win: fillsChart });
