import { existsSync } from 'node:fs';

import ts from 'typescript';

// The browser takes `x.web.ts` wherever a phone takes `x.ts`. The compiler has an option for that, but it would look for
// such twins in the libraries too, whose types don't stand that.
const { options, fileNames } = ts.parseJsonConfigFileContent(
  ts.readConfigFile('tsconfig.json', ts.sys.readFile).config,
  ts.sys,
  process.cwd(),
);
options.noEmit = true;

const host = ts.createCompilerHost(options);
const cache = ts.createModuleResolutionCache(process.cwd(), name => name, options);

const twinOf = (file: string) => file.replace(/(\.web)?(\.tsx?)$/, '.web$2');

host.resolveModuleNameLiterals = (names, importer) =>
  names.map(({ text }) => {
    const found = ts.resolveModuleName(text, importer, options, host, cache);
    const module = found.resolvedModule;
    const twin = module && twinOf(module.resolvedFileName);
    // A twin takes types from the phone's module.
    const isOurs = /^(\.|@\/)/.test(text) && !importer.includes('node_modules') && twin !== importer;
    return isOurs && twin && existsSync(twin) ? { resolvedModule: { ...module, resolvedFileName: twin } } : found;
  });

const program = ts.createProgram(
  fileNames.filter(file => /\/src\/|\/index\.ts$/.test(file) && !file.includes('.test.') && !existsSync(twinOf(file))),
  options,
  host,
);
const faults = ts.getPreEmitDiagnostics(program);
console.log(ts.formatDiagnosticsWithColorAndContext(faults, host));
if (faults.length) process.exitCode = 1;
