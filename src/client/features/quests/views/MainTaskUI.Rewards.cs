using GameData;
using Package;

namespace Game;

/// <summary>What tasks have brought, shown over the town.</summary>
public partial class MainTaskUI
{
    private const string Owner = "TownUI";

    /// <summary>Milliseconds that the word of the end stands.</summary>
    private const uint TimeOfEnd = 2000;

    /// <summary>Milliseconds after which a chest's contents come even if it never opens.</summary>
    private const uint LongestChest = 3000;

    /// <summary>The thing whose gathering is nothing to celebrate.</summary>
    private const int PlainModel = 1240;

    // The extra rewards have titles of their own.

    private const int UsualTitle = 530373;
    private const int RingTitle = 310046;
    private const int ZeroTitle = 310047;

    private uint mDelayId;
    private int mFXId1;
    private int mFXId2;
    private int mFxId1;
    private int mFxId3;

    private static Transform? Anchor => TownUI.Instance?.FXNav;

    private static void ShowGains() => DisplayItemManager.Instance.AddItemBubble();

    private void OnFinishTaskNty(BaseTask task)
    {
        if (task is CollectTask { CurGoods.model: PlainModel })
        {
            return;
        }
        UIQueueManager.Instance.WhenFree(() =>
        {
            ShowGains();
            if (task.Data?.finishEffect != 1)
            {
                PlayCommitEffect();
            }
        });
    }

    private void PlayCommitEffect()
    {
        if (mDelayId != 0 || Anchor is not { } anchor)
        {
            return;
        }
        mFXId1 = FXSpineManager.Instance.PlaySpine(1871, anchor, Owner, 2001, yOffset: 200);
        mFXId2 = FXSpineManager.Instance.PlaySpine(1872, anchor, Owner, 2000, yOffset: 200);
        mDelayId = TimerHeap.AddTimer(TimeOfEnd, 0, CloseFinishSpine);
    }

    private void CloseFinishSpine()
    {
        mDelayId = 0;
        FXSpineManager.Instance.DeleteSpine(mFXId1, true);
        FXSpineManager.Instance.DeleteSpine(mFXId2, true);
        if (Anchor is { } anchor)
        {
            FXSpineManager.Instance.PlaySpine(1873, anchor, Owner, 2000, yOffset: 200);
        }
    }

    /// <summary>One after another: the answer to one asks for the next.</summary>
    private void CheckExtraReward()
    {
        if (Manager.ExtraRewardQueue.TryPeek(out var reward) && UIManagerControl.Instance.IsOpen("TownUI"))
        {
            Manager.SendGetExtraReward(reward.taskType, reward.time, false);
        }
    }

    private void OnGetExtraRewardRes(int state, List<ItemBriefInfo>? items)
    {
        if (state < 0)
        {
            return;
        }
        if (state > 0 && items is { Count: > 0 })
        {
            ShowExtraReward(items);
        }
        Manager.ExtraRewardQueue.TryDequeue(out _);
        CheckExtraReward();
    }

    /// <summary>Out of a chest that opens.</summary>
    private void ShowExtraReward(List<ItemBriefInfo> items)
    {
        if (Anchor is not { } anchor)
        {
            return;
        }
        var title = Words.Of(Manager.LastGetExtraRewardTaskType switch
        {
            Package.Task.TaskType.ZeroCity => ZeroTitle,
            Package.Task.TaskType.RingTask => RingTitle,
            _ => UsualTitle,
        });
        mFxId3 = FXSpineManager.Instance.ReplaySpine(mFxId3, 803, anchor, Owner, 14002);
        FXSpineManager.Instance.DeleteSpine(mFxId1, false);
        mFxId1 = FXSpineManager.Instance.PlaySpineThen(801, anchor, Owner, 14000, LongestChest, () =>
        {
            FXSpineManager.Instance.PlaySpine(802, anchor, Owner, 14000);
            RewardUI.OpenRewardUI(items, title: title);
        });
    }

    /// <summary>Of a whole group of the board.</summary>
    private void OnGetZeroTaskRewardRes()
    {
        var slot = Manager.LastGetRewardZeroTaskGroupId;
        if (!SceneObject.ActiveInHierarchy || slot <= 0)
        {
            return;
        }
        Manager.LastGetRewardZeroTaskGroupId = 0;
        if (Manager.GetTask(Manager.ZeroTaskId.ElementAtOrDefault(slot)) is { Task.extParams: [_, _, var group, ..] }
            && GameTables.Instance.Row<LingChengRenWuZuPeiZhi>(group) is { } row)
        {
            var gains = DisplayItemManager.Instance.ItemDataDict;
            row.reward.ForEach(pair => gains.Add(pair.key, pair.value));
            row.rewardId.ForEach(rule => FindDropReward(DataReader<DiaoLuo>.DataList, rule, gains));
        }
        ShowGains();
    }

    private static void FindDropReward(List<DiaoLuo> drops, int ruleId, XDict<int, long> gains)
    {
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        foreach (var row in drops.Where(row => row.ruleId == ruleId && BaseTask.IsFor(row, level)))
        {
            gains.Add(row.goodsId, row.minNum);
        }
    }
}
