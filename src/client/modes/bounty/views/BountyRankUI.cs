using Package;

namespace Game;

/// <summary>Who has the highest score in bounties, and the player's own place.</summary>
public class BountyRankUI : UIBase<BountyRankUI>
{
    private ListView2 list;

    public void UpdateList(BountyRankListInfo? self, List<BountyRankListInfo> rank)
    {
        list.CreateRow(rank.Count);
        for (var i = 0; i < rank.Count; i++)
        {
            list.Items[i].GetComponent<BountyRankItem>()!.UpdateItem(rank[i]);
        }
        var hasPlace = self is { rank: > 0 };
        ShowPart("MyRankTips", !hasPlace);
        ShowPart("Own", hasPlace);
        SetText("MyRank", $"{self?.rank}");
        SetText("MyLevel", $"{self?.score}");
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListView2>("list");
    }
}
