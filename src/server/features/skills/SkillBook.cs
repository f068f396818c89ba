namespace Practice;

/// <summary>What a role has learned. Every career has the same six places for skills, so that a change of it costs nothing.</summary>
public sealed class SkillBook
{
    /// <summary>Levels by place; skills that were never raised are missing.</summary>
    public Dictionary<int, int> Levels { get; set; } = [];

    /// <summary>The places whose skills stand on the buttons; 0 for an empty one.</summary>
    public int[] Buttons { get; set; } = [1, 2, 3];

    public int LevelOf(int place) => Levels.GetValueOrDefault(place, 1);

    /// <summary>Skills change their buttons, so that none stands on two.</summary>
    public void Put(int place, int button)
    {
        int old = Array.IndexOf(Buttons, place);
        if (old >= 0)
        {
            Buttons[old] = Buttons[button - 1];
        }
        Buttons[button - 1] = place;
    }
}
