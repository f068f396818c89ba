namespace Game;

/// <summary>What a row of victories brings: to who has it, to who ends it, and to who stands against it.</summary>
public class GuildWinningSteakUI : UIBase<GuildWinningSteakUI>
{
    private const int HeaderText = 1011018;
    private const string UsualHeader = "连胜规则";

    /// <summary>The title of the first rule; its words follow, then those of the others.</summary>
    private const int FirstTitle = 515072;

    protected override void InitUI()
    {
        base.InitUI();
        SetText("Header", GameDataUtils.GetChineseContent(HeaderText, UsualHeader));
        FindComponent<GuildWarStreakRule>("GuildWarRewardItem1").Show(FirstTitle, GuildWarManager.ReadSetting("RankingReward"), 0);
        FindComponent<GuildWarStreakRule>("GuildWarRewardItem2").Show(FirstTitle + 2, GuildWarManager.ReadSetting("EndReward"), 0);
        FindComponent<GuildWarStreakRule>("GuildWarRewardItem3").Show(FirstTitle + 4, 0, GuildWarManager.ReadSetting("BuffWord"));
    }
}

public class GuildWarStreakRule : BaseUIBehaviour
{
    /// <param name="title">a text; its words are the next one</param>
    /// <param name="item">what it brings; 0 for none</param>
    /// <param name="bonus">a text in its place</param>
    public void Show(int title, int item, int bonus)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        SetText("Title", Words.Of(title));
        SetText("Content", Words.Of(title + 1));
        SetText("Content2", bonus == 0 ? "" : Words.Of(bonus));
        if (item != 0)
        {
            ItemShow.ShowItem(FindTransform("ItemList"), item, ItemShow.NoCount);
        }
    }
}
