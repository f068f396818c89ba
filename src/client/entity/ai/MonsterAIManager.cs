using GameData;

namespace EntitySubSystem;

public class MonsterAIManager : AIManager
{
    /// <summary>Such a monster only does what its conditions trigger.</summary>
    private const int ActsOnTrigger = 1;

    protected override int ThinkDelay => IsFirstActive ? Row?.aiDelay ?? 0 : 0;

    protected Monster? Row => DataReader<Monster>.Get(owner.TypeID);

    public override void Active()
    {
        if (IsFree || Row is not { mode: ActsOnTrigger })
        {
            base.Active();
        }
    }

    /// <summary>It keeps the mind that it drew, or that an action gave it.</summary>
    protected override void GetAIDataByType()
    {
        if ((AIType.Length > 0 && ThinkInterval != 0) || Row is not { aiId.Count: > 0, interval.Count: > 0 } row)
        {
            return;
        }
        var index = Random.Shared.Next(Math.Min(row.aiId.Count, row.interval.Count));
        (AIType, ThinkInterval) = (row.aiId[index], row.interval[index]);
    }
}
