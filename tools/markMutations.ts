import type { preset } from '@graphql-codegen/client-preset';

type Sections = Awaited<ReturnType<typeof preset.buildGeneratesSection>>;

const DOCUMENTS = 'typed-document-node';

/**
 * Gives the documents of mutations a type of their own, so that none is sent as if it were a question: a lost answer to
 * it has to be looked up.
 */
export const markMutations = (sections: Sections): Sections =>
  sections.map((section) => {
    const plugin = section.pluginMap[DOCUMENTS];
    if (!plugin) return section;
    const marked: typeof plugin = {
      ...plugin,
      async plugin(...input) {
        const output = await plugin.plugin(...input);
        return typeof output === 'string'
          ? mark(output)
          : { ...output, content: mark(output.content) };
      },
    };
    return { ...section, pluginMap: { ...section.pluginMap, [DOCUMENTS]: marked } };
  });

const mark = (code: string) =>
  `${code.replace(/TypedDocumentString<(\w+Mutation), /g, 'MutationDocument<$1, ')}

export type MutationDocument<TResult, TVariables> = TypedDocumentString<TResult, TVariables> & { isMutation: true };
`;
