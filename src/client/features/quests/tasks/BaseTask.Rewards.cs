using GameData;

namespace Game;

/// <summary>What the task brings, and how it draws attention.</summary>
public partial class BaseTask
{
    /// <summary>Items up to this one are money and experience.</summary>
    private const int LastResource = 100;

    /// <summary>It has been on top of the list once.</summary>
    private bool mAlreadyRefresh;

    /// <summary>New ones stand on top of the list until they have been seen.</summary>
    public bool isTempTop
    {
        get => !mAlreadyRefresh && Data?.stickie == 1;
        set
        {
            if (IsActive && !(value && GuideManager.Instance.guide_lock))
            {
                mAlreadyRefresh = value;
            }
        }
    }

    /// <param name="rewards">is emptied first</param>
    /// <param name="justRes">only money and experience</param>
    public void GetTaskRewards(XDict<int, long> rewards, bool justRes)
    {
        rewards.Clear();
        foreach (var pair in Data?.reward ?? [])
        {
            Add(pair.key, pair.value);
        }
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        foreach (var rule in Data?.rewardId ?? [])
        {
            foreach (var row in DataReader<DiaoLuo>.DataList.Where(row => row.ruleId == rule && IsFor(row, level)))
            {
                Add(row.goodsId, row.minNum);
            }
        }

        void Add(int item, long count)
        {
            if (!justRes || item <= LastResource)
            {
                rewards.Add(item, count * Task.ratio);
            }
        }
    }

    /// <summary>Whether a drop is for this level: from its first up to before its last, if it has one.</summary>
    public static bool IsFor(DiaoLuo row, int level) => (row.minLv, row.maxLv) switch
    {
        var (from, to) when to == 0 => level >= from,
        var (from, to) when from == to => level == from,
        var (from, to) => level >= from && level < to,
    };
}
