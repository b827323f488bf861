/*
 * Builds the French namespaces outside the brands. Marks are joined after the merge, so that
 * supplement texts are covered as well.
 */
import accessibility from './accessibility.json';
import app from './app.json';
import errors from './errors.json';
import { joinMarks } from './joinMarks';
import supplement from './supplement.json';

export default {
  app: joinMarks({ ...app, ...supplement.app }),
  accessibility: joinMarks({ ...accessibility, ...supplement.accessibility }),
  errors: joinMarks(errors),
};
