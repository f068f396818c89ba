using Package;

namespace Game;

/// <summary>Another player's cart on its way.</summary>
public class TramcarLootItem : BaseUIBehaviour
{
    private const int LongestTime = 300; // seconds that it is told to be on its way

    // Words.
    private const int EnemyText = 530553;
    private const int FriendText = 530554;
    private const int TimeText = 530555;
    private const int RobText = 530556;
    private const int BarredText = RobText + 1;

    private int mTick;

    /// <summary>The role's level fits the road, and the cart hasn't been robbed.</summary>
    public bool CanLoot { get; private set; }

    public TramcarRoomInfo? Info { get; private set; }

    /// <summary>Hears of a press.</summary>
    public Action<TramcarLootItem>? EventHandler { get; set; }

    /// <summary>Seconds since it set out.</summary>
    public int Now => Math.Min(LongestTime, mTick - (Info?.createTime ?? 0));

    /// <param name="minLv">of the road</param>
    /// <param name="tick">the server's second</param>
    public void SetData(TramcarRoomInfo info, int minLv, int maxLv, int tick)
    {
        (Info, mTick) = (info, tick);
        CanLoot = EntityWorld.Instance.EntSelf is { } self && self.Lv >= minLv && self.Lv <= maxLv && !info.isGrab;
        ResourceManager.SetSprite(FindComponent<Image>("FriendIcon"), UIUtils.GetRoleSmallIcon(info.career));
        SetText("txName", info.name);
        SetText("txCar", TramcarManager.Instance.TRAMCAR_NAME[info.quality]);
        SetText("txFlag", info.isEnemy ? Words.Of(EnemyText) : info.isFriend ? Words.Of(FriendText) : "");
        SetText("txTime", Words.Of(TimeText) + (Now < 1 ? "00:00:00" : TimeConverter.GetTime(Now, TimeFormat.HHMMSS)));
        SetText("btnLootText", Words.Of(CanLoot ? RobText : BarredText));
        Enable("btnLoot", CanLoot);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("btnLoot", () => EventHandler?.Invoke(this));
    }
}
