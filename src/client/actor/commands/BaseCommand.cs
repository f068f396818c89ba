namespace XEngineCommand;

/// <summary>Something that an actor is told to do. Its kind of actor may not know it; then nothing happens.</summary>
public abstract class BaseCommand;
