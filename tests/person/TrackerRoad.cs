#nullable enable
using Game;

namespace Play;

/// <summary>
/// Plays a new role along the tracker: presses the next quest, reads what people say, takes rewards, puts on what is
/// offered, and fights.
/// </summary>
/// <param name="told">hears of every quest that begins</param>
/// <param name="learn">gives experience while the story waits for a level</param>
/// <param name="fight">plays a moment of a fight; false when one is over</param>
public sealed class TrackerRoad(Person player, Action<string> told, Action learn, Action<bool> fight)
{
    private const int LastLevel = 10;

    /// <summary>Frames in which nothing happens before the tracker is pressed again.</summary>
    private const int Patience = 45;

    private const int FramesOfMoment = 6;

    private int quest;
    private int quiet;
    private int frames;
    private bool isFighting;
    private bool hasUsed;

    private static MainTaskManager Quests => MainTaskManager.Instance;

    /// <summary>The quest to go on with, where it isn't the story.</summary>
    public Func<int>? Chosen { get; init; }

    /// <summary>What is told beside the story comes first.</summary>
    private int Next => Chosen?.Invoke() ?? Quests.TaskMap.Values.FirstOrDefault(task => task is { IsActive: true, Task.taskType: Package.Task.TaskType.BranchTask })?.Task.taskId ?? Quests.MainTaskId;

    private static int Level => EntityWorld.Instance.EntSelf?.Lv ?? 0;

    private static bool IsEnd => Quests.GetTask(Quests.MainTaskId) is { hasNextTask: false, Task.status: Package.Task.TaskStatus.TaskFinished };

    private static bool IsBusy =>
        EntityWorld.Instance.EntSelf is not { IsNavigating: false } || UIManagerControl.Instance.IsOpen("TownCountdownUI") || !MySceneManager.Instance.IsSceneExist;

    /// <param name="last">the number of quests to play; all without it</param>
    /// <param name="isFar">asked after each step: far enough</param>
    public void Play(int last = int.MaxValue, Func<bool>? isFar = null)
    {
        for (var played = 0; played < last && !IsEnd && isFar?.Invoke() != true;)
        {
            TakeStep();
            if (Quests.GetTask(Quests.MainTaskId) is { Task.status: Package.Task.TaskStatus.TaskNotOpen })
            {
                learn();
            }
            var current = Chosen?.Invoke() ?? Quests.MainTaskId;
            if (current != quest && current != 0)
            {
                quest = current;
                told($"{frames / 30,4} s, level {Level,2}: {quest} {MainTaskItem.GetTaskNameById(quest)}");
                frames = 0;
                played++;
            }
            if (frames > 30 * 400)
            {
                throw new TimeoutException($"quest {quest} doesn't go on: {Quests.GetTask(quest)?.Task.status}");
            }
        }
        if (IsEnd && Level < LastLevel)
        {
            throw new TimeoutException($"the road ends at level {Level}");
        }
    }

    private void TakeStep()
    {
        var hasPressed = Press("BtnConfirm", "LevelUpUI") || Press("Next", "TalkUI") || Press("BtnGet", "TaskDescUI")
            || Press("BtnExit", "CommonBattlePassUI") || Press("BtnExit", "BattleLoseUI") || Press("Background", "ChapterUI") || Press("btnClose", "SubtitlesUI")
            || Press("BtnConfirm", "PetObtainUI") || Press("Skip", "PetObtainUI") || Press("BtnConfirm", "RideObtainUI") || Press("CloseBtn", "ActivityRecommendRegion") || Press("BtnReplace", "EquipDetailedPopUI")
            || (player.Find("ActorUI") is not null && Press("BtnBack", "CurrenciesUI")) || Press("BtnReplace", "EquipRecommendRegion") || Press("BtnReplace", "ItemUseTipListPool") || Press("BtnGet", "RewardUI") || UseWindow() || player.TurnPage();
        if (!hasPressed && Fight())
        {
            (quiet, frames) = (0, frames + FramesOfMoment);
            return;
        }
        Step(hasPressed ? 12 : 5);
        quiet = hasPressed || IsBusy || player.Find("TownUI") is null ? 0 : quiet + 5;
        if (quiet > Patience && player.Find(Next.ToString()) is { } row)
        {
            quiet = 0;
            player.Click(row);
        }
    }

    private void Step(int count)
    {
        player.Step(count);
        frames += count;
    }

    private bool Press(string button, string view)
    {
        if (player.Find(button, view) is not { } found)
        {
            return false;
        }
        player.Click(found);
        return true;
    }

    /// <summary>One meal for a pet or one blow on the anvil, and back.</summary>
    private bool UseWindow()
    {
        if ((player.Find("BtnLevel1", "PetBasicUI") ?? player.Find("BtnStrengthen", "EquipDetailedUI")) is not { } button)
        {
            return hasUsed = false;
        }
        if (hasUsed)
        {
            return Press("BtnBack", "CurrenciesUI");
        }
        player.Click(button);
        return hasUsed = true;
    }

    private bool Fight()
    {
        var wasFighting = isFighting;
        isFighting = player.Find("BtnAttack", "BattleUI") is not null;
        if (isFighting || wasFighting)
        {
            fight(isFighting);
        }
        return isFighting;
    }
}
