using Package;

namespace Game;

/// <summary>The rooms of an area, those with the player's team first. One can ask for them again after some seconds.</summary>
public class HuntRoomUI : UIBase
{
    private const int TitleText = 530351;
    private const int FullText = 511623;
    private const int NoRoomText = 511621;
    private const int TooSoonText = 511634;

    private ListPool mRoomPanel;
    private Image mRefreshButtonFg;
    private List<RoomUiInfo> mRoomList = [];

    /// <summary>Seconds since the rooms were asked for.</summary>
    private float mDeltaTime;
    private bool mIsCD;

    /// <summary>Once is enough for each wait.</summary>
    private bool mIsShowTips;

    private static HuntManager Manager => HuntManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        mRoomPanel = FindComponent<ListPool>("Grid");
        mRefreshButtonFg = FindComponent<Image>("BtnRefreshFg");
        On("BtnRefresh", OnClickRefresh);
        On("BtnQuick", OnClickQuick);
    }

    protected override void AddListeners() => Listen(EventNames.GetHuntRoomList, RefreshRoomList);

    /// <summary>At every showing.</summary>
    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        RefreshRoomList();
        StartRefreshButton();
    }

    protected override void Update()
    {
        if (!mIsCD)
        {
            return;
        }
        mDeltaTime += FrameClock.DeltaTime;
        mIsCD = mDeltaTime <= Manager.RefreshTime;
        mRefreshButtonFg.FillAmount = mIsCD ? mDeltaTime / Manager.RefreshTime : 1;
    }

    private static bool IsFull(RoomUiInfo room) => room.playerNums >= Manager.RoomMaxPlayer;

    /// <summary>The player is asked before he goes in.</summary>
    private static void Enter(RoomUiInfo room) => HuntEnterRoomUI.OpenView()?.SetData(room.roomId);

    private void RefreshRoomList()
    {
        SetText("txTitle", HuntManager.GetRoomName(Manager.MapId, Manager.AreaId) + Words.Of(TitleText));
        mRoomList = [.. (Manager.CurRoomInfos ?? []).OrderBy(static room => room.teamFlag == 0)];
        mRoomPanel.Create(mRoomList.Count, index =>
        {
            var item = mRoomPanel.GetItemComponent<HuntRoomItem>(index);
            item.SetData(mRoomList[index]);
            item.EventHandler = OnClickRoom;
        });
        ShowPart("txNone", mRoomList.Count == 0);
    }

    private void StartRefreshButton() => (mIsCD, mIsShowTips, mDeltaTime) = (true, false, Manager.RefreshTime - Manager.CurRoomCD);

    private void OnClickRefresh()
    {
        if (Manager.CurRoomCD < 1)
        {
            Manager.SendEnterMapUiReq(Manager.MapId, Manager.AreaId, Manager.AreaType);
            StartRefreshButton();
        }
        else if (!mIsShowTips)
        {
            mIsShowTips = true;
            Toast.Show(TooSoonText);
        }
    }

    private static void OnClickRoom(HuntRoomItem item)
    {
        if (IsFull(item.Info))
        {
            Toast.Show(FullText);
        }
        else
        {
            Enter(item.Info);
        }
    }

    /// <summary>The first with a free place, as the server lists them.</summary>
    private static void OnClickQuick()
    {
        if (Manager.CurRoomInfos?.Find(static room => !IsFull(room)) is { } free)
        {
            Enter(free);
        }
        else
        {
            Toast.Show(NoRoomText);
        }
    }
}
