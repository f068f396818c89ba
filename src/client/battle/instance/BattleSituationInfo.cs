namespace Game;

/// <summary>How much of something one role has done or suffered.</summary>
public class BattleSituationInfo
{
    public long id { get; set; }

    public string name { get; set; } = "";

    public long num { get; set; }
}
