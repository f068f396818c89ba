namespace EntitySubSystem;

/// <summary>Plays the player's own role while it may fight by itself. It presses the buttons that he would press.</summary>
public class SelfAIManager : PlayerAIManager
{
    /// <summary>Waits for a server that lags behind.</summary>
    public override bool CheckSelf()
    {
        if (GlobalBattleNetwork.Instance.IsServerEnable)
        {
            return base.CheckSelf();
        }
        owner.Actor?.StopMoveToPoint();
        return false;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen(AIManagerEvent.ResetSelfAI, () => (AIType, ThinkInterval) = ("", 0));
        Listen(AIManagerEvent.SelfAIActive, Active);
        Listen(AIManagerEvent.SelfAIDeactive, Deactive);
    }

    protected override bool CheckCanContinuePressIcon() =>
        owner is { IsStatic: false, IsDizzy: false, IsWeak: false } && base.CheckCanContinuePressIcon();

    protected override void Press(int icon) => XInputManager.Instance?.OnSkillBtnDown(icon, false);

    /// <summary>Some instances ask for a mind of their own.</summary>
    protected override void GetAIDataByType()
    {
        if (InstanceManager.CurrentInstanceData is { airate: > 0 and var rate } instance && instance.ai.Find(mind => mind.key == owner.TypeID) is { } own)
        {
            (AIType, ThinkInterval) = (own.value, rate);
        }
        else if (FindRow() is { ai: [var mind, ..] })
        {
            (AIType, ThinkInterval) = (mind.key, mind.value);
        }
    }
}
