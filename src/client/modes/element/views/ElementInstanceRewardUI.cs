using GameData;
using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Game;

/// <summary>What was found on a block.</summary>
public class ElementInstanceRewardUI : UIBase<ElementInstanceRewardUI>
{
    private const int FoundText = 502320;
    private const float FadeTime = 0.5f;

    private ListPool GridItems;

    public void RefreshUI(string blockID)
    {
        GetComponent<BaseTweenAlphaBaseTime>()!.TweenAlpha(0, 1, 0, FadeTime);
        if (ElementInstanceManager.Instance.GetBlockInfo(blockID) is not { } block)
        {
            return;
        }
        var id = block.incidentTypeId;
        switch (block.incidentType)
        {
            case IncidentType.TOOL:
                ShowItems(DataReader<YDaoJuKu>.Get(id)?.holdName);
                break;
            case IncidentType.PETPROPERTY when DataReader<YChongWuJiaChengKu>.Get(id) is { } row:
                ShowBonus(row.eventName, row.depict, row.addNum);
                break;
            case IncidentType.PLAYERPROPERTY when DataReader<YJiaoSeJiaChengKu>.Get(id) is { } row:
                ShowBonus(row.eventName, row.depict, row.addNum);
                break;
            case IncidentType.RECOVRYENERGY when DataReader<YNengLiangHuiFu>.Get(id) is { } row:
                ShowBonus(row.eventName, row.powerName, row.powerPoint);
                break;
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        GridItems = FindComponent<ListPool>("GridItems");
    }

    private void ShowItems(string? found)
    {
        ShowHead(found, true);
        var things = GlobalManager.Instance.DropGoods ?? [];
        GridItems.Create(things.Count, index => GridItems.GetItemComponent<GiftRewardItem>(index).SetItem(things[index].cfgId, things[index].count));
    }

    private void ShowBonus(string found, string words, int number)
    {
        ShowHead(found, false);
        SetText("TextContent", words.Replace("{s1}", $"{number}"));
    }

    private void ShowHead(string? found, bool isItems)
    {
        SetText("TextTitle", Words.Of(FoundText).Replace("{s1}", found));
        ShowPart("ContentItems", isItems);
        ShowPart("ContentProperty", !isItems);
    }
}
