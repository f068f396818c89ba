using Practice;

namespace Game.Tests;

/// <summary>The gift of level 8 holds what its lesson needs; who left an older one lying is still led to this one.</summary>
[Trait("Takes", "long")]
public sealed class GuideToGiftTests : TownGame
{
    private const int Skills = 106;
    private const int GiftOfLevel8 = 114;

    public GuideToGiftTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 8, Map = Towns.First },
        static (_, role) =>
        {
            role.Own<GuideBook>().Done.Remove(Skills);
            role.Own<GuideBook>().Done.Remove(GiftOfLevel8);
        })
    {
    }

    [Fact]
    public void ItLiesInFront()
    {
        Player.WaitFor("its button", static () => (GuideManager.Instance.guide_group, GuideManager.Instance.guide_step) == (GiftOfLevel8, 2));
        Player.Click("TouchRegionBtn", "LoginGiftProgressUI");
        Player.Click("ButtonBuyPro", "LoginGiftUI");
        Player.Click("BtnGet", "RewardUI");
        Player.Click("CloseBtn", "LoginGiftUI");
        Player.WaitFor("the lesson", static () => GuideManager.Instance.guide_group == Skills);
    }
}
