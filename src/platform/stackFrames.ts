type StackFrame = { function: string; filename: string; lineno: number; colno: number };

/** "at draw (https://…/app.js:1:234)" in Chrome, "draw@https://…/app.js:1:234" in the others. */
const CALL = /^\s*(?:at (?:(.+) \()?|([^@]*)@)(\S+):(\d+):(\d+)\)?$/;

/** A message can stand in the stack as well, and be endless. */
const LONGEST_LINE = 1_000;

/** Where an error comes from: the outermost call first, as the crash service wants it. */
export const readStackFrames = (stack = ''): StackFrame[] =>
  stack
    .split('\n')
    .flatMap((line) => {
      const call = line.length < LONGEST_LINE && CALL.exec(line);
      if (!call) return [];
      const [, chromeName, otherName, filename = '', lineno, colno] = call;
      const name = chromeName || otherName || '?';
      return { function: name, filename, lineno: Number(lineno), colno: Number(colno) };
    })
    .toReversed();
