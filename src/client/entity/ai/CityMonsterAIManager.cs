namespace EntitySubSystem;

/// <summary>Of the monsters that walk about the town. Whoever makes one gives it its mind.</summary>
public class CityMonsterAIManager : MonsterAIManager
{
    private const int DefaultInterval = 1000;

    protected override bool IsFree => true;

    protected override void GetAIDataByType()
    {
        if (ThinkInterval == 0)
        {
            ThinkInterval = Row is { interval: [not 0 and var interval, ..] } ? interval : DefaultInterval;
        }
    }
}
