namespace Practice;

/// <summary>
/// What a mode wants of a fight. The row of its instance says the rest: the place, the waves and their time, and what wins and
/// loses it.
/// </summary>
/// <param name="Instance">the row</param>
public sealed record FightPlan(int Instance)
{
    public BattleFieldLogicType.BFLT Kind { get; init; } = BattleFieldLogicType.BFLT.Normal;

    /// <summary>The feature that each player has used by it, whether he stays to the end or not; 0 where the mode itself reports that.</summary>
    public int System { get; init; }

    /// <summary>For monsters whose rows leave it to the instance, by the wave.</summary>
    public Func<int, int> Level { get; init; } = static _ => 1;

    /// <summary>Which of their groups of pets the roles bring.</summary>
    public int Formation { get; init; }

    /// <summary>
    /// Others can come in later, or somebody walks a way. Such fights are run by the server from the beginning; otherwise the
    /// client of one who plays alone moves all the others, and the server doesn't know where they are.
    /// </summary>
    public bool IsOpen { get; init; }

    /// <summary>The wave that it begins with.</summary>
    public int FirstWave { get; init; } = 1;

    /// <summary>Behind the last wave the first one comes again, and so on.</summary>
    public bool IsEndless { get; init; }

    /// <summary>Which side somebody fights on, where it isn't one for all.</summary>
    public Func<Role, int> Camp { get; init; } = static _ => Fight.PlayerCamp;

    /// <summary>
    /// Which practice people come as strong as players of their level. Bosses that a whole crowd fights are made for people as they are.
    /// </summary>
    public Func<Role, bool> IsKeen { get; init; } = static _ => true;

    /// <summary>The point where those of other sides begin; the row says where the players do.</summary>
    public int FarPoint { get; init; } = 13;

    /// <summary>Each player has the row's time for himself, from his coming on. Hears whose is over; the others fight on.</summary>
    public Action<Fight, Player>? TimeUp { get; init; }

    /// <summary>The seconds that a player can still stay, where the row doesn't say when it ends.</summary>
    public Func<Player, int>? TimeLeft { get; init; }

    /// <summary>What those may do just now whom the server moves, where it isn't all that they can.</summary>
    public Func<Fighter, int, bool> MayCast { get; init; } = static (_, _) => true;

    /// <summary>Hears once whether it was won. The mode pays, and tells the players in its own words.</summary>
    public required Action<Fight, bool> Ended { get; init; }

    /// <summary>
    /// A player goes, and still stands among the others: by an exit of any mode, into another fight, or out of the game. The fight
    /// may be over. What a mode keeps of him ends here, and only here.
    /// </summary>
    public Action<Fight, Player>? Left { get; init; }

    /// <summary>Another client plays somebody on who is in the fight: it needs what the mode has told the first one.</summary>
    public Action<Fight, Player>? Returned { get; init; }

    /// <summary>Before anybody sees who comes in: the place for wounds and strength that he brings, and for the way that he walks.</summary>
    public Action<Fight, Fighter>? Comes { get; init; }

    /// <summary>Somebody is at the end of his way.</summary>
    public Action<Fight, Fighter>? Arrived { get; init; }

    /// <summary>Somebody has fallen.</summary>
    public Action<Fight, Fighter>? Died { get; init; }

    /// <summary>A player was the first at something that lay there.</summary>
    public Action<Player, (int Item, long Count)>? Found { get; init; }

    /// <summary>Where somebody gets up again, in centimetres, if not where he has fallen.</summary>
    public Func<Fight, Fighter, (float X, float Y)>? ComesBack { get; init; }

    /// <summary>The share of his health with which somebody gets up again, if not with all of it.</summary>
    public Func<Fighter, double>? HealthBack { get; init; }

    /// <summary>The waves of which a client hears when it comes late, where it counts them. Others hear only of the one that is on.</summary>
    public Func<Player, IEnumerable<int>>? WavesFor { get; init; }

    /// <summary>A wave has begun, counted from 1.</summary>
    public Action<Fight, int>? WaveBegan { get; init; }

    /// <summary>A wave is beaten. After a no the next one waits for <see cref="Fight.GoOn"/>.</summary>
    public Func<Fight, int, bool>? WaveBeaten { get; init; }
}
