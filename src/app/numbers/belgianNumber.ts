export type NumberPieces = { sign: '' | '-'; integer: string; fraction: string };

/**
 * Cuts a number into the pieces of Belgian Dutch notation, which the app uses in every language.
 * Written out because the phones' JavaScript engine can't take a formatted number apart.
 */
export function toPieces(value: number, { min, max }: { min: number; max: number }): NumberPieces {
  if (Number.isNaN(value)) return { sign: '', integer: 'NaN', fraction: '' };
  const sign = value < 0 ? '-' : '';
  if (!Number.isFinite(value)) return { sign, integer: '∞', fraction: '' };

  // `toFixed` rounds exact halves away from zero.
  const [digits = '0', decimals = ''] = Math.abs(value).toFixed(max).split('.');
  const fraction = withoutZerosAtEnd(decimals).padEnd(min, '0');
  return {
    sign: /[1-9]/.test(digits + fraction) ? sign : '',
    integer: digits.replace(/\B(?=(\d{3})+$)/g, '.'),
    fraction,
  };
}

export const formatBelgianNumber = (value: number, decimals: { min: number; max: number }) => {
  const { sign, integer, fraction } = toPieces(value, decimals);
  return `${sign}${integer}${fraction && `,${fraction}`}`;
};

const withoutZerosAtEnd = (decimals: string) => decimals.replace(/0+$/, '');
