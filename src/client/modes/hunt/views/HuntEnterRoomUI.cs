namespace Game;

/// <summary>Asks before the role goes into a room.</summary>
public class HuntEnterRoomUI : UIBase<HuntEnterRoomUI>
{
    private int mRoomId;

    public void SetData(int roomId)
    {
        mRoomId = roomId;
        SetText("txAddress", HuntManager.GetRoomName(HuntManager.Instance.MapId, HuntManager.Instance.AreaId, roomId));
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnConfirm", () =>
        {
            HuntManager.Instance.SendEnterRoomReq(HuntManager.Instance.AreaId, mRoomId);
            Close();
        });
        On("BtnCancel", OnClickMaskAction);
    }

    protected override void UpdateDataUI() => SetAsLastSibling();
}
