/*
 * Derives the level's play from the same requests that the controller uses.
 */
import { inspecting } from '../toolkit/families/plants/play';
import { requests } from './requests';

export default inspecting(requests, 1, 2);
