/** What is wrong with a form, by the name of the field; as a rule each entry is the text to show. */
export type FormErrors = Readonly<Record<string, unknown>>;
