/*
 * Configures GraphQL code generation with the client preset, whose output passes through two tools
 * of this project. Enums are mapped to the exports of enums.ts by name, so an enum must be
 * exported there as a value to be mapped.
 */
import type { CodegenConfig } from '@graphql-codegen/cli';
import { preset } from '@graphql-codegen/client-preset';
import * as enums from './src/api/schema/enums.ts';
import { documentFiles } from './tools/documentFiles.ts';
import { markMutations } from './tools/markMutations.ts';

/** Turns the schema and the operation texts in the code into documents and types. */
const config: CodegenConfig = {
  schema: 'src/api/schema/*.graphql',
  documents: ['src/api/schema/fragments.ts', 'src/**/operations.ts'],
  generates: {
    './src/api/schema/generated/': {
      preset: {
        ...preset,
        // This overrides the builder spread in above and calls the preset's own one inside;
        // documentFiles adds its files after the marked ones.
        buildGeneratesSection: async (options) => [
          ...markMutations(await preset.buildGeneratesSection(options)),
          ...documentFiles(options),
        ],
      },
      presetConfig: { fragmentMasking: false },
      config: {
        documentMode: 'string',
        enumType: 'native',
        enumValues: Object.fromEntries(
          Object.keys(enums).map((name) => [name, `../enums#${name}`]),
        ),
        scalars: { DateTime: 'string', Date: 'string', Upload: 'unknown' },
        useTypeImports: true,
      },
    },
  },
};

export default config;
