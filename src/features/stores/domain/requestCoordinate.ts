/**
 * The server learns where the customer is to about a kilometre, and nearby customers share their answers. Neither the
 * equator nor Greenwich has stores: 0 stands for no position.
 */
export function cutCoordinate(degrees: number | null | undefined): number | null {
  if (!degrees) return null;
  const hundredths = Math.round(Math.abs(degrees) * 100 * 100) / 100;
  return (Math.sign(degrees) * Math.floor(hundredths)) / 100;
}
