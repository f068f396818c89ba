using Package;

namespace Game;

/// <summary>Who has come furthest in a fight that goes on from stage to stage. The survival challenge opens it, and the tower does.</summary>
public class SCRankingListUI : UIBase<SCRankingListUI>
{
    private ListView2 list;

    /// <summary>In their order.</summary>
    public void SCUpdateList(List<SecretAreaRankInfo> rank)
    {
        list.CreateRow(rank.Count);
        for (var i = 0; i < rank.Count; i++)
        {
            list.Items[i].GetComponent<SCRankItem>()!.UpdateItem(rank[i]);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListView2>("Rows");
    }
}
