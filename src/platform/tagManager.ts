import { Sink } from './sink';

export type TagManagerSettings = {
  account: string;
  profile: string;
  environment: 'dev' | 'qa' | 'prod';
  dispatchers: string[];
  collectors: string[];
  isVisitorServiceOn: boolean;
  /** Where the local back end plays the tag manager. */
  localAddress: string | undefined;
};

export type TagManagerEvent = { name: string; dataLayer: Record<string, unknown> };

type Command = { name: string; content?: unknown };
type CommandHandler = (command: Command) => void;

/**
 * The tag manager takes events, and sends commands when an outside service has answered one. This adapter
 * speaks to the local back end; a build for customers needs the vendor's own behind the same three methods.
 */
class TagManagerService {
  private readonly handlers = new Map<string, CommandHandler>();
  private sink: Sink | undefined;

  async start({ localAddress }: TagManagerSettings): Promise<void> {
    this.sink = localAddress ? new Sink(localAddress, this.runCommands) : undefined;
  }

  track({ name, dataLayer }: TagManagerEvent): void {
    this.sink?.send({ name, ...dataLayer });
  }

  /** One handler for each command: a later one takes the place of the earlier. */
  onCommand(name: string, handler: CommandHandler): void {
    this.handlers.set(name, handler);
  }

  private readonly runCommands = (answer: unknown) => {
    const { commands = [] } = (answer ?? {}) as { commands?: Command[] };
    for (const command of commands) this.handlers.get(command.name)?.(command);
  };
}

export const TagManager = new TagManagerService();
