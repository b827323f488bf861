/** The JavaScript engine of a phone may lack plural rules; these are the ones of our three languages. */
export const completePluralRules = () => {
  if (!('PluralRules' in Intl)) Object.assign(Intl, { PluralRules });
};

class PluralRules {
  private readonly language: string;

  constructor(language: string) {
    this.language = language;
  }

  select(count: number) {
    if (this.language.startsWith('fr')) return count > -2 && count < 2 ? 'one' : 'other';
    return count === 1 ? 'one' : 'other';
  }

  resolvedOptions() {
    return { pluralCategories: ['one', 'other'] };
  }
}
