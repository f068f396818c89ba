using GameData;
using InsType = Game.DungeonManager.InsType;

namespace Game;

/// <summary>
/// A fight that begins with somebody in town. Targets: the instance, then how many monsters are to die (kind 5), which and how
/// many (4), or, from the third on, a goal of the instance (16); a stage of the story (6) has its own. Fights in the open land
/// (11, 12) the server runs.
/// </summary>
public class FightTask(Package.Task task) : TriggerTask(task)
{
    private const int Stage = 6;
    private const int LostBeforeText = 530607;
    private const int LostText = 530608;
    private const float DetourTime = 5; // seconds

    // How the instance is told to end.

    private const int KillKind = 2;
    private const int KillAny = 4;

    /// <summary>Which monsters count; 0 for all.</summary>
    private int mMonsterId;

    private int mMaxCount;

    /// <summary>The last fight was won; whoever goes on with the task sets it back.</summary>
    public bool IsVictory { get; set; }

    private static DungeonManager Dungeons => DungeonManager.Instance;

    private bool IsInOpenLand => Data is { type: 11 or 12 };

    /// <summary>In a fight or on the way there. An answer that never came, or a fight that was given up, holds up nothing.</summary>
    private bool IsUnderWay => IsTrigger && (Dungeons.IsEntering || InstanceManager.CurrentInstance is not CityInstance);

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<bool>(EventNames.ChallengeDungeonResult, OnChallengeDungeonResult);
        Listen<bool>(EventNames.DungeonResultNty, OnExitDungeonResultNty);
        Listen<bool>(EventNames.MirrorResultNty, OnExitFightResultNty);
        Listen(EventNames.ExitTaskFightResult, OnExitFightResult);
        Listen<int>(LocalInstanceEvent.LocalInstanceMonsterDie, OnMonsterDie);
        Listen<string>(UIManagerControl.EventNames.UIOpenOfSuccess, ExplainDetour);
    }

    protected override void StartExecute(bool isFastNav)
    {
        if (Data is not { } row || Targets == null || IsUnderWay)
        {
            return;
        }
        if (Manager.HasNpcId(row.instanceNpc))
        {
            IsTrigger = true;
            InstanceManager.SecurityCheck(InstanceType.DungeonNormal, Enter, Refuse);
            return;
        }
        IsAutoNav = true;
        GoTo(row.instanceNpc, isFastNav, isFastNav ? TalkDistance : 0); // on foot his range stops the role
    }

    protected override void EnterNPC(int npcId)
    {
        if ((IsAutoNav || Manager.IsAutoGoingToNPC || CityManager.Instance.NeedDelayEnterNPC) && Manager.IsTaskNpc(npcId))
        {
            Execute(false, false);
            Manager.StopToNPC(false);
        }
    }

    /// <summary>The player may not leave the town now.</summary>
    private void Refuse()
    {
        IsTrigger = false;
        Log.Info("<color=red>Error:</color>进入任务副本被拒绝");
    }

    private void Enter()
    {
        if (Data!.type == Stage)
        {
            Dungeons.DungeonInstanceType = InsType.MAIN;
            var stage = Dungeons.GetFirstToWin(Targets![0]);
            Dungeons.SendChallengeDungeonReq(stage);
            Log.Info($"<进入普通副本[{stage}]>");
        }
        else if (IsInOpenLand)
        {
            Manager.SendChallengeMirrorReq(Task.taskId);
            Log.Info($"<进入野外任务[{Task.taskId}]>");
        }
        else if (GameTables.Instance.Row<FuBenJiChuPeiZhi>(Targets![0]) is { } instance && FindGoal() is { } goal)
        {
            Dungeons.DungeonInstanceType = InsType.FIELD;
            Dungeons.DungeonTarget = [instance.time, .. goal];
            Dungeons.SendChallengeDungeonReq(instance.id);
            Log.Info($"<进入野外副本[{instance.id}]>");
        }
        else
        {
            IsTrigger = false;
            LogMistake("任务副本");
        }
    }

    /// <summary>Why the fight isn't the one that the task is about.</summary>
    private void ExplainDetour(string view)
    {
        if (view == "BattleUI" && IsActive && IsTrigger && Data?.type == Stage && Dungeons.GetFirstToWin(Targets![0]) is var stage && stage != Targets[0])
        {
            UIManagerControl.Instance.ShowBattleToastText(Words.Of(LostBeforeText, Words.Of(DataReader<ZhuXianPeiZhi>.Get(stage)!.name)), DetourTime);
        }
    }

    /// <summary>What is left of it: monsters of a lost fight count.</summary>
    private List<int>? FindGoal()
    {
        (mMonsterId, mMaxCount) = (0, 0);
        switch (Data!.type, Targets)
        {
            case (5, [_, var count]):
                mMaxCount = count;
                return [KillAny, count - Task.count];
            case (4, [_, var monster, var count]):
                (mMonsterId, mMaxCount) = (monster, count);
                return [KillKind, monster, count - Task.count];
            case (16, [_, _, var goal, var value]):
                return [goal, value];
            default:
                return null;
        }
    }

    private void OnChallengeDungeonResult(bool isSuccess)
    {
        if (isSuccess)
        {
            Manager.ClearNpcIds();
        }
        else
        {
            IsTrigger = false;
        }
    }

    private void OnMonsterDie(int id)
    {
        if (!IsActive || !IsTrigger || (mMonsterId != 0 && id != mMonsterId) || Task.count >= mMaxCount)
        {
            return;
        }
        Task.count++;
        EventDispatcher.Broadcast<Package.Task?>(EventNames.UpdateTaskData, Task);
    }

    private void OnExitDungeonResultNty(bool isWin)
    {
        if (Dungeons.DungeonInstanceType is InsType.MAIN or InsType.FIELD)
        {
            OnExitFightResultNty(isWin);
        }
    }

    /// <summary>
    /// The last blow and that the task is done can be seen before the role goes back. The result of a stage leads there by itself.
    /// Nobody else leads out of the fight of a task that has ended meanwhile, as with the guild that gave it.
    /// </summary>
    private void OnExitFightResultNty(bool isWin)
    {
        if (!IsTrigger || (!IsActive && InstanceManager.CurrentInstanceDataID != Targets?[0]))
        {
            return;
        }
        IsVictory = isWin;
        IsTrigger = false;
        var delay = (int)GlobalNumbers.Get(Data!.type == Stage ? "singleCopyDelayEndTime" : "mirrorCopyDelayEndTime");
        FollowCamera.instance?.ResetCameraAsync((uint)delay, static () => { });
        if (Data.type == Stage)
        {
            return;
        }
        if (!isWin)
        {
            Toast.Show(LostText); // there is no result to read
        }
        if (!isWin || IsInOpenLand || !DungeonNormalInstance.Instance.HasClosingScene)
        {
            InstanceManager.After(delay, IsInOpenLand ? Manager.SendExitMirrorReq : Dungeons.SendExitDungeonReq);
        }
    }

    private void OnExitFightResult()
    {
        if (IsActive && IsTrigger)
        {
            IsTrigger = false;
            Log.Info("<退出野外副本返回>");
        }
    }
}
