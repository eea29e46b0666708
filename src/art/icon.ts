import { Picture } from '../engine';

const drawings = new Map<string, string>();

/** Called by the build: it gives each module the drawings of the icons that it names. */
export function drawIcons(found: Readonly<Record<string, string>>): void {
  for (const [name, body] of Object.entries(found)) drawings.set(name, body);
}

/** A picture of the flat icon set, by its name there. The name must be a plain text, for the build to find it. */
export function icon(name: string, size = 128): Picture {
  const body = drawings.get(name);
  if (!body) throw new Error(`the build has not found icon("${name}")`);
  return Picture.of(size, size, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${body}</svg>`);
}
