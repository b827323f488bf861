const RESERVED_DEVICE_NAME = /^(con|prn|aux|nul|com\d|lpt\d)(\.[^]*)?$/i;

/** A name that every file system accepts; empty when nothing usable remains. */
export const sanitizeFileName = (text: string) =>
  text
    .replace(/[/?<>\\:*|'"]/g, '')
    // oxlint-disable-next-line no-control-regex -- these are what has to go
    .replace(/[\u0000-\u001f\u0080-\u009f]/g, '')
    .replace(/^\.+$/, '')
    .replace(RESERVED_DEVICE_NAME, '')
    .replace(/[. ]+$/, '')
    .replace(/[ -]/g, '_')
    .slice(0, 255);
