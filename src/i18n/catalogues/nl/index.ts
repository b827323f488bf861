/*
 * Builds the Dutch namespaces outside the brands; a supplement's text wins over the base one.
 */
import accessibility from './accessibility.json';
import app from './app.json';
import errors from './errors.json';
import supplement from './supplement.json';

export default {
  app: { ...app, ...supplement.app },
  accessibility: { ...accessibility, ...supplement.accessibility },
  errors,
};
