using Package;

namespace Game;

/// <summary>A room to hunt in, and how many are there.</summary>
public class HuntRoomItem : BaseUIBehaviour
{
    private const int NameText = 530352;
    private const int PlayersText = 530353;

    public RoomUiInfo Info { get; private set; }

    public Action<HuntRoomItem>? EventHandler { get; set; }

    public void SetData(RoomUiInfo info)
    {
        Info = info;
        SetText("txName", Words.Of(NameText, info.roomId % Math.Max(1, HuntManager.Instance.AreaId)));
        SetText("txDesc", Words.Of(PlayersText, info.playerNums, HuntManager.Instance.RoomMaxPlayer));
        ShowPart("imgTeam", info.teamFlag != 0);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("background", () => EventHandler?.Invoke(this));
    }
}
