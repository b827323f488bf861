/*
 * Builds the English brand namespaces; where a key is in both files, the supplement's text wins.
 */
import supplement from './brandSupplement.json';
import dkm from './dkm.json';
import pekto from './pekto.json';
import rilo from './rilo.json';

export default {
  dkm: { ...dkm, ...supplement.dkm },
  pekto: { ...pekto, ...supplement.pekto },
  rilo,
};
