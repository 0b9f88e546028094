/*
 * Finds the files in which the dependencies describe their native modules and parses them into a
 * table of methods by module name. The folders come from each package's codegenConfig, the files
 * from their names, and the parser from the file's ending. The argument checks and empty answers
 * of the native modules rest on this table.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {FlowParser} from '@react-native/codegen/lib/parsers/flow/parser';
import {TypeScriptParser} from '@react-native/codegen/lib/parsers/typescript/parser';
import {dependencies} from '../../../package.json';

export type Type = {type: string; typeAnnotation: Type; elementType: Type};
type Parameter = {name: string; optional: boolean; typeAnnotation: Type};
export type Method = {params: Parameter[]; returnTypeAnnotation: Type};
export type Methods = Record<string, Method>;

type Schema = {
  type: string;
  moduleName: string;
  spec: {methods: {name: string; typeAnnotation: Type}[]};
};

const packages = join(__dirname, '..', '..', '..', 'node_modules');

const foldersOf = (name: string) => {
  const {codegenConfig} = JSON.parse(readFileSync(join(packages, name, 'package.json'), 'utf8'));
  // A package without codegenConfig adds no folder, and a configured folder that is not on disk is
  // dropped before anything tries to list it.
  return codegenConfig ? [join(packages, name, codegenConfig.jsSrcsDir ?? 'src')].filter(existsSync) : [];
};

const isDescription = /(^|[\\/])Native\w+\.(js|ts)$/;
const isOfOtherSystem = {android: /IOS\.\w+$/, ios: /Android\.\w+$/};

/**
 * Takes off one layer. A type that is not nullable comes back as the same object, so callers can
 * compare by identity to learn whether null is allowed.
 */
export const withoutNull = (type: Type): Type =>
  type.type === 'NullableTypeAnnotation' ? type.typeAnnotation : type;

/**
 * What every native module takes and gives back, as React Native's own code generator reads it from the packages
 * for the native build.
 */
export const describeModules = (system: 'android' | 'ios') => {
  const modules: Record<string, Methods> = {};
  const files = Object.keys(dependencies)
    .flatMap(foldersOf)
    .flatMap(folder => readdirSync(folder, {recursive: true}).map(file => join(folder, String(file))))
    .filter(file => isDescription.test(file) && !isOfOtherSystem[system].test(file));
  for (const file of files) {
    // The name alone does not make a description, so files without the registry are skipped before
    // the costly parsing.
    if (!readFileSync(file, 'utf8').includes('TurboModuleRegistry')) continue;
    const parser = file.endsWith('.ts') ? new TypeScriptParser() : new FlowParser();
    for (const module of Object.values(parser.parseFile(file).modules) as unknown as Schema[])
      if (module.type === 'NativeModule')
        modules[module.moduleName] = Object.fromEntries(
          module.spec.methods.map(({name, typeAnnotation}) => [
            name,
            withoutNull(typeAnnotation) as unknown as Method,
          ]),
        );
  }
  return modules;
};
