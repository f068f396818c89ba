using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class ElementRoadTests() : TownGame(new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 31, Map = Towns.First })
{
    private const int FireStone = 78103;
    private const int Fire = 2;

    [Fact]
    public void AnArtIsRaisedAndOpensTheNextOne()
    {
        var person = screen.Player;
        Do((server, role) => server.Playing(role.Id)!.Give(FireStone, 7));
        person.WaitFor("the stones", static () => BackpackManager.Instance.OnGetGoodCount(FireStone) == 7);
        Assert.Equal([Fire], ElementManager.Instance.CheckElementTypesCanUpdate().Where(static type => type.Value).Select(static type => type.Key));
        long power = EntityWorld.Instance.EntSelf.Fighting;
        UIManagerControl.Instance.OpenUI("RoleUI");
        person.Click("ItemElementButton");
        person.Click("Type_2");
        person.Click("BtnUpdate");
        person.WaitFor("the first level", static () => ElementManager.Instance.Find(Fire, 1)!.elemLv == 1);
        Assert.False(ElementManager.Instance.Find(Fire, 2)!.upgradable);
        person.Click("BtnUpdate");
        person.WaitFor("the second one", static () => ElementManager.Instance.Find(Fire, 1)!.elemLv == 2);
        person.WaitFor("the art behind it", static () => ElementManager.Instance.Find(Fire, 2)!.upgradable);
        person.WaitFor("more power", () => EntityWorld.Instance.EntSelf.Fighting > power);
        Assert.False(ElementManager.Instance.CheckAllCanUpdate());
        person.Click("BtnUpdate");
        person.WaitFor("where more stones are", static () => UIManagerControl.Instance.IsOpen("SourceReferenceUI"));
    }
}
