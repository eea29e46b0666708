/**
 * Types the single call that typeface.ts makes, with woff2 as the only format.
 */
declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    text: string,
    how: { readonly targetFormat: 'woff2'; readonly noHinting: boolean; readonly keepFeatures: readonly string[] },
  ): Promise<Buffer>;
}
