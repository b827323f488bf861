/*
 * Builds the French brand namespaces, merging first and joining marks last, so that supplement
 * texts get their no-break blanks too.
 */
import supplement from './brandSupplement.json';
import dkm from './dkm.json';
import { joinMarks } from './joinMarks';
import pekto from './pekto.json';
import rilo from './rilo.json';

export default {
  dkm: joinMarks({ ...dkm, ...supplement.dkm }),
  pekto: joinMarks({ ...pekto, ...supplement.pekto }),
  rilo: joinMarks(rilo),
};
