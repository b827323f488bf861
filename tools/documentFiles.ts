import type { preset } from '@graphql-codegen/client-preset';
import {
  type DefinitionNode,
  type FragmentDefinitionNode,
  Kind,
  type OperationDefinitionNode,
  print,
  visit,
} from 'graphql';

type Generate = typeof preset.buildGeneratesSection;

/** Each operation's text as a file of its own, which comes with the feature that sends it. */
export function documentFiles({
  baseOutputDir,
  documents,
  schema,
  schemaAst,
}: Parameters<Generate>[0]): Awaited<ReturnType<Generate>> {
  const definitions = documents.flatMap(({ document }) => document?.definitions ?? []);
  const fragments = definitions.filter((node) => node.kind === Kind.FRAGMENT_DEFINITION);
  const operations = definitions.filter((node) => node.kind === Kind.OPERATION_DEFINITION);
  return operations.map((operation) => ({
    filename: `${baseOutputDir}documents/${operation.name?.value}.json`,
    plugins: [{ text: {} }],
    pluginMap: { text: { plugin: () => JSON.stringify(writeDocument(operation, fragments)) } },
    schema,
    schemaAst,
    documents: [],
    config: {},
  }));
}

/** The blanks are those that the server's log shows. */
const writeDocument = (operation: OperationDefinitionNode, fragments: FragmentDefinitionNode[]) =>
  `\n    ${print(operation)}\n    ${usedFragments(operation, fragments).map(print).join('\n')}`;

/** Those that an operation names, and those that they name in turn, in the order in which they are written. */
function usedFragments(operation: OperationDefinitionNode, fragments: FragmentDefinitionNode[]) {
  const names = new Set<string>();
  const collect = (node: DefinitionNode) =>
    visit(node, {
      FragmentSpread({ name: { value } }) {
        if (names.has(value)) return;
        names.add(value);
        fragments.filter(({ name }) => name.value === value).forEach(collect);
      },
    });
  collect(operation);
  return fragments.filter(({ name }) => names.has(name.value));
}
