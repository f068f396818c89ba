using Package;

namespace Game;

/// <summary>The activity of the season, which gives the whole interface its dress.</summary>
public partial class UtilityActManager : BaseSubSystemManager
{
    private const string PlainSkin = "wvpx";

    private ActTemplatePush? m_ActTemplatePush;

    public static UtilityActManager Instance { get; } = new();

    public ActTemplatePush? GetActTemplatePush() => m_ActTemplatePush;

    /// <summary>A page of its view has something to take.</summary>
    public bool HasRedDot => M_dicActTemplateRedDotsHintPush.Values.Any(static page => page.red_dots_hint);

    private Dictionary<string, ActTemplateTabs> M_dicActTemplateRedDotsHintPush { get; } = [];

    public bool IsShowHolidayEffect() => m_ActTemplatePush is { is_open: true, skin: not PlainSkin };

    /// <summary>Its view opens with the answer.</summary>
    /// <param name="stab_name">a page; empty for all</param>
    public void SendGetActTemplateInfoReq(string stab_name = "") =>
        NetworkManager.Send(new GetActTemplateInfoReq { tab_name = stab_name }, ServerType.Depend);

    public override void Release()
    {
        m_ActTemplatePush = null;
        M_dicActTemplateRedDotsHintPush.Clear();
    }

    protected override void AddListener()
    {
        Answer<ActTemplatePush>(down =>
        {
            m_ActTemplatePush = down;
            EventDispatcher.Broadcast(EventNames.HolidayEffectOpenOrClose);
            TownUI.Instance?.ControlSystemOpens(false, SystemID.UtilityAct);
        });
        Answer<ActTemplateRedDotsHintPush>(down =>
        {
            down.tabs.ForEach(page => M_dicActTemplateRedDotsHintPush[page.name] = page);
            TownUI.Instance?.SetDynamicActRedPoint(HasRedDot);
        });
    }
}
