/*
 * Builds the six English namespaces, the brand ones included, which the French and Dutch indexes
 * leave out. Where a key is in both files, the supplement's text wins.
 */
import accessibility from './accessibility.json';
import app from './app.json';
import dkm from './dkm.json';
import errors from './errors.json';
import pekto from './pekto.json';
import rilo from './rilo.json';
import supplement from './supplement.json';

export default {
  app: { ...app, ...supplement.app },
  accessibility: { ...accessibility, ...supplement.accessibility },
  errors,
  dkm: { ...dkm, ...supplement.dkm },
  pekto: { ...pekto, ...supplement.pekto },
  rilo,
};
