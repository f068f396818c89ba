using GameData;
using Package;

namespace Game;

/// <summary>Gifts for certain levels.</summary>
public partial class LoginGiftManager : BaseSubSystemManager
{
    /// <summary>Null before the server has told.</summary>
    private List<LevelGiftInfo>? m_levelGiftInfoList;

    public static LoginGiftManager Instance { get; } = new();

    /// <summary>One of those that everybody gets is still to come.</summary>
    public bool ShowLoginGiftEntrance() => DataReader<DengJiDengLu>.DataList.Exists(gift => gift.Reward == 0 && !IsTaken(gift.Key));

    /// <summary>One of them can be taken.</summary>
    public bool CheckCanGetRewardTip() =>
        SystemOpenManager.Instance.IsSystemOn(SystemID.LoginGiftUI) && m_levelGiftInfoList?.Exists(info => info.Status == LevelGiftInfo.ENUM.canGet) == true;

    public override void Release() => m_levelGiftInfoList = null;

    protected override void AddListener() => Answer<LevelGiftBagInfoNty>(down =>
    {
        m_levelGiftInfoList = down.bags;
        EventDispatcher.Broadcast(EventNames.LoginGiftProgressTip);
    });

    private bool IsTaken(int gift) => m_levelGiftInfoList?.Exists(info => info.bagId == gift && info.Status == LevelGiftInfo.ENUM.hasGet) == true;
}
