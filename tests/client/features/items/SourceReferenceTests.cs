using GameData;

namespace Game.Tests;

public sealed class SourceReferenceTests : IDisposable
{
    private const int Locked = 20; // level

    private readonly GameScreen screen = new();

    public SourceReferenceTests()
    {
        Tables.Fill(new SystemOpen { id = 5, level = Locked }, new SystemOpen { id = 6, level = 1 });
        Tables.Fill(
            new DLuJingShuXing { id = 1, type = 7, name = "later", systemOpenID = 5 },
            new DLuJingShuXing { id = 2, type = 7, name = "now", systemOpenID = 6 });
        Tables.Fill(new Items { id = 50, getWay = { 1, 2 } });
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = Locked - 1 };
    }

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
        Tables.Restore();
    }

    [Fact]
    public void OpenWaysComeFirstAndOthersSayWhatIsMissing()
    {
        var gone = 0;
        var view = screen.Open<SourceReferenceUI>("SourceReferenceUI");
        view.ShowSourceReference(50, () => gone++);
        screen.Player.Step(20);
        Assert.Equal(["now", "later"], view.SceneObject.GetComponentsInChildren<EquipFromItem>().Select(way => way.FindComponent<Text>("TextTitle").Content));
        screen.Player.ClickText("later");
        Assert.Equal(0, gone);
        screen.Player.WaitFor("the reason", () => screen.Player.Sees(Locked.ToString()));

        EntityWorld.Instance.EntSelf!.Lv = Locked;
        SourceReferenceUI.GoTo(1);
        SourceReferenceUI.GoTo(1);
        Assert.Equal(1, gone);
    }
}
