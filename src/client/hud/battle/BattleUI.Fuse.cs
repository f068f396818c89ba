namespace Game;

// The action points, and the other buttons of a role that has changed into a pet.
public partial class BattleUI
{
    private const int FullPointFx = 205;

    /// <summary>Kept on the device: how often the player was told that he can be his pet.</summary>
    private const string FormHintKey = "FormHints";
    private const int FormHints = 3;
    private const int FormHint = 727106;

    /// <summary>Milliseconds.</summary>
    private const uint FormHintTime = 5000;

    /// <summary>Points of a role whose limit isn't known.</summary>
    private const int selfMaxActPoint = 10;

    private readonly List<SkillButton> normalMode = [];
    private readonly List<SkillButton> fuseMode = [];
    private Image ActPointBarProgress;

    // A sign for each full half.
    private Image ActPointImage1;
    private Image ActPointImage2;
    private SceneObject FuseTimeBar;
    private CDControl FuseTimeBarProgress;

    public bool IsSelfFuse { get; set; }

    /// <summary>The bar runs to the next half, which a sign marks when it is full.</summary>
    public void SetSelfActPoint(int actPoint)
    {
        var half = (Fight.SelfActPointLmt > 1 ? Fight.SelfActPointLmt : selfMaxActPoint) / 2;
        ActPointBarProgress.FillAmount = (float)(actPoint % half) / half;
        ShowFullPoint(ActPointImage1, actPoint >= half);
        ShowFullPoint(ActPointImage2, actPoint >= half * 2);
    }

    /// <param name="num">pets that fight with the player</param>
    public void SetModeDefaultValue(int num)
    {
        normalMode.Clear();
        fuseMode.Clear();
        foreach (var (key, button) in skillBtn)
        {
            if (GetPetSlot(key) < num)
            {
                normalMode.Add(button);
            }
            else
            {
                button.SceneObject.SetActive(false);
            }
        }
        fuseMode.Add(skillBtn[BattleUIButtonID.BtnAttack]);
    }

    public void SetSkillMode(bool isFuse)
    {
        var (hidden, shown) = isFuse ? (normalMode, fuseMode) : (fuseMode, normalMode);
        hidden.Except(shown).ToList().ForEach(static button => button.SceneObject.SetActive(false));
        shown.ForEach(static button => button.SceneObject.SetActive(true));
    }

    public void SetSelfFuse(bool isFuse)
    {
        SetSkillMode(isFuse);
        IsSelfFuse = isFuse;
        FuseTimeBar.SetActive(isFuse);
        if (isFuse)
        {
            HideHint();
            LocalStorage.SetInt(FormHintKey, FormHints);
        }
    }

    /// <param name="time">milliseconds that the change lasts</param>
    public void SetFuseTime(float time)
    {
        FuseTimeBarProgress.ResetCD();
        FuseTimeBarProgress.SetCD(time / 1000, 1, null);
    }

    /// <summary>A few times, unless he has tried it, the player is told that a pet's button does more than call it.</summary>
    private void TellOfForm(int index)
    {
        if (EntityWorld.Instance.EntSelf?.FindRitual(index) is > 0 && LocalStorage.GetInt(FormHintKey, 0) is < FormHints and var told)
        {
            LocalStorage.SetInt(FormHintKey, told + 1);
            ShowHint(Words.Of(FormHint), FormHintTime);
        }
    }

    private void InitFuse()
    {
        ActPointBarProgress = FindComponent<Image>("ActPointBarProgress");
        ActPointImage1 = FindComponent<Image>("ActPointImage1");
        ActPointImage2 = FindComponent<Image>("ActPointImage2");
        FuseTimeBar = FindTransform("FuseTimeBar").SceneObject;
        FuseTimeBarProgress = FindComponent<CDControl>("FuseTimeBarProgress");
    }

    private void ResetFuse()
    {
        ActPointBarProgress.FillAmount = 0;
        IsSelfFuse = false;
        FuseTimeBar.SetActive(false);
    }

    private static void ShowFullPoint(Image sign, bool isFull)
    {
        if (isFull && !sign.Enabled)
        {
            FXSpineManager.Instance.PlaySpine(FullPointFx, sign.Transform, Owner, FxDepth);
        }
        sign.Enabled = isFull;
    }
}
