namespace Game;

/// <summary>In towns, where many stand together, a name that would lie on a nearer one waits until there is room.</summary>
public partial class HeadInfoManager
{
    /// <summary>Seconds between two looks; names don't flicker when people pass.</summary>
    private const float IntervalToMakeRoom = 0.25f;

    /// <summary>Units that names may overlap. Who has waited needs a gap of as much.</summary>
    private const float Tolerance = 5;

    private static readonly Comparison<HeadInfoData> MostWanted = static (a, b) =>
        Rank(a) != Rank(b) ? Rank(a) - Rank(b) : a.Unit.Transform.LocalPosition.Z.CompareTo(b.Unit.Transform.LocalPosition.Z);

    private readonly List<HeadInfoData> crowd = [];
    private float roomTime;

    private void MakeRoom(bool isTown)
    {
        if (FrameClock.UnscaledTime < roomTime)
        {
            return;
        }
        roomTime = FrameClock.UnscaledTime + IntervalToMakeRoom;
        crowd.Clear();
        foreach (var data in m_datas)
        {
            if (data.IsOn && data.isShowOfDistance)
            {
                crowd.Add(data);
            }
        }
        crowd.Sort(MostWanted);
        for (var i = 0; i < crowd.Count; i++)
        {
            var hasRoom = !isTown || IsFree(crowd[i], i);
            if (crowd[i].hasRoom != hasRoom)
            {
                crowd[i].hasRoom = hasRoom;
                crowd[i].Unit.RefreshAll(crowd[i]);
            }
        }
    }

    private bool IsFree(HeadInfoData data, int count)
    {
        var (low, high) = data.Unit.GetBounds();
        var margin = data.hasRoom ? Tolerance : -Tolerance;
        for (var i = 0; i < count; i++)
        {
            var (otherLow, otherHigh) = crowd[i].Unit.GetBounds();
            if (crowd[i].hasRoom && low.X + margin < otherHigh.X && otherLow.X + margin < high.X && low.Y + margin < otherHigh.Y && otherLow.Y + margin < high.Y)
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The player looks for itself, then for those who have work for it.</summary>
    private static int Rank(HeadInfoData data) => data.actorType switch
    {
        ActorType.Player => 0,
        ActorType.NPC => 1,
        _ => 2,
    };
}
