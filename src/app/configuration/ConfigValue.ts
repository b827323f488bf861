/** One value of the remote configuration, read as the kind that the caller expects. */
export class ConfigValue {
  private readonly value: boolean | number | string | undefined;
  private readonly isRemote: boolean;

  constructor(value: boolean | number | string | undefined, isRemote: boolean) {
    this.value = value;
    this.isRemote = isRemote;
  }

  /** Texts count as well, since people type the values in. */
  asBoolean(): boolean {
    return /^(1|true|t|yes|y|on)$/i.test(this.asString());
  }

  asNumber(): number {
    return Number(this.value) || 0;
  }

  asString(): string {
    return String(this.value ?? '');
  }

  getSource(): 'remote' | 'default' {
    return this.isRemote ? 'remote' : 'default';
  }
}
