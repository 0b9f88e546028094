/**
 * Takes a font file apart into its tables, builds the `name` table anew and puts the file together
 * again with fresh offsets and sums. `renameTypeface` leads through `readTables`, then `readNames`
 * and `writeNames` for that one table, and last `writeTables`. The other tables keep their content
 * and order, except for the balancing number in `head`, which the font must have.
 */
export type Names = {
  /** The name that styles give; iOS reads it from inside the file. */
  family: string;
  style: string;
  postScript: string;
};

const FAMILY = 1;
const STYLE = 2;
const FULL_NAME = 4;
const POST_SCRIPT = 6;
/** Copyright, version, licence and its address stay as they are. */
const KEPT = [0, 5, 13, 14];

const WINDOWS = 3;
const ENGLISH = 0x409;
const HEADER = 12;
const ENTRY = 16;

type Table = {tag: string; content: Buffer};

/**
 * Fills up to a multiple of four with zeros: 5 bytes get 3 more. The outer remainder keeps 8 bytes
 * at 8, not 12.
 */
const pad = (content: Buffer) => Buffer.concat([content, Buffer.alloc((4 - (content.length % 4)) % 4)]);

const sum = (content: Buffer) => {
  let total = 0;
  const padded = pad(content);
  // `>>> 0` keeps the total an unsigned number of 32 bits, so it wraps around on overflow.
  for (let at = 0; at < padded.length; at += 4) total = (total + padded.readUInt32BE(at)) >>> 0;
  return total;
};

const readTables = (font: Buffer): Table[] =>
  Array.from({length: font.readUInt16BE(4)}, (_, index) => {
    const entry = HEADER + index * ENTRY;
    const start = font.readUInt32BE(entry + 8);
    return {
      tag: font.toString('latin1', entry, entry + 4),
      content: font.subarray(start, start + font.readUInt32BE(entry + 12)),
    };
  });

const readNames = (table: Buffer) => {
  const texts = table.readUInt16BE(4);
  const names = new Map<number, string>();
  for (let index = 0; index < table.readUInt16BE(2); index += 1) {
    const record = 6 + index * 12;
    // Records of other platforms are skipped here and so are missing from the new table. Where an
    // id comes twice, the last record wins.
    if (table.readUInt16BE(record) !== WINDOWS) continue;
    const start = texts + table.readUInt16BE(record + 10);
    // A copy, because `swap16` works in place and `subarray` shares its memory with the given
    // font.
    const text = Buffer.from(table.subarray(start, start + table.readUInt16BE(record + 8)));
    names.set(table.readUInt16BE(record + 6), text.swap16().toString('utf16le'));
  }
  return names;
};

const writeNames = (names: Map<number, string>) => {
  // The format wants the records in order; platform, encoding and language are the same here, so
  // the id decides.
  const sorted = [...names].sort(([a], [b]) => a - b);
  const header = Buffer.alloc(6 + sorted.length * 12);
  header.writeUInt16BE(sorted.length, 2);
  header.writeUInt16BE(header.length, 4);
  const texts: Buffer[] = [];
  let offset = 0;
  sorted.forEach(([id, name], index) => {
    const text = Buffer.from(name, 'utf16le').swap16();
    // Six values of two bytes make one record of 12. Length and offset count bytes, not
    // characters: “Ab” has 4.
    [WINDOWS, 1, ENGLISH, id, text.length, offset].forEach((value, position) => {
      header.writeUInt16BE(value, 6 + index * 12 + position * 2);
    });
    texts.push(text);
    offset += text.length;
  });
  return Buffer.concat([header, ...texts]);
};

const writeTables = (version: Buffer, tables: Table[]) => {
  const header = Buffer.alloc(HEADER + tables.length * ENTRY);
  // Copies the number of tables as well, which holds only while `tables` has as many as the font.
  version.copy(header, 0, 0, HEADER);
  let offset = header.length;
  tables.forEach(({tag, content}, index) => {
    const entry = HEADER + index * ENTRY;
    header.write(tag, entry, 'latin1');
    header.writeUInt32BE(sum(content), entry + 4);
    header.writeUInt32BE(offset, entry + 8);
    // The length is without padding, while the next offset counts it: after 5 bytes the next table
    // starts 8 further on.
    header.writeUInt32BE(content.length, entry + 12);
    offset += pad(content).length;
  });
  const font = Buffer.concat([header, ...tables.map(({content}) => pad(content))]);
  // The head table balances the sum of the whole file to a fixed number.
  const head = header.readUInt32BE(HEADER + tables.findIndex(({tag}) => tag === 'head') * ENTRY + 8);
  // The old balance has to go first, or it would count in the sum that the new one is made from.
  font.writeUInt32BE(0, head + 8);
  font.writeUInt32BE((0xb1b0afba - sum(font)) >>> 0, head + 8);
  return font;
};

/** The same typeface under another name. */
export const renameTypeface = (font: Buffer, {family, style, postScript}: Names) =>
  writeTables(
    font,
    readTables(font).map(({tag, content}) => {
      if (tag !== 'name') return {tag, content};
      const names = readNames(content);
      // Ids that are neither kept nor given are dropped, so no other record still carries the old
      // name.
      const kept = [...names].filter(([id]) => KEPT.includes(id));
      const given: [number, string][] = [
        [FAMILY, family],
        [STYLE, style],
        [FULL_NAME, `${family} ${style}`],
        [POST_SCRIPT, postScript],
      ];
      return {tag, content: writeNames(new Map([...kept, ...given]))};
    }),
  );
