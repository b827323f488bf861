type Facts = { installationId: string; unixTime: number; canPay: boolean };

/**
 * What a till reads behind the address of the card: which phone shows the code, since when, and whether it can pay.
 * Each piece begins with its tag, quotation mark included.
 */
export const createScanSuffix = ({ installationId, unixTime, canPay }: Facts): string =>
  [
    `"9742${installationId.replaceAll('-', '')}`,
    `"9740${unixTime}0000`,
    `"9741${canPay ? 1 : 0}`,
  ].join('');
