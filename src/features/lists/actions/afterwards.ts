/** What is measured has happened at the server as well; a refusal is told by the change itself. */
export const afterwards = <Reply>(answer: Promise<Reply>, run: (reply: Reply) => void) =>
  void answer.then(run, () => undefined);
