/*
 * Drives the reward panel of a special fight. SetShowType stores the mode in mCopyType and chooses
 * which parts, title and icon appear. After that the listeners follow the fight: each event names
 * the mode it belongs to, and ShowReward drops it unless that mode is the stored one. Item lists,
 * whether from the mode's table or from drop rules, end in ShowItems, while experience goes
 * straight to the two texts. InitUI has to run first, because the setters write to the parts it
 * finds.
 */
using GameData;

namespace Game;

/// <summary>What a special fight has brought so far, and what the present step of it will bring.</summary>
public class RewardPreviewUI : BaseUIBehaviour
{
    private const int ExpTitle = 511608;
    private const int BatchTitle = 511609;
    private const int RewardTitle = 530191;
    private const int GuildTitle = 530192;
    private const int GuildIcon = 5611;

    private const int UsualSize = 26;
    private const int GuildSize = 32;

    private Text mTxTitle;
    private Text mTxExpBatch;
    private Text mTxExpBatchNum;
    private ListPool mSpecialRewards;
    private CopyType mCopyType;

    public enum CopyType
    {
        NONE = 0,
        EXP = 1,
        GUARD = 2,
        ESCORT = 3,
        ATTACK = 4,
        HOOK = 5,
        GUILDWAR = 6,
    }

    public Text TxExp { get; private set; }

    public void SetShowType(CopyType type)
    {
        mCopyType = type;
        // GUILDWAR gets the experience line but no batch line, EXP and HOOK get both, and the
        // three item modes get only the item list. NONE shows none of these parts, yet falls
        // through to the experience title.
        var (isGuild, hasItems) = (type == CopyType.GUILDWAR, type is CopyType.GUARD or CopyType.ESCORT or CopyType.ATTACK);
        TxExp.FontSize = isGuild ? GuildSize : UsualSize;
        ShowPart("ExpLine", isGuild || type is CopyType.EXP or CopyType.HOOK);
        ShowPart("BatchLine", type is CopyType.EXP or CopyType.HOOK);
        ShowPart("SpecialRewards", hasItems);
        mTxTitle.Content = Words.Of(isGuild ? GuildTitle : hasItems ? RewardTitle : ExpTitle);
        mTxExpBatch.Content = Words.Of(BatchTitle);
        ResourceManager.SetSprite(FindComponent<Image>("ExpIcon"), isGuild ? GameDataUtils.GetIcon(GuildIcon) : GameDataUtils.GetItemLitterIcon(SpecialItem.Exp));
        // The cast relies on SpecialFightMode numbering these modes one lower than CopyType: GUARD
        // 2 becomes 1, ESCORT 3 becomes 2, ATTACK 4 becomes 3. Renumbering either enum breaks the
        // lookup.
        if (hasItems && SpecialFightManager.GetSpecialFightCommonTableData((SpecialFightMode)((int)type - 1)) is { } data)
        {
            // The table lists bare ids, so each count is 0 here; amounts come only with the drop
            // rules in ShowReward.
            ShowItems(data.itemIDs.ConvertAll(static id => (id, 0L)));
        }
    }

    public void SetDefaultExp(long exp, long batchExp)
    {
        SetDefaultExpText(exp);
        SetDefaultBatchExpText(batchExp);
    }

    public void SetDefaultExpText(long exp) => TxExp.Content = AttrUtility.GetExpValueStr(exp);

    public void SetDefaultBatchExpText(long batchNum) => mTxExpBatchNum.Content = AttrUtility.GetExpValueStr(batchNum);

    protected override void InitUI()
    {
        mTxTitle = FindComponent<Text>("txTitle");
        TxExp = FindComponent<Text>("ExpText");
        mTxExpBatch = FindComponent<Text>("ExpBatchText");
        mTxExpBatchNum = FindComponent<Text>("ExpBatchNum");
        mSpecialRewards = FindComponent<ListPool>("SpecialRewardItems");
    }

    protected override void AddListeners()
    {
        Listen<int>(InstanceManagerEvent.BatchChanged, OnBatchChanged);
        // The row after the reported number is read: 2 gates reached gives row 3, the reward still
        // to be won. The listener below uses its number as it is.
        Listen<int>(EventNames.DefendFightCarReachTipsNty, gates => ShowReward(CopyType.ESCORT, GameTables.Instance.Row<FHuSongKuangCheJiangLi>(gates + 1)?.rewardId));
        Listen<int>(EventNames.DefendFightMonsterTipsNty, drum => ShowReward(CopyType.ATTACK, GameTables.Instance.Row<FXueCaiDianFengFuBenBoCi>(drum)?.rewardId));
    }

    private void OnBatchChanged(int wave)
    {
        if (mCopyType == CopyType.EXP)
        {
            // What is finished and what is running are kept apart: on wave 5 the total covers the
            // waves up to 4, and the batch text shows wave 5 alone.
            SetDefaultExp(SpecialFightManager.Instance.GetTotalExp(wave - 1), SpecialFightManager.Instance.GetBatchExp(wave));
        }
        ShowReward(CopyType.GUARD, GameTables.Instance.Row<FShouHuShuiJingFuBenBoCi>(wave)?.rewardId);
    }

    /// <summary>Of the step that runs, on the player's level.</summary>
    private void ShowReward(CopyType type, int? rule)
    {
        // A missing table row or an absent player leaves the items of the previous step on
        // display.
        if (type == mCopyType && rule is { } id && EntityWorld.Instance.EntSelf is { } self)
        {
            // Lines that are not items are left out, and the amount shown is the lower bound of
            // the drop.
            ShowItems([.. DropRules.LinesFor(GameTables.Instance, id, self.Lv, self.TypeID).Where(static line => line.IsItem).Select(static line => (line.Row.goodsId, line.Row.minNum))]);
        }
    }

    private void ShowItems(List<(int Id, long Count)> items) =>
        mSpecialRewards.Create(items.Count, index => mSpecialRewards.GetItemComponent<RewardItem>(index).SetRewardItem(items[index].Id, items[index].Count));
}
