/*
 * Turns the reward lists of the different modes into one common form, Gain, and shows them in the
 * result window. Each fill operation splits its list by id: ShowCurrencies puts currencies into
 * two slots, and ShowItems hands the rest to the item rows. Some modes show a stack as single
 * pieces, which Spread does on the way. FindRewards must have run from InitUI before any of this,
 * and a later fill overwrites the slots and rows that it touches.
 */
using GameData;
using Package;

namespace Game;

/// <summary>What the fight has brought: money and experience as numbers in one line, everything else as items below.</summary>
public partial class CommonBattlePassUI
{
    private const int Experience = 1;
    private const int Gold = 2;

    /// <summary>Up to here ids are currencies.</summary>
    private const int LastCurrency = 5;

    /// <summary>Items of this tab lie there piece by piece.</summary>
    private const int PieceTab = 2;

    private const int WeaponFX = 3907;

    /// <summary>Units from the upper edge to below the first row of items.</summary>
    private const float BandOfOneRow = 284;

    /// <summary>
    /// The two slots from left to right in order of filling. Their names don't bind them to a
    /// currency, since ShowCurrencies sets icon and number together.
    /// </summary>
    private readonly List<Transform> expAndGoldList = [];
    private RewardRows rewardItems;
    private SceneObject itemsRegionTrans;
    private SceneObject weaponRewardsTrans;
    private SceneObject hookRewardsGo;
    private Image mGodWeaponIcon;
    private Text hookRewardsWaveText;
    /// <summary>
    /// What the last ReplaySpine returned; it is handed back on the next call so that the effect is
    /// replayed instead of a further one being added.
    /// </summary>
    private int mFxGodWeaponId;

    /// <summary>
    /// The common form of all reward entries, whatever message they come from.
    /// </summary>
    private readonly record struct Gain(int Id, long Count);

    public bool NormalRewardVisibility { set => itemsRegionTrans.SetActive(value); }

    public bool DropRewardVisibility { set => rewardItems.SetActive(value); }

    /// <summary>The icon of a divine weapon that has been won.</summary>
    public int WeaponRewardId
    {
        // The sprite must be set before SetNativeSize, which takes the size from it.
        set
        {
            weaponRewardsTrans.SetActive(true);
            ResourceManager.SetSprite(mGodWeaponIcon, GameDataUtils.GetIcon(value));
            mGodWeaponIcon.SetNativeSize();
            mFxGodWeaponId = FXSpineManager.Instance.ReplaySpine(
                mFxGodWeaponId, WeaponFX, mGodWeaponIcon.Transform, nameof(CommonBattlePassUI), SignDepth);
        }
    }

    public string HookRewardsWaveTextContent { get => hookRewardsWaveText.Content; set => hookRewardsWaveText.Content = value; }

    /// <summary>
    /// A null list leaves the display alone, while an empty one clears it. Ids up to 5 go to the
    /// currency slots and ids from 6 on to the items, each stack with its whole count. Ids without
    /// an item are dropped first.
    /// </summary>
    public void UpdateDungeonRewards(List<ItemBriefInfo>? rewardList)
    {
        if (rewardList == null)
        {
            return;
        }
        var known = rewardList.FindAll(reward => ItemOf(reward.cfgId) != null).ConvertAll(reward => new Gain(reward.cfgId, reward.count));
        ShowCurrencies(known.Where(gain => gain.Id <= LastCurrency));
        ShowItems(known.FindAll(gain => gain.Id > LastCurrency));
    }

    public void UpdateEliteUI(List<DropItem>? list)
    {
        if (list != null)
        {
            ShowPieces(list.Select(drop => new Gain(drop.typeId, drop.count)));
        }
    }

    public void UpdateGuildBossReward(ChallengeGuildBossNty? result)
    {
        // Set before the test for null, so the line changes even without a result.
        PassTimeTextContent = Words.Of(515060);
        if (result != null)
        {
            ShowPieces(result.prizeItems.Select(prize => new Gain(prize.itemId, prize.itemCount)));
        }
    }

    /// <summary>
    /// A missing drop counts as 0 experience, 0 gold and no items, which hides both slots and
    /// empties the rows.
    /// </summary>
    public void SetDropItems(PassUICommonDrop? commonDrop)
    {
        ShowExperienceAndGold(commonDrop?.exp ?? 0, commonDrop?.gold ?? 0);
        ShowItems(commonDrop?.item.SelectMany(drop => Spread(new Gain(drop.Key, drop.Value))).ToList() ?? []);
    }

    /// <summary>The role has fought while the player was away.</summary>
    public void UpdateHookReward(long exp, long gold, int wave, Action? hookRewardCallback, Action? exitCallback)
    {
        // Only the currency slots are filled; the item rows keep what they had.
        ShowExperienceAndGold(exp, gold);
        hookRewardsGo.SetActive(true);
        HookRewardsWaveTextContent = Words.Of(511615, wave);
        HookRewardCallback = hookRewardCallback;
        ExitCallback = exitCallback;
    }

    /// <summary>
    /// Only currencies are shown, since ShowCurrencies passes over higher ids. The callback and the
    /// region of the button are set even when the list is null.
    /// </summary>
    public void UpdatePyramidReward(List<ItemBriefInfo>? rewardList, int wave, Action? callback)
    {
        if (rewardList != null)
        {
            ShowCurrencies(rewardList.Select(reward => new Gain(reward.cfgId, reward.count)));
        }
        hookRewardsGo.SetActive(true);
        HookRewardsWaveTextContent = "";
        HookRewardCallback = callback;
    }

    private static Items? ItemOf(int id) => BackpackManager.Instance.GetItem(id);

    /// <summary>Those that lie there piece by piece.</summary>
    private static IEnumerable<Gain> Spread(Gain gain) =>
        ItemOf(gain.Id) is { tab: PieceTab } ? Enumerable.Repeat(gain with { Count = 1 }, (int)Math.Max(0, gain.Count)) : [gain];

    private void FindRewards()
    {
        expAndGoldList.AddRange([FindTransform("Exp"), FindTransform("Gold")]);
        rewardItems = new RewardRows(FindComponent<ListPool>("RewardItemsUp"), FindComponent<ListPool>("RewardItemsDown"));
        itemsRegionTrans = FindTransform("ItemsRegion").SceneObject;
        weaponRewardsTrans = FindTransform("WeaponRewards").SceneObject;
        mGodWeaponIcon = FindComponent<Image>("WeaponIcon");
        hookRewardsGo = FindTransform("HookRewards").SceneObject;
        hookRewardsWaveText = FindComponent<Text>("HookRewardsWave");
    }

    /// <summary>
    /// Makes a list of the known entries first, because it is gone through twice. Ids below 5 go to
    /// the currency slots and the others to the items, where three of an item from PieceTab become
    /// three entries of 1.
    /// </summary>
    private void ShowPieces(IEnumerable<Gain> gains)
    {
        var known = gains.Where(gain => ItemOf(gain.Id) != null).ToList();
        ShowCurrencies(known.Where(gain => gain.Id < LastCurrency));
        ShowItems(known.Where(gain => gain.Id >= LastCurrency).SelectMany(Spread).ToList());
    }

    /// <summary>
    /// Experience comes first and so takes the first slot when both are above 0.
    /// </summary>
    private void ShowExperienceAndGold(long exp, long gold) => ShowCurrencies([new Gain(Experience, exp), new Gain(Gold, gold)]);

    /// <summary>There is room for two, whichever come first.</summary>
    private void ShowCurrencies(IEnumerable<Gain> gains)
    {
        // Entries with nothing in them are dropped before two are taken, so they don't use up a
        // slot. With 0 experience and 50 gold, gold stands in the first slot and the second is
        // hidden.
        var shown = gains.Where(gain => gain is { Id: <= LastCurrency, Count: > 0 } && ItemOf(gain.Id) != null).Take(expAndGoldList.Count).ToList();
        for (var i = 0; i < expAndGoldList.Count; i++)
        {
            var slot = expAndGoldList[i];
            slot.SceneObject.SetActive(i < shown.Count);
            if (i < shown.Count)
            {
                // The icon is set each time because the same slot may hold another currency on the
                // next fill.
                ResourceManager.SetSprite(slot.Find("Icon")!.GetComponent<Image>(), GameDataUtils.GetItemLitterIcon(shown[i].Id));
                slot.Find("Num")!.GetComponent<Text>()!.Content = Utils.SwitchChineseValue(shown[i].Count);
            }
        }
    }

    /// <summary>Below a single row the winner can be seen.</summary>
    private void ShowItems(List<Gain> items)
    {
        rewardItems.Show(items.ConvertAll(gain => (gain.Id, gain.Count)));
        // An empty list counts as a single row too.
        if (items.Count <= RewardRows.MostInOneRow)
        {
            var band = (RectTransform)FindTransform("Band");
            // SizeDelta is a value, so a changed copy is written back; the width stays and only
            // the height becomes 284.
            band.SizeDelta = band.SizeDelta with { Y = BandOfOneRow };
        }
    }
}
