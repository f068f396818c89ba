using GameData;

namespace Game;

/// <summary>One achievement: what it takes, how far the player is, and the reward.</summary>
public class AchievementItem : BaseUIBehaviour
{
    /// <summary>These take two numbers: so many, and of which level.</summary>
    private static readonly int[] WithTwoNumbers = [5, 15, 19];

    private int id;
    private Achievement data;
    private ListPool rewards;

    public void UpdateItem(int id)
    {
        if (GameTables.Instance.Row<Achievement>(id) is not { } row || !AchievementManager.Instance.AllIdList.TryGetValue(id, out var info))
        {
            return;
        }
        (this.id, data) = (id, row);
        if (row.icon > 0)
        {
            ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(row.icon));
        }
        SetText("Name", Words.Of(row.name));
        SetText("NameDes", Describe(row));
        ShowPart("ProgressText", row.schedule != -1);
        SetText("ProgressText", $"{info.completeProgress.FirstOrDefault()}/{row.schedule}");
        var items = row.dropId > 0 ? DropUtil.GetDropGoodsByDropID(row.dropId) : [];
        rewards.Create(items.Count, index => rewards.GetItemComponent<RewardItem>(index).SetRewardItem(items[index].Item, items[index].Count));
        ShowPart("RewardItems", info.isAccept != AchievementManager.Claimed);
        ShowPart("FinishImg", info.isAccept == AchievementManager.Claimed);
        ShowPart("RewardBtn", info.isAccept == AchievementManager.CanClaim);
        ShowPart("GotoBtn", info.isAccept == AchievementManager.InProgress && row.go > 0);
    }

    protected override void InitUI()
    {
        base.InitUI();
        rewards = FindComponent<ListPool>("RewardItems");
        OnSingle("RewardBtn", OnClickGetReward);
        On("GotoBtn", () => SourceReferenceUI.GoTo(data.go));
    }

    private static string Describe(Achievement row)
    {
        var words = Words.Of(row.introduction);
        return row.size.Count < (WithTwoNumbers.Contains(row.linkSystem) ? 2 : 1) ? words : string.Format(words, [.. row.size]);
    }

    /// <summary>The row leaves at once; the server's answer fills the list anew.</summary>
    private void OnClickGetReward()
    {
        SceneObject.GetComponentInParent<ListView2>()?.RemoveRow(int.Parse(SceneObject.Name));
        AchievementManager.Instance.SendAcceptAwardReq(id);
    }
}
