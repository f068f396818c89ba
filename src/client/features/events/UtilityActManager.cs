using Package;

namespace Game;

/// <summary>The activity of the season, which gives the whole interface its dress.</summary>
public partial class UtilityActManager : BaseSubSystemManager
{
    private const string PlainSkin = "wvpx";

    private ActTemplatePush? m_ActTemplatePush;

    public static UtilityActManager Instance { get; } = new();

    public ActTemplatePush? GetActTemplatePush() => m_ActTemplatePush;

    public bool IsShowHolidayEffect() => m_ActTemplatePush is { is_open: true, skin: not PlainSkin };

    public override void Release() => m_ActTemplatePush = null;

    protected override void AddListener() => Answer<ActTemplatePush>(down => m_ActTemplatePush = down);
}
