/*
 * Gathers the five charts of the level and passes on its help.
 */
import { journey } from './journey';
import { kingdoms } from './kingdoms';
import { mansion } from './mansion';
import { relatives } from './relatives';
import { tang } from './tang';

/**
 * The order counts: play.ts makes five plays to match, one for each place.
 */
export default [relatives, mansion, tang, journey, kingdoms];

export { help } from './help';
