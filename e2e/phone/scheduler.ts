/**
 * Runs tasks one turn of Node's event loop at a time, whatever their priority. A run that returns
 * another run is continued in a later turn, and a task whose run is null has ended.
 */
type Task = { run: Run | null };
type Run = (hasTimedOut: boolean) => Run | undefined;

const { performance, setImmediate } = globalThis;

/** Lets React draw between other things, as phones do. All tasks are equal here. */
export const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_scheduleCallback(_priority: number, run: Run): Task {
    const task: Task = { run };
    const goOn = () => {
      // A task cancelled while it waited has no run left, so it ends here without another turn.
      task.run = task.run?.(false) ?? null;
      if (task.run) setImmediate(goOn);
    };
    setImmediate(goOn);
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.run = null;
  },
};
