using Names = Game.CurrenciesUIViewModel.Names;

namespace Game;

/// <summary>The bar along the upper edge of the screen, above whatever view is open.</summary>
public class CurrenciesUIView : UIBase<CurrenciesUIView>
{
    private const int DiamondGlow = 1201;
    private const int GoldGlow = 1202;
    private const int GlowDepth = 2004;

    private int fxgoldId;
    private int fxdiamId;

    /// <summary>The bar comes down together with the view that asks for it.</summary>
    public void ShowPopAnimation(bool isShow)
    {
        if (GetComponent<Animator>() is { } animator)
        {
            animator.Enabled = isShow;
            if (isShow)
            {
                animator.Play("CurrenciesUI_open", 0);
            }
        }
    }

    protected override void Preprocessing()
    {
        isInterruptStick = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        ShowPopAnimation(false);
    }

    protected override void DataBinding()
    {
        BindText("DiamondLab", Names.Attr_Diamond);
        BindText("GoldLab", Names.Attr_Gold);
        BindText("StrengthLab", Names.Attr_Strength);
        BindText("BtnBackName", Names.Attr_BtnBackName);
        BindSprite("SubUIName", Names.Attr_SubUIName).SetNativeSize = true;
        BindVisible("SubUI", Names.Attr_ShowSubUI);
        BindVisible("CurrenciesClass", Names.Attr_ShowCurrenciesClass);
        BindVisible("GoldAdd", Names.Attr_ShowGoldAdd);
        BindVisible("DiamondAdd", Names.Attr_ShowDiamondAdd);
    }

    protected override void EventsBinding()
    {
        BindClick("Diamond", Names.Event_OnClickDiamond);
        BindClick("Gold", Names.Event_OnClickGold);
        BindClick("Strength", Names.Event_OnClickStrength);
        BindClick("BtnBack", Names.Event_OnClickBack);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        PlayFX();
        ShowHoliday();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ShowPopAnimation(false);
    }

    private void PlayFX()
    {
        fxdiamId = Replay(fxdiamId, DiamondGlow, "DiamondImg", -4, -3);
        fxgoldId = Replay(fxgoldId, GoldGlow, "GoldImg", 1, -2);
    }

    private int Replay(int uid, int template, string host, float x, float y) =>
        FXSpineManager.Instance.ReplaySpine(uid, template, FindTransform(host), "CurrenciesUI", GlowDepth, xOffset: x, yOffset: y);

    private void ShowHoliday()
    {
        var isHoliday = UtilityActManager.Instance.IsShowHolidayEffect();
        FindTransform("HolidayEffect").SceneObject.SetActive(isHoliday);
        FindTransform("HolidayEffect1").SceneObject.SetActive(isHoliday);
    }
}
