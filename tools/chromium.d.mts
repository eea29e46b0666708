/*
 * Types chromium.mjs for TypeScript: a missing browser gives undefined when sought, an error when
 * started.
 */
import type { Browser } from 'playwright-core';

export function findChromium(): string | undefined;
export function startChromium(...flags: readonly string[]): Promise<Browser>;
