using Package;

namespace Game;

/// <summary>A friend who could help with the cart, or who asks for help with his own.</summary>
public class TramcarFriendItem : BaseUIBehaviour
{
    /// <summary>The server has no count for this friend.</summary>
    public const int Unknown = -1;

    /// <summary>What a friend is offered or asks, each with its parts of the row.</summary>
    private enum Verdict
    {
        CanHelp,
        Unknown,
        Barred,
        Asks,
    }

    /// <summary>Asks the friend.</summary>
    public Action<TramcarFriendItem>? EventHandler { get; set; }

    /// <summary>Answers the friend.</summary>
    public Action<bool, TramcarFriendItem>? InviteEventHandler { get; set; }

    public BuddyInfo? Info { get; private set; }

    /// <summary>So often the friend can still help today.</summary>
    public int ProtectTimes { get; private set; }

    /// <param name="minLv">of the road</param>
    public void SetData(BuddyInfo info, int times, int minLv, int maxLv)
    {
        (Info, ProtectTimes) = (info, times);
        ShowFriend(info);
        var reason = info.lv > maxLv ? "hs_djgg" : info.lv < minLv ? "hs_djgd" : times == 0 ? "hs_csbz" : null;
        if (reason != null)
        {
            ResourceManager.SetIconSprite(FindComponent<Image>("ImgTips"), reason);
        }
        Show(reason != null ? Verdict.Barred : times == Unknown ? Verdict.Unknown : Verdict.CanHelp);
    }

    /// <param name="quality">of the friend's cart</param>
    public void SetData(int quality, BuddyInfo info)
    {
        (Info, ProtectTimes) = (info, Unknown);
        ShowFriend(info);
        SetText("txCar", TramcarManager.Instance.TRAMCAR_NAME[quality]);
        Show(Verdict.Asks);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("btnInvite", () => EventHandler?.Invoke(this));
        On("btnAgree", () => InviteEventHandler?.Invoke(true, this));
        On("btnReject", () => InviteEventHandler?.Invoke(false, this));
    }

    private void ShowFriend(BuddyInfo info)
    {
        ResourceManager.SetSprite(FindComponent<Image>("FriendIcon"), UIUtils.GetRoleSmallIcon(info.career));
        ResourceManager.SetSprite(FindComponent<Image>("VIPLevel1"), GameDataUtils.GetNumIcon10(info.vipLv, NumType.Yellow_light));
        ResourceManager.SetSprite(FindComponent<Image>("VIPLevel2"), GameDataUtils.GetNumIcon1(info.vipLv, NumType.Yellow_light));
        SetText("txName", info.name);
        SetText("txLevel", $"Lv{info.lv}");
        SetText("BattlePowerValue", $"{info.fighting}");
    }

    private void Show(Verdict verdict)
    {
        ShowPart("btnInvite", verdict == Verdict.CanHelp);
        ShowPart("txTips", verdict == Verdict.Unknown);
        ShowPart("ImgTips", verdict == Verdict.Barred);
        ShowPart("txCar", verdict == Verdict.Asks);
        ShowPart("btnAgree", verdict == Verdict.Asks);
        ShowPart("btnReject", verdict == Verdict.Asks);
    }
}
