const fileOf = (name: string) => `./assets/fonts/${name}.ttf`;

/** The family names that styles give, and the file of each weight. */
const FAMILIES: Record<string, Record<number, string>> = {
  KorbelundIcons: {400: 'KorbelundIcons'},
  'Sohne-Buch': {400: 'Sohne-Buch'},
  'Sohne-Halbfett': {600: 'Sohne-Halbfett'},
  nexa_regular: {400: 'Nexa-Regular'},
  nexa_extra_bold: {400: 'Nexa-ExtraBold'},
};

/** Settings of the `expo-font` plugin. iOS reads the names from inside the files. */
export const phoneFonts = {
  ios: {fonts: Object.values(FAMILIES).flatMap(files => Object.values(files).map(fileOf))},
  android: {
    fonts: Object.entries(FAMILIES).map(([fontFamily, files]) => ({
      fontFamily,
      fontDefinitions: Object.entries(files).map(([weight, file]) => ({
        path: fileOf(file),
        weight: Number(weight),
      })),
    })),
  },
};
