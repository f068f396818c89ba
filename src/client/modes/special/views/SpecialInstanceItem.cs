using Package;

namespace Game;

/// <summary>One of the special fights in their choice, with what it still needs or how often one may go in.</summary>
public class SpecialInstanceItem : BaseUIBehaviour
{
    private const int LevelText = 513512;
    private const int TaskText = 513532;
    private const int TimesText = 513516;
    private const int ExperienceText = 513517;

    private SpecialFightMode mode;
    private Text InfoText;

    public void Init(SpecialFightMode theMode, Action<SpecialFightMode> theBtnCallBack)
    {
        mode = theMode;
        GetComponent<ButtonCustom>()!.onClickCustom = _ => theBtnCallBack(mode);
    }

    public void UpdateItem()
    {
        var isOpen = SystemOpenManager.IsSystemOn(SpecialFightManager.GetSystemIDByMode(mode), out var failedType, out var failedValue);
        ShowPart("Lock", !isOpen);
        InfoText.Content = (isOpen, failedType) switch
        {
            (true, _) => Words.Of(mode == SpecialFightMode.Expericence ? ExperienceText : TimesText, GetTimes()),
            (_, SystemOpenFailedType.LevelOpen) => Words.Of(LevelText, failedValue),
            (_, SystemOpenFailedType.Task) => Words.Of(TaskText),
            _ => "",
        };
    }

    protected override void InitUI()
    {
        base.InitUI();
        InfoText = FindComponent<Text>(SceneObject.Name + "Text");
    }

    private int GetTimes() => SpecialFightManager.GetSpecialFightInfo(mode) switch
    {
        DefendFightModeInfo info => info.todayCanChallengeTimes,
        SpecialFightInfo info => info.m_RestTimes,
        _ => 0,
    };
}
