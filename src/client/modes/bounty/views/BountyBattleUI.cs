using Package;

namespace Game;

/// <summary>How far the player and the other hunter have got with the one whom both are after.</summary>
public class BountyBattleUI : BaseUIBehaviour
{
    // Places of the two markers: where they begin, how far they go, and how high they stand.

    public int startX = -848;
    public int width = 440;
    public int y = -38;

    private RectTransform Self;
    private RectTransform Enemy;
    private bool isFollowing;

    /// <summary>The hunt is over: the markers stay where they are.</summary>
    public void removeListeners() => isFollowing = false;

    protected override void InitUI()
    {
        base.InitUI();
        Self = (RectTransform)FindTransform("Self");
        Enemy = (RectTransform)FindTransform("Enemy");
        Move(Self, 0);
        Move(Enemy, 0);
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);

    protected override void OnEnable()
    {
        base.OnEnable();
        isFollowing = true;
        Move(Self, 0);
        Move(Enemy, 0);
    }

    protected override void OnDisable()
    {
        isFollowing = false;
        base.OnDisable();
    }

    private void OnSecondPast()
    {
        if (!isFollowing)
        {
            return;
        }
        InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleMakeBossHurt, Show);
        InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleBeBossHurt, null);
        InstanceManager.QueryBattleSituation(BattleHurtInfoType.RoleBePkHurt, null);
    }

    private void Show(XDict<long, BattleSituationInfo> table)
    {
        var limit = BattleBlackboard.Instance.BossHpLmt;
        for (var i = 0; i < table.Count; i++)
        {
            var progress = limit > 0 ? (float)table.Values[i].num / limit : 0;
            Move(table.Keys[i] == EntityWorld.Instance.EntSelf?.ID ? Self : Enemy, progress);
        }
    }

    private void Move(RectTransform marker, float progress) => marker.AnchoredPosition = new Vector2(startX + progress * width, y);
}
