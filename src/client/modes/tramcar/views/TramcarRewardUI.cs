/*
 * Shows the pay during a cart fight, which is of one of three kinds told apart by the manager's
 * state: robbing when CurLootQulity is above 0, helping when IsProtecting is set, otherwise the
 * player's own cart. OnEnable sets up the view and, for a robbery, the countdown. Each
 * TramcarLootChangeNty then counts the rewards again. The manager's state must therefore be set
 * before this is enabled.
 */
using GameData;

namespace Game;

/// <summary>Over a fight about a cart: what it will pay, and what robbers have cost.</summary>
public class TramcarRewardUI : BaseUIBehaviour
{
    private const int HelpText = 530193;
    private const int LootText = 530194;
    private const int RobbedText = 530195;

    private ListPool mRewardPanel;
    private TimeCountDown? mLootTimeCountDown;

    private static TramcarManager Manager => TramcarManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        mRewardPanel = FindComponent<ListPool>("TramcarRewardGrid");
    }

    protected override void AddListeners() => Listen<int>(EventNames.TramcarLootChangeNty, OnTramcarLootChangeNty);

    protected override void OnEnable()
    {
        var isLoot = Manager.CurLootQulity > 0;
        ShowPart("LootFight", isLoot);
        if (isLoot)
        {
            AddLootCountDown(Manager.LootFightTime);
        }
        // Run by hand with the stored count, so that robberies told before this was enabled show
        // as well.
        OnTramcarLootChangeNty(Manager.Robberies);
    }

    protected override void OnDisable() => mLootTimeCountDown?.Dispose();

    /// <param name="times">so often robbers have had something of the player's own cart</param>
    private void OnTramcarLootChangeNty(int times)
    {
        var worth = Manager.CurrentLoad?.parament ?? 0;
        var road = GameTables.Instance.Row<KuangCheDiTuPeiZhi>(Manager.CurMapId);
        var isOwn = !Manager.IsProtecting && Manager.CurLootQulity < 1;
        ShowPart("txTramcarTips1", isOwn);
        ShowPart("txTramcarTips2", isOwn);
        if (!isOwn)
        {
            SetText("txLootTimes", Words.Of(Manager.IsProtecting ? HelpText : LootText));
            // The inner fallback belongs only to the robber's branch; the outer one covers a
            // helper without a road or drop rules. Either way a missing road gives an empty grid.
            // Each drop counts with its minNum.
            Show([.. (Manager.IsProtecting ? road?.frienddropID : road?.faightdropID ?? [])?
                .SelectMany(static rule => DropUtil.GetDropsByRuleId(rule, true))
                .Select(row => (row.goodsId, CartPay.Of(row.minNum, worth))) ?? []]);
            return;
        }
        SetText("txLootTimes", $"{Words.Of(RobbedText)}<color=#5ce228>{times}/{Manager.BeLootLimit}</color>");
        if (Manager.TramcarRewards is { } pay)
        {
            // Counted from the full pay and the total number of robberies each time, so hearing
            // the same count twice takes nothing off twice.
            Show([.. pay.Keys.Select((item, index) => (item, CartPay.Of(pay.Values[index], worth, times, Manager.LootDeduct)))]);
        }
    }

    private void Show(List<(int Item, long Count)> rewards) => mRewardPanel.Create(rewards.Count, index =>
        mRewardPanel.GetItemComponent<RewardItem>(index).SetRewardItem(rewards[index].Item, rewards[index].Count));

    private void AddLootCountDown(int remianTime)
    {
        // OnDisable may already have disposed of this countdown without emptying the field, so
        // Dispose has to bear a second call.
        mLootTimeCountDown?.Dispose();
        ShowTime(remianTime);
        if (remianTime > 0)
        {
            mLootTimeCountDown = new TimeCountDown(remianTime, TimeFormat.SECOND, () => ShowTime(mLootTimeCountDown!.GetSeconds()), () => ShowTime(0), true);
        }
    }

    private void ShowTime(int seconds) => SetText("txLootFightTime", seconds < 1 ? "00:00" : TimeConverter.GetTime(seconds, TimeFormat.MMSS));
}
