/*
 * Starts the level's play from its list of requests.
 */
import { inspecting } from '../toolkit/families/inspecting';
import { requests } from './requests';

export default inspecting(requests);
