namespace Practice;

/// <summary>A fight in the pyramid, where everybody has a camp of his own.</summary>
/// <param name="hour">to which its points belong</param>
public sealed class PyramidRoom(LuanDouZhanChangPeiZhi stage, int hour)
{
    private readonly Dictionary<long, int> camps = [];
    private readonly Dictionary<long, int> firstWaves = [];
    private int arrivals;

    public LuanDouZhanChangPeiZhi Stage => stage;

    public int Hour => hour;

    public Fight Fight { get; internal set; } = null!;

    /// <summary>Points made here, by role.</summary>
    public Dictionary<long, int> Points { get; } = [];

    /// <summary>What monsters have left to whoever slew them, by role. It is handed over at the end.</summary>
    public Dictionary<long, List<(int Item, long Count)>> Bags { get; } = [];

    public int CampOf(Role role)
    {
        if (!camps.TryGetValue(role.Id, out int camp))
        {
            camps[role.Id] = camp = Enumerable.Range(Camps.FirstHunter, int.MaxValue - Camps.FirstHunter).First(free => !camps.ContainsValue(free));
        }
        return camp;
    }

    /// <summary>Waves that were beaten before aren't his.</summary>
    internal void Welcome(Role role, int wave) => firstWaves[role.Id] = Math.Max(1, wave);

    internal int WavesOf(Role role) => Math.Max(0, Fight.Wave - firstWaves.GetValueOrDefault(role.Id, int.MaxValue));

    /// <summary>A client reckons one wave's experience for each that it hears of behind the first.</summary>
    internal IEnumerable<int> WavesFor(Role role) => Enumerable.Range(Fight.Wave - WavesOf(role) + 1, WavesOf(role)).Prepend(1);

    /// <summary>One after another, around the middle.</summary>
    internal (float X, float Y) NextPlace(GameContent content)
    {
        var places = content.Points(Scene(content), stage.point.FirstOrDefault());
        return places.Count == 0 ? default : places[arrivals++ % places.Count];
    }

    internal void Forget(Role role)
    {
        camps.Remove(role.Id);
        Bags.Remove(role.Id);
    }

    private int Scene(GameContent content) => content.Row<FuBenJiChuPeiZhi>(stage.copyid)!.scene;
}
