using Package;

namespace Game;

/// <summary>Who is away and could be robbed; then the player and the chosen one side by side.</summary>
public class PlunderUI : UIBase<PlunderUI>
{
    private const int Experience = 1;

    private const int RewardTitle = 530030;
    private const int HelpTitle = 100000039;
    private const int HelpText = 100000040;

    private static readonly (string Part, int Text)[] Captions =
    [
        ("RoleLabelLeft", 100000060), ("RoleLabelRight", 100000061), ("TimesLabel", 100000062), ("Title", 100000063),
        ("ExpLabel", 100000064), ("TextNoPlunder", 100000065), ("PlunderBtnText", 286100103),
    ];

    private readonly Dictionary<long, PlunderContentItem> m_PlunderContentList = [];
    private CanGrabInfo? m_curInfo;
    private int m_maxTimes;

    /// <summary>What is left of today's tries. A number below 0 says that nothing has changed.</summary>
    private int CurTimes
    {
        get;
        set
        {
            field = value < 0 ? field : value;
            SetText("TimesValue", $"{field}/{m_maxTimes}");
        }
    }

    public void OnUpdatePlunderContent()
    {
        var targets = PlunderManager.Instance.PlunderInfoList.FindAll(static info => !info.grabFlag);
        m_PlunderContentList.Clear();
        ShowPart("NoTarget", targets.Count == 0);
        var rows = FindComponent<ListPool>("Grid");
        rows.Create(targets.Count, index =>
        {
            var row = rows.GetItemComponent<PlunderContentItem>(index);
            m_PlunderContentList.TryAdd(targets[index].roleId, row);
            row.SetItem(targets[index], ShowTarget);
        });
    }

    public void OnUpdateTimes(int curTimes, int maxTimes) => (m_maxTimes, CurTimes) = (maxTimes, curTimes);

    /// <param name="exp">0 when it has failed</param>
    public void OnDisplayResult(long roleId, int exp)
    {
        if (!m_PlunderContentList.TryGetValue(roleId, out var row))
        {
            return;
        }
        List<DropItem>? gain = exp == 0 ? null : [new DropItem { typeId = Experience, count = exp }];
        RewardUI.OpenRewardUI(UINodesManager.MiddleUIRoot, exp == 0, gain, exp == 0 ? "" : Words.Of(RewardTitle));
        row.OnStateUpdate(true);
        CurTimes--;
        ShowTarget(null);
    }

    protected override void InitUI()
    {
        base.InitUI();
        foreach (var (part, text) in Captions)
        {
            SetText(part, Words.Of(text));
        }
        OnSingle("PlunderBtn", () =>
        {
            if (m_curInfo is { } target)
            {
                PlunderManager.Instance.SendOffLineGrabReq(target.roleId);
            }
        });
        On("HelpBtn", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    protected override void AddListeners() => ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, PlunderManager.Instance.SendOffLineCanGrabInfoReq);

    protected override void UpdateDataUI()
    {
        ShowTarget(null);
        PlunderManager.Instance.SendOffLineCanGrabInfoReq();
    }

    /// <summary>From the two back to the list.</summary>
    protected override void OnClickCloseBtn(SceneObject go)
    {
        if (m_curInfo != null)
        {
            ShowTarget(null);
            return;
        }
        base.OnClickCloseBtn(go);
    }

    /// <param name="target">null for the list</param>
    private void ShowTarget(CanGrabInfo? target)
    {
        m_curInfo = target;
        ShowPart("Content", target == null);
        ShowPart("PlunderSubUI", target != null);
        if (target == null || EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        Show("Left", self.Name, self.Lv, self.Fighting, self.TypeID);
        Show("Right", target.roleName, target.roleLv, target.fight, target.roleType);
        FindComponent<RewardItem>("RewardItem").SetRewardItem(Experience, target.grabExp);
    }

    private void Show(string side, string name, int level, long power, int career)
    {
        SetText("Name" + side, name);
        SetText("Lv" + side, $"Lv.{level}");
        SetText("FightNum" + side, power.ToString());
        ResourceManager.SetSprite(FindComponent<Image>("HeadIcon" + side), UIUtils.GetRoleSmallIcon(career));
    }
}
