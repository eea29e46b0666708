/*
 * Builds the node trees of the four currency pills. One shared function lays out plate, sign,
 * amount and plus, and each export hands it the component that runs the pill, its picture and its
 * place. The child names are the link to those components, which look up "jia", "lbl_count",
 * "jinbi" and "lbl_recovery" by name, so a child renamed here has to be renamed there too.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { counterPlate, field } from '../../art/panels';
import { at, Button, type Component, type ComponentDef, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { EnergyBar, fieehitBar, GoldBar, ticketBar } from './counters';

/** A pill with the currency's picture, the amount and, where more can be had, a plus. */
function counter(name: string, runs: ComponentDef<Component>, sign: NodeDef, plus: boolean, place: Place, more: NodeDef | null = null): NodeDef {
  // Built for every pill and merely inactive where no plus is wanted, since the counters' shared
  // onLoad looks up "jia" in each of them.
  const add = node(
    'jia',
    at(92, 0, { active: plus }),
    component(Button),
    ...picture('', field(48, 48, '#7ed06a', 24)).components,
    outlined('plus', '+', 44, at(0, 2)),
  );
  return node(
    name,
    place,
    runs,
    picture('plate', counterPlate(232)),
    sign,
    outlined('lbl_count', '0', 44, at(2, 0), { outline: 0, maxWidth: 116 }),
    more,
    add,
  );
}

const sign = (name: string, shown: Picture) => picture(name, shown, at(-94, 0));

export const goldCounter = (place: Place): NodeDef => counter('GoldBar', component(GoldBar), sign('jinbi', icon('coin', 78)), true, place);

export const energyCounter = (place: Place): NodeDef =>
  counter(
    'EnergyBar',
    component(EnergyBar),
    sign('tili', icon('high-voltage', 74)),
    true,
    place,
    text('lbl_recovery', '', 30, at(0, -56, { color: 0x4a2b14 })),
  );

export const hintCounter = (place: Place): NodeDef =>
  counter('fieehitBar', component(fieehitBar), sign('dengpao', icon('light-bulb', 74)), false, place);

export const ticketCounter = (place: Place): NodeDef =>
  counter('ticketBar', component(ticketBar), sign('quan', icon('admission-tickets', 80)), false, place);
