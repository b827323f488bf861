import accessibility from './accessibility.json';
import app from './app.json';
import dkm from './dkm.json';
import errors from './errors.json';
import { joinMarks } from './joinMarks';
import pekto from './pekto.json';
import rilo from './rilo.json';
import supplement from './supplement.json';

export default {
  app: joinMarks({ ...app, ...supplement.app }),
  accessibility: joinMarks({ ...accessibility, ...supplement.accessibility }),
  errors: joinMarks(errors),
  dkm: joinMarks({ ...dkm, ...supplement.dkm }),
  pekto: joinMarks({ ...pekto, ...supplement.pekto }),
  rilo: joinMarks(rilo),
};
