using GameData;

namespace Game;

/// <summary>Whom a guild can call.</summary>
public class GuildBossCallUI : UIBase<GuildBossCallUI>
{
    private const int TitleText = 530298;

    private ListPool bossItemsListPool;

    protected override void InitUI()
    {
        base.InitUI();
        bossItemsListPool = FindComponent<ListPool>("BossItemRegion");
        SetText("TitleName", Words.Of(TitleText));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateGuildInfo, UpdateDataUI); // with its funds
        Listen(EventNames.OnCallGuildBossRes, Close);
        Listen(EventNames.OnDissolveGuildRes, Close);
        ListenWhileShown(EventNames.OnGuildBossStatusNty, () =>
        {
            if (GuildBossManager.Instance.IsCallGuildBoss)
            {
                Close(); // another officer has called one
            }
        });
    }

    protected override void UpdateDataUI()
    {
        var rows = DataReader<JunTuanBOSSMoXing>.DataList;
        bossItemsListPool.Create(rows.Count, place => bossItemsListPool.GetItemComponent<GuildBossItem>(place).UpdateBossItemData(rows[place]));
    }
}
