namespace Game;

// The switch by which the player's role fights by itself. Who does nothing for a while has it switched on.
public partial class BattleUI
{
    private ButtonCustom BtnAuto;
    private Image Auto;
    private bool isInAuto;
    private bool isPauseCheck;
    private bool canAutoSetAuto;
    private uint autoSetAutoTimerID = uint.MaxValue;

    /// <summary>Milliseconds without a hand on the controls.</summary>
    private uint autoSetAutoTime = 8000;

    /// <summary>What the player wants. Low levels can't.</summary>
    public bool IsInAuto
    {
        get => isInAuto;
        set
        {
            if (value && InstanceManager.IsAILevelLimit)
            {
                return;
            }
            isInAuto = value;
            if (!isPauseCheck)
            {
                SetIsInAuto(value);
            }
        }
    }

    /// <summary>Holds the role back, whatever the player wants; the end of it brings what he wants then.</summary>
    public bool IsPauseCheck
    {
        get => isPauseCheck;
        set
        {
            isPauseCheck = value || InstanceManager.IsAILevelLimit;
            if (!value)
            {
                SetIsInAuto(isInAuto);
            }
        }
    }

    /// <summary>It may be switched on by itself. Not while the view is hidden: in town the role waits for its player.</summary>
    public bool CanAutoSetAuto
    {
        get => canAutoSetAuto;
        set
        {
            canAutoSetAuto = value && IsActiveAndEnabled;
            TimerHeap.DelTimer(autoSetAutoTimerID);
            if (canAutoSetAuto && !isInAuto)
            {
                autoSetAutoTimerID = TimerHeap.AddTimer(autoSetAutoTime, 0, () => IsInAuto = true);
            }
        }
    }

    public void SetIsInAuto(bool state)
    {
        SelfAIControlManager.Instance.IsUIAuto = state;
        ResourceManager.SetIconSprite(Auto, InstanceManager.IsAILevelLimit ? "new_zd_tgs" : state ? "new_zd_tuoguan" : "new_zd_qxtg");
    }

    public void StopAutoSetUIAuto() => CanAutoSetAuto = false;

    public void StartAutoSetUIAuto() => CanAutoSetAuto = true;

    private void InitAuto()
    {
        BtnAuto = FindComponent<ButtonCustom>("BtnAuto");
        BtnAuto.onClickCustom = OnClickBtnAuto;
        Auto = FindComponent<Image>("BtnAuto");
        if (GlobalNumbers.Get("autoSetAutoTime") is > 0 and var time)
        {
            autoSetAutoTime = (uint)time;
        }
    }

    private void OnClickBtnAuto(SceneObject go)
    {
        if (!isInAuto && InstanceManager.IsAILevelLimit)
        {
            Toast.Show(InstanceManager.AILimitTip);
            return;
        }
        IsInAuto = !isInAuto;
    }
}
