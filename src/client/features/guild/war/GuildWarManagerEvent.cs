namespace Game;

public static class GuildWarManagerEvent
{
    /// <summary>Somebody has come to a mine, left it or taken it.</summary>
    public const string UpdateAllMineLiveData = "GuildWarManagerEvent.UpdateAllMineLiveData";
}
