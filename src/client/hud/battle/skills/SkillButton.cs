namespace Game;

/// <summary>A button of a fight. Its presses go where those of the keys go.</summary>
public class SkillButton : ButtonCustom
{
    /// <summary>Of a skill that can't be paid; without blue it is drawn grey.</summary>
    private static readonly Color Unpayable = new(0.5f, 0.5f, 0);

    private Image icon;
    private SceneObject lockSign;
    private CDControl coolDown;

    /// <summary>Seconds: of the cool-down on the player's own skills, of the stay on those of pets.</summary>
    public PetFightCutDown? CountDown { get; private set; }

    /// <summary>0 sends no presses.</summary>
    public int KeyIndex { get; private set; }

    /// <summary>There is no skill for it.</summary>
    public bool IsLocked { get; private set; }

    private bool IsPetSkill => KeyIndex >= BattleUIButtonID.BtnFuse1;

    public void Init(int index)
    {
        KeyIndex = index;
        icon = Transform.Find("Icon")!.GetComponent<Image>()!;
        lockSign = Transform.Find("Lock")!.SceneObject;
        coolDown = Transform.Find("CD")!.GetComponent<CDControl>()!;
        CountDown = Transform.Find("CountDown")?.GetComponent<PetFightCutDown>();
        Transform.Find("Key")!.SceneObject.SetActive(Application.Platform is not (Platform.Android or Platform.IPhone));
        CountDown?.Init(IsPetSkill ? index - BattleUIButtonID.BtnFuse1 : index - BattleUIButtonID.BtnSkill1);
    }

    public void ShowSkill(SpriteRenderer? sprite)
    {
        ResourceManager.SetSprite(icon, sprite);
        ShowIcon(true);
    }

    /// <summary>There is no skill for it. The plain blow is always there.</summary>
    public void Lock() => ShowIcon(KeyIndex == BattleUIButtonID.BtnAttack);

    public void SetPayable(bool isPayable) => icon.Color = isPayable ? Color.White : Unpayable;

    /// <param name="time">milliseconds from beginning to end</param>
    /// <param name="share">what is left of them, of 1</param>
    public void CoolDown(float time, float share, Action onEnd)
    {
        Interactable = false;
        if (coolDown.SetCD(time / 1000, share, onEnd) && !IsPetSkill)
        {
            CountDown?.SetCutDown(time * share, false);
        }
    }

    public void ResetCoolDown()
    {
        Interactable = true;
        coolDown.ResetCD();
        if (!IsPetSkill)
        {
            CountDown?.Hidden();
        }
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        var wasPressed = currentSeletionState == SelectionState.Pressed;
        base.DoStateTransition(state, instant);
        var isPressed = state == SelectionState.Pressed;
        if (KeyIndex == 0 || isPressed == wasPressed)
        {
            return;
        }
        if (isPressed)
        {
            XInputManager.Instance?.OnSkillBtnDown(KeyIndex, true);
        }
        else
        {
            XInputManager.Instance?.OnSkillBtnUp(KeyIndex);
        }
    }

    /// <summary>Who hides it under the player's finger ends the press.</summary>
    protected override void OnDisable()
    {
        if (KeyIndex != 0 && currentSeletionState == SelectionState.Pressed)
        {
            XInputManager.Instance?.OnSkillBtnUp(KeyIndex);
        }
        currentSeletionState = SelectionState.Normal;
        base.OnDisable();
    }

    private void ShowIcon(bool isShown)
    {
        IsLocked = !isShown;
        Utils.SetTransformZOn(icon.Transform, isShown);
        Utils.SetTransformZOn(lockSign.Transform, !isShown);
    }
}
