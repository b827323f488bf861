/** Mandatory: it also asks for a phone number, and a new name needs no reason. */
export const PersonalDataFormMode = { Mandatory: 0, Update: 1 } as const;
export type PersonalDataFormMode = (typeof PersonalDataFormMode)[keyof typeof PersonalDataFormMode];
