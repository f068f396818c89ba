using Practice;

namespace Game.Tests;

/// <summary>On the 21st the fair begins: its days bring lanterns, and its stall takes them.</summary>
[Trait("Takes", "long")]
public sealed class FairRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 39, Map = Towns.First })
{
    private const int Lantern = 49301;

    [Fact]
    public void ItsDaysBringLanternsAndItsStallTakesThem()
    {
        var person = screen.Player;
        server.SkipUntil(static server => server.Feature<Calendar>().Now.Day == 21, TimeSpan.FromDays(1));
        person.WaitFor("the fair", static () => UtilityActManager.Instance.GetActTemplatePush() is { is_open: true });
        LinkNavigationManager.OpenUtilityAct();
        person.Click("BtnGet", "LeiJiDengLuUI");
        person.WaitFor("two lanterns", () => Count(Lantern) == 2);

        UtilityActManager.Instance.SendGetActTemplateInfoReq("exchange");
        Do((server, role) => server.Playing(role.Id)!.Give([(Lantern, 28)]));
        person.WaitFor("the stall", () => screen.Shows("JiangLiDuiHuanUI") && Count(Lantern) == 30);
        person.Click("BtnGet", "JiangLiDuiHuanUI");
        person.WaitFor("its best for all of them", () => Count(Lantern) == 0 && Count(47005) == 5);

        UtilityActManager.Instance.SendGetActTemplateInfoReq("recharge");
        person.WaitFor("the page for money", () => screen.Shows("LeiJiChongZhi"));
        Do((server, role) => server.Playing(role.Id)!.Did(DeedKind.Recharged, amount: 60));
        person.Click("BaoBoxImg", "LeiJiChongZhi");
        person.Click("BtnGet", "StageRewardUI");
        person.WaitFor("what became due while the page was open", () => Count(Lantern) == 3);
        Assert.Equal(0.25f, LeiJiChongZhiUI.Instance!.FindTransform("Slider").GetComponent<Slider>()!.Value); // at the first of four boxes

        person.Click("BaoBoxImg", "BaoBoxItemUnit1");
        Do((server, role) => server.Playing(role.Id)!.Did(DeedKind.Recharged, amount: 240));
        person.WaitFor("the next one, reached while it is open", () => person.Find("BtnGet", "StageRewardUI")!.GetComponent<ButtonCustom>()!.Enabled);
        UtilityActManager.Instance.SendDrawActTemplateRewardReq("recharge1");
        person.WaitFor("its stamp", () => person.Find("Taken", "StageRewardUI") is not null);
        person.Click("CloseBtn", "StageRewardUI");

        UtilityActManager.Instance.SendGetActTemplateInfoReq("login");
        DynamicActivityUI.Instance!.Close();
        person.WaitFor("the page", static () => UtilityActManager.Instance.GetActTemplateInfoRes!.tasks[0].name == "login");
        Assert.False(screen.Shows("DynamicActivityUI"));

        LinkNavigationManager.OpenUtilityAct();
        person.WaitFor("the fair again", () => screen.Shows("DynamicActivityUI"));
        while (screen.Shows("DynamicActivityUI") && UtilityActManager.Instance.GetActTemplatePush() is { is_open: true })
        {
            server.Skip(TimeSpan.FromDays(1));
            person.Step(30);
        }
        person.WaitFor("the end, and the town", () => !screen.Shows("DynamicActivityUI") && screen.Shows("TownUI"));
        LinkNavigationManager.OpenUtilityAct(); // as the lanterns' tip does
        person.Step(60);
        Assert.False(screen.Shows("DynamicActivityUI"));
    }

    private static long Count(int item) => BackpackManager.Instance.OnGetGoodCount(item);
}
