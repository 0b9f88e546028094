declare module 'svg2ttf' {
  const svg2ttf: (svgFont: string, options?: {ts?: number; version?: string}) => {buffer: Uint8Array};
  export default svg2ttf;
}

declare module 'subset-font' {
  const subsetFont: (
    font: Buffer,
    text: string,
    options?: {targetFormat?: 'sfnt' | 'woff' | 'woff2'; preserveNameIds?: number[]},
  ) => Promise<Buffer>;
  export default subsetFont;
}
