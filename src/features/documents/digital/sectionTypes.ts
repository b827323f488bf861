/** The pages of an overview, in their order: what the shops sent, and what the customer keeps. */
export const SectionTypes = { Digital: 0, Manual: 1 } as const;

export type SectionTypes = (typeof SectionTypes)[keyof typeof SectionTypes];
