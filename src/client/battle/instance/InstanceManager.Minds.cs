using System.Globalization;
using GameData;

namespace Game;

/// <summary>Whether those whom the client moves may think, and whether anything in the fight moves at all.</summary>
public static partial class InstanceManager
{
    private static bool isAIThinking;
    private static bool isPauseTimeEscape;
    private static bool isActorAnimatorOn = true;

    public static bool IsAIThinking
    {
        get => isAIThinking;
        set
        {
            Log.Info($"IsAIThinking: {value}");
            isAIThinking = value;
            EventDispatcher.Broadcast(value ? AIManagerEvent.ResumeAI : AIManagerEvent.PauseAI);
        }
    }

    /// <summary>The fight stands still for a cut-scene or the tutorial.</summary>
    public static bool IsPauseTimeEscape
    {
        get => isPauseTimeEscape;
        set
        {
            isPauseTimeEscape = value;
            IsClientWeakOn = IsActorAnimatorOn = IsAIThinking = !value;
        }
    }

    /// <summary>Whether those who stagger recover in fights that the client runs.</summary>
    public static bool IsClientWeakOn { get; set; } = true;

    /// <summary>Whether those who fight are animated.</summary>
    public static bool IsActorAnimatorOn
    {
        get => isActorAnimatorOn;
        set
        {
            isActorAnimatorOn = value;
            foreach (var entity in EntityWorld.Instance.AllEntities.Values)
            {
                if (entity is not EntityCityPlayer && entity.Actor?.FixAnimator is { } animator)
                {
                    animator.Enabled = value;
                }
            }
        }
    }

    /// <summary>The player's role may fight by itself from this level on.</summary>
    public static int AILimitLevel { get; set; } = 15;

    public static bool IsAILevelLimit => EntityWorld.Instance.EntSelf is not { } self || self.Lv < AILimitLevel;

    /// <summary>The text that says so; 0 for none.</summary>
    public static int AILimitTip { get; private set; }

    /// <summary>Nobody acts while a pet makes its entrance. Blows on their way miss the role, which can't roll meanwhile.</summary>
    public static void HoldForEntrance(bool isHeld)
    {
        Utils.PauseAI(isHeld);
        EntityWorld.Instance.EntSelf?.IsIgnoreFormula = isHeld;
    }

    public static void PauseAllClientAI() => IsAIThinking = false;

    public static void ResumeAllClientAI() => IsAIThinking = true;

    /// <summary>In fights of the server the client moves nobody but the player's role.</summary>
    /// <param name="isPauseSelfAICheck">the role's stays off until the next fight</param>
    public static void StopAllClientAI(bool isPauseSelfAICheck)
    {
        if (!IsLocalBattle && !IsServerBattle)
        {
            return;
        }
        DeactiveSelfAI();
        if (isPauseSelfAICheck && BattleUI.Instance is { } view)
        {
            view.IsPauseCheck = true;
        }
        if (IsLocalBattle)
        {
            DeactiveEntityListAI<EntityPlayer>();
            DeactiveEntityListAI<EntityMonster>();
            DeactiveEntityListAI<EntityPet>();
        }
    }

    private static void DeactiveSelfAI()
    {
        EventDispatcher.Broadcast(AIManagerEvent.SelfAIDeactive);
        if (BattleUI.Instance is { } view)
        {
            view.IsInAuto = false;
        }
    }

    private static void DeactiveEntityListAI<T>() where T : EntityParent
    {
        foreach (var entity in EntityWorld.Instance.GetEntities<T>().Values.ToArray())
        {
            if (entity.IsClientDominate)
            {
                entity.GetAIManager()?.Deactive();
                entity.Actor?.StopAIMove();
            }
        }
    }

    /// <summary>A level and a text.</summary>
    private static void ReadAILimit()
    {
        if (DataReader<GlobalParams>.Get("aiLimit")?.value.Split(';') is [var level, var tip, ..]
            && int.TryParse(level, CultureInfo.InvariantCulture, out var limit)
            && int.TryParse(tip, CultureInfo.InvariantCulture, out var text))
        {
            (AILimitLevel, AILimitTip) = (limit, text);
        }
    }

    /// <summary>For another mode, which finds nobody there yet to hear of it.</summary>
    private static void ResetSwitches(bool mayThink)
    {
        isAIThinking = mayThink;
        isPauseTimeEscape = false;
        IsClientWeakOn = isActorAnimatorOn = true;
    }
}
