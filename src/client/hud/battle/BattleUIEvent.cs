namespace Game;

public static class BattleUIEvent
{
    /// <summary>What kind of news it is, and a <see cref="LiveTextMessage"/>.</summary>
    public const string LiveText = "BattleUIEvent.LiveText";
}

/// <summary>A line that tells the player of somebody in the fight.</summary>
public class LiveTextMessage
{
    /// <summary>A row of the fight's texts, with a place for the name.</summary>
    public int contentID { get; set; }

    /// <summary>Milliseconds.</summary>
    public int showTime { get; set; } = 2000;

    public string name { get; set; } = "";
}

public enum LiveTextKind
{
    PlayerHit = 1,
    PlayerDeath = 2,
    PetHit = 3,
    PetDeath = 4,
    MonsterHit = 5,
    MonsterDeath = 6,
}
