namespace Game;

/// <summary>One team.</summary>
public record TeamData(long LeaderID);
