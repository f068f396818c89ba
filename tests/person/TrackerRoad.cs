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

    /// <summary>In which the story or a tale beside it has to take a step.</summary>
    private const int MostFrames = 30 * 400;

    /// <summary>Steps of tales beside the story that had their turn. What this player can't do stays, and mustn't hold up the story.</summary>
    private readonly HashSet<(int, Package.Task.TaskStatus)> tried = [];

    private int quest;
    private int quiet;
    private int frames;
    private int lastStep;
    private bool isFighting;
    private bool hasUsed;

    private static MainTaskManager Quests => MainTaskManager.Instance;

    /// <summary>The quest to go on with, where it isn't the story.</summary>
    public Func<int>? Chosen { get; init; }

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
                (frames, lastStep) = (0, 0);
                played++;
            }
            if (frames - lastStep > MostFrames)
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
        quiet = hasPressed || IsBusy ? 0 : quiet + 5;
        if (quiet > Patience)
        {
            quiet = 0;
            GoOn();
        }
    }

    /// <summary>Out of a window in which there is nothing to do, or on with the next quest. Some cards wait for a press anywhere, so the row may lie behind one.</summary>
    private void GoOn()
    {
        if (player.Find("TownUI") is null)
        {
            Press("BtnBack", "CurrenciesUI");
        }
        else if (player.Find((Chosen?.Invoke() ?? FindTale() ?? Quests.MainTaskId).ToString()) is { } row)
        {
            player.Click(row);
        }
    }

    /// <summary>What is told beside the story comes first, as far as the list shows it.</summary>
    private int? FindTale()
    {
        foreach (var tale in Quests.TaskMap.Values.Where(static task => task is { IsActive: true, Task.taskType: Package.Task.TaskType.BranchTask }).Select(static task => task.Task))
        {
            if (player.Find(tale.taskId.ToString()) is { } row && Person.IsWithinReach(row) && tried.Add((tale.taskId, tale.status)))
            {
                lastStep = frames;
                return tale.taskId;
            }
        }
        return null;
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
