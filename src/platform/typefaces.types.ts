export type Typeface = 'Sohne-Buch' | 'Sohne-Halbfett';

/** The file of a typeface as Base64, for documents that cannot ask for it. */
export type ReadTypeface = (name: Typeface) => Promise<string>;
