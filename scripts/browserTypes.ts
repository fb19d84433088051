import { existsSync } from 'node:fs';

import ts from 'typescript';

// Type-checks the web build, which resolves `x.ts` to `x.web.ts`. The `moduleSuffixes` option would also apply to
// libraries and break their types.
const { options, fileNames } = ts.parseJsonConfigFileContent(
  ts.readConfigFile('tsconfig.json', ts.sys.readFile).config,
  ts.sys,
  process.cwd(),
);
options.noEmit = true;

const host = ts.createCompilerHost(options);
const cache = ts.createModuleResolutionCache(process.cwd(), name => name, options);

const webFileOf = (file: string) => file.replace(/(\.web)?(\.tsx?)$/, '.web$2');

host.resolveModuleNameLiterals = (names, importer) =>
  names.map(({ text }) => {
    const found = ts.resolveModuleName(text, importer, options, host, cache);
    const module = found.resolvedModule;
    const webFile = module && webFileOf(module.resolvedFileName);
    // A web module may import types from its native counterpart.
    const isOurs = /^(\.|@\/)/.test(text) && !importer.includes('node_modules') && webFile !== importer;
    return isOurs && webFile && existsSync(webFile)
      ? { resolvedModule: { ...module, resolvedFileName: webFile } }
      : found;
  });

const program = ts.createProgram(
  fileNames.filter(
    file => /\/src\/|\/index\.ts$/.test(file) && !file.includes('.test.') && !existsSync(webFileOf(file)),
  ),
  options,
  host,
);
const diagnostics = ts.getPreEmitDiagnostics(program);
console.log(ts.formatDiagnosticsWithColorAndContext(diagnostics, host));
if (diagnostics.length) process.exitCode = 1;
