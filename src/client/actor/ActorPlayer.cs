namespace Game;

/// <summary>Another player's role in a fight. Where the client plays it, its automatic fight presses keys as a player would.</summary>
public class ActorPlayer : ActorParentContainer<EntityPlayer>
{
    private const int AimMark = 3027;

    private DateTime lastKeyPressedTime;
    private int preKeyPressedIndex;
    private int curKeyPressedIndex;

    protected override uint RunOnTime => 350;

    public override void ResetController() => SetController(true);

    /// <param name="index">of a skill's button</param>
    public bool PressSimulateKey(int index)
    {
        (preKeyPressedIndex, curKeyPressedIndex, lastKeyPressedTime) = (curKeyPressedIndex, index, DateTime.Now);
        EventDispatcher.Broadcast(XInputManagerEvent.FakePressSkillKey, theEntity.ID, index, preKeyPressedIndex == index);
        return true;
    }

    public override void OnCheckCombo(CheckComboCmd cmd)
    {
        IsUnderCombo = true;
        if (theEntity.IsClientDrive)
        {
            EventDispatcher.Broadcast(
                XInputManagerEvent.FakePressSkillKeyWithCushionCheck,
                theEntity.ID,
                preKeyPressedIndex == curKeyPressedIndex,
                (DateTime.Now - lastKeyPressedTime).TotalMilliseconds <= GlobalNumbers.Get("attack_cache_i"));
        }
    }

    protected override void Start()
    {
        base.Start();
        if (InstanceManager.IsShowPlayerAimMark(theEntity.IsPlayerMate))
        {
            FixFXSystem.AddAimMark(AimMark);
        }
    }

    protected override void AssaultSuccess()
    {
        if (theEntity.IsClientDominate)
        {
            theEntity.GetSkillManager()?.ClientEndAssault();
        }
    }

    /// <summary>The dead stay where they are until they are called back.</summary>
    protected override void DeadAnimationEnd()
    {
        if (theEntity.IsFuse)
        {
            theEntity.DieEndDefuse();
        }
        else
        {
            theEntity.DieEnd();
        }
    }
}
