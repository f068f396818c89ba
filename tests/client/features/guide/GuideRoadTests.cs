using Practice;

namespace Game.Tests;

/// <summary>A new player is led to what has opened, once.</summary>
[Trait("Takes", "long")]
public sealed class GuideRoadTests : TownGame
{
    private const int Pets = 101;
    private const int Welfare = 102;
    private const int Forge = 103;

    public GuideRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 5, Map = Towns.First },
        static (_, role) => role.Own<GuideBook>().Done = new() { [Welfare] = 1 })
    {
    }

    private static GuideManager Guide => GuideManager.Instance;

    [Fact]
    public void WhatIsFollowedOrLeftAloneIsDone()
    {
        Player.WaitFor("the second one, when nobody has answered", static () => (Guide.guide_group, Guide.guide_step) == (Forge, 3));
        Assert.Equal(1, Done(Pets));

        Player.Click("ItemRefiningButton");
        Player.WaitFor("its step in the window", static () => Guide.guide_step == 4);
        Player.WaitFor("the finger there", () => screen.Shows("GuideUI"));
        Player.Click("BtnBack");
        Player.WaitFor("the end", static () => Guide is { guide_group: 0, guide_lock: false });
        Assert.Equal(1, Done(Forge));
        Player.Step(120);
        Assert.Equal(0, Guide.guide_group);
    }

    [Fact]
    public void AQuestsWindowIsLeftToThePlayer()
    {
        Player.WaitFor("the first one", static () => Guide.guide_group > 0);
        var (group, step) = (Guide.guide_group, Guide.guide_step);
        LinkNavigationManager.OpenTaskDescUI(MainTaskManager.Instance.MainTaskId, true, false);
        Player.Step(600);
        Assert.Equal((true, 0), (screen.Shows("TaskDescUI"), Guide.guide_group));
        Player.Click("CloseBtn", "TaskDescUI");
        Player.WaitFor("it again", () => (Guide.guide_group, Guide.guide_step) == (group, step));
    }

    [Fact]
    public void ACardThatNobodyAnswersHoldsThemUpForAWhileOnly()
    {
        var cards = TownUI.Instance.FindTransform("FirstPayRegion");
        cards.SceneObject.SetActive(true);
        EquipRecommendItem.FindOrAdd(cards, "Card");
        LinkNavigationManager.OpenStrongerUI();
        Player.Step(2000); // nobody can read it
        UIManagerControl.Instance.HideUI("StrongerUI");
        Player.Step(600);
        Assert.Equal(0, Guide.guide_group);
        Player.WaitFor("the first one", static () => Guide.guide_group > 0);
    }

    private int Done(int guide)
    {
        var times = 0;
        Do(role => times = role.Own<GuideBook>().Done.GetValueOrDefault(guide));
        return times;
    }
}
