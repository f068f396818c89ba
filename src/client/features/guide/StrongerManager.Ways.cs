using GameData;

namespace Game;

// Ways in which the role could become stronger now.
public partial class StrongerManager
{
    /// <summary>Of the menu's upper left corner.</summary>
    private static readonly Vector3 BesideButton = new(-300, -60, 0);

    private readonly OrderedDictionary<int, HongDianTuiSong> showPromoteWayDic = [];

    public bool CheckCanShowPromoteWay() => showPromoteWayDic.Count > 0;

    /// <summary>A feature reports whether it could help.</summary>
    /// <param name="type">the way's row</param>
    public void UpdatePromoteWayDic(int type, bool isShow)
    {
        if (GameTables.Instance.Row<HongDianTuiSong>(type) is not { push: 1 } way)
        {
            return;
        }
        if (isShow && EntityWorld.Instance.EntSelf?.Lv >= way.lv)
        {
            showPromoteWayDic[type] = way;
        }
        else
        {
            showPromoteWayDic.Remove(type);
        }
        EventDispatcher.Broadcast(EventNames.UpdatePromoteWayTip);
    }

    /// <summary>A menu of them.</summary>
    public void GetPromoteWayButtons()
    {
        if (showPromoteWayDic.Count == 0)
        {
            return;
        }
        UIManagerControl.Instance.OpenUI("PopButtonsAdjustUI", UINodesManager.MiddleUIRoot)!.Transform.LocalPosition = BesideButton;
        PopButtonsAdjustUIViewModel.Instance.SetButtonInfos([.. showPromoteWayDic.Values.Select(way => new ButtonInfoData
        {
            buttonName = Words.Of(way.name),
            onCall = () => LinkNavigationManager.SystemLink(way.jump, true, null),
            color = ButtonColorMgr.BTN.YELLOW,
        })]);
    }

    public override void Release() => showPromoteWayDic.Clear();

    protected override void AddListener()
    {
    }
}
