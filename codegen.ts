import type { CodegenConfig } from '@graphql-codegen/cli';
import * as enums from './src/api/schema/enums.ts';

/** Turns the schema and the operation texts in the code into documents and types. */
const config: CodegenConfig = {
  schema: 'src/api/schema/*.graphql',
  documents: ['src/**/*.{ts,tsx}', '!src/**/*.test.{ts,tsx}', '!src/api/schema/generated/**'],
  generates: {
    './src/api/schema/generated/': {
      preset: 'client',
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
